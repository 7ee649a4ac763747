namespace Emberway;

public class ChooseChestRoundDef
{
    public int numCoins;
    public int chanceForHeart;
    public int numChestShuffles;
    public float shuffleDelay;
    public float shuffleTime;
    public int shufflePairs = 1;
    public float contentRevealSpeedMultiplier = 1;
}
