namespace Emberway;

public sealed partial class CmpTopInfo
{
    /// <summary>Not over a fallen hero or boss, while the player is being taught, or while the hero shows something rare.</summary>
    public static bool CanShowStatusOrOptions() =>
        !Game.InTutorial && !itemRetrieveInProcess
        && !(Game.focus == GameFocus.AdventureMode && Game.player.IsDeadOrDying())
        && !(Game.state == GameState.Playing && Game.currentBoss.OrNone() is { } boss && !boss.monster.IsAlive());
}
