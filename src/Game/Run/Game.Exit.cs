namespace Emberway;

/// <summary>Leaving a run on one's own will.</summary>
public sealed partial class Game
{
    /// <summary>What is opened now would outlive the run, or push its grades aside.</summary>
    public static bool IsLeavingRoad => state == GameState.Quitting || currentStats is { showedAreaComplete: true };

    /// <summary>The player gives up: the hero stops where he is, and drops what he hasn't brought to safety.</summary>
    public static void QuitRun()
    {
        if (state is GameState.Idle or GameState.GameOver or GameState.Quitting)
            return;
        var taken = false;
        QuitMode(ref taken);
        if (taken)
            return;
        SetGameState(GameState.Quitting);
        SpawnLootDroplets();
        currentStartGameParams!.showWallCrumbleIfComplete = false;
        player.StopWalking(0, () => StartCR(VoluntaryExitCR(DefManager.globalPlayerDataFile.adOnAdventureQuitEnabled, false)));
    }

    /// <param name="showAd">One may come, if it is time for it.</param>
    /// <param name="fullscreenWipe">After an area; else the picture closes around the hero.</param>
    public static IEnumerator VoluntaryExitCR(bool showAd, bool fullscreenWipe)
    {
        player.specialAttack.ResetSpecial();
        if (fullscreenWipe)
        {
            CmpTransition.Spawn(0, null, () => GoHome(showAd), UI.IsInScreenGame);
            yield break;
        }
        if (ScreenHUD.instance.OrNone() is { } hud)
        {
            Audio.PlaySound(SoundFXType.BattleGameOver);
            yield return hud.CloseOnHeroCR();
            yield return hud.FadeToBlackCR(0.2f);
        }
        ScreenGame.showBlackFadeOut = true;
        GoHome(showAd);
    }

    static void GoHome(bool showAd)
    {
        // The run has ended and is saved when the advert comes: whoever closes the game in it loses nothing.
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenBattle;
        EndGame(BattleSessionEndType.Quit, false, UISubType.ScreenGame, false);
        if (showAd)
            currentStats!.ranEndGameInterstitial = ShowEndOfRunInterstitialAd();
    }
}
