namespace Emberway;

public sealed partial class Game
{
    /// <summary>None outside a run.</summary>
    public static GameStats? currentStats;

    public static bool playerCanUseInput = true;

    /// <summary>Brings the run's summary up to date.</summary>
    public static void SyncCurrrentBattleState(Action? callback)
    {
        if (focus == GameFocus.AdventureMode)
            currentStats?.sessionStats.RefreshValues();
        callback?.Invoke();
    }
}
