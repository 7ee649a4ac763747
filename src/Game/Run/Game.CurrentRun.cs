namespace Emberway;

public sealed partial class Game
{
    /// <summary>None outside a run.</summary>
    public static GameStats? currentStats;

    public static bool playerCanUseInput = true;
}
