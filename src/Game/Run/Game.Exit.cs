namespace Emberway;

/// <summary>Leaving a run on one's own will.</summary>
public sealed partial class Game
{
    public static IEnumerator VoluntaryExitCR(bool showAd, bool fullscreenWipe)
    {
        CmpTransition.Spawn(0, null, () => EndGame(BattleSessionEndType.Quit, false, UISubType.ScreenGame, false), UI.IsInScreenGame);
        yield break;
    }
}
