namespace Emberway;

public sealed class OneTimePrizeInst
{
    public int minigameDefId;
    public int prizeId;
}
