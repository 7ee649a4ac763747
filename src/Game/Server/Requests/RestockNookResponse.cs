namespace Emberway;

public sealed class RestockNookResponse : FishyResponse;
