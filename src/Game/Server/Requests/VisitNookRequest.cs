namespace Emberway;

public sealed class VisitNookRequest : FishyRequest;
