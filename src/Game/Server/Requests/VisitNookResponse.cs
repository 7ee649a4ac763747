namespace Emberway;

public sealed class VisitNookResponse : FishyResponse;
