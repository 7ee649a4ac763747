namespace Emberway;

public sealed class RepairRodResponse : FishyResponse;
