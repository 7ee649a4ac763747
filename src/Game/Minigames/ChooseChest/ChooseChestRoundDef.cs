namespace Emberway;

public class ChooseChestRoundDef
{
    public int numCoins;
    public int chanceForHeart;
    public int numChestShuffles;
    public float shuffleDelay;

    /// <summary>Units a second, in spite of its name: the higher, the faster two chests trade places.</summary>
    public float shuffleTime;
    public int shufflePairs = 1;
    public float contentRevealSpeedMultiplier = 1;
}
