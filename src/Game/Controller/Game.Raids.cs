namespace Emberway;

/// <summary>A raid run goes from floor to floor until the hero falls or turns back.</summary>
public sealed partial class Game
{
    /// <summary>The hub stands open, and no run is about to begin.</summary>
    public static bool IsInHub => UI.IsInScreenGame() && !startingGame;

    static void SyncRaidProgress()
    {
        if (currentStats is { } run)
            MapRaids.SyncProgress(run.raidDistanceTotal, ref run.raidDistanceToSync);
    }

    /// <summary>The wheel or an advert first, where the floor offers one.</summary>
    static IEnumerator ClimbCR()
    {
        if (CanShowRaidAdOpportunity())
        {
            if (!OffersWheel() && ForceInterstitial())
                player.StopWalking(0.5f);
            yield return Wait.While(UI.IsBusyWithPopups);
        }
        InitiateGameLaunchSequence(currentStartGameParams!, 1);
    }

    public static bool OffersWheel()
    {
        if (!RaidHasWheel || !OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
            return false;
        UI.ShowWheelRewardsPopup(true);
        player.StopWalking(0.5f);
        return true;
    }

    static bool RaidHasWheel => LiveOps.inst?.raid is { showsAdWheel: true } && PlayerManager.FreeSpinWheels > 0;
}
