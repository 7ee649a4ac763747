namespace Emberway;

public class ChooseChestRoundDef
{
    public int numCoins;
    public int chanceForHeart;
    public int numChestShuffles;
    public float shuffleDelay;

    /// <summary>The speed of a swap in units per second, despite the field's name.</summary>
    public float shuffleTime;
    public int shufflePairs = 1;
    public float contentRevealSpeedMultiplier = 1;
}
