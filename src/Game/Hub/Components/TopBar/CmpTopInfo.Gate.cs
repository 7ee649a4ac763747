namespace Emberway;

public sealed partial class CmpTopInfo
{
    /// <summary>Not over a fallen hero or boss, while the player is being taught or told something, while the hero shows something rare, or when his run is ending.</summary>
    public static bool CanShowStatusOrOptions() =>
        !Game.InTutorial && !itemRetrieveInProcess
        && !(Game.focus == GameFocus.AdventureMode && (Game.player.IsDeadOrDying() || Game.IsLeavingRoad || UI.IsShowingPopup() || UI.PopupRequests.Count > 0))
        && !(Game.state == GameState.Playing && Game.currentBoss.OrNone() is { } boss && !boss.monster.IsAlive());
}
