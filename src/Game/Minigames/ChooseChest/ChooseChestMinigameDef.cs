namespace Emberway;

public class ChooseChestMinigameDef
{
    public int id;
    public int numHearts = 3;
    public float heartLuckChanceIncrease = 0.0125f;
    public int pointsPerCoin;
    public ChooseChestRoundDef[] rounds = [];

    /// <summary>Rounds beyond the last one are like it.</summary>
    public ChooseChestRoundDef GetRoundDef(int round) => rounds[Math.Clamp(round, 0, rounds.Length - 1)];
}
