namespace Emberway;

public class ChooseChestMinigameDef
{
    public int id;
    public int numHearts = 3;
    public float heartLuckChanceIncrease = 0.0125f;
    public int pointsPerCoin;
    public ChooseChestRoundDef[] rounds = [];
}
