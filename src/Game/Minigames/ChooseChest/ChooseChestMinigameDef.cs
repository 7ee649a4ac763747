namespace Emberway;

public class ChooseChestMinigameDef
{
    public int id;
    public int numHearts = 3;
    public float heartLuckChanceIncrease = 0.0125f;
    public int pointsPerCoin;
    public ChooseChestRoundDef[] rounds = [];

    /// <summary>After the last defined round, its settings are used for all further ones.</summary>
    public ChooseChestRoundDef GetRoundDef(int round) => rounds[Math.Clamp(round, 0, rounds.Length - 1)];
}
