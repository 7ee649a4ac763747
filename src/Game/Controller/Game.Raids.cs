namespace Emberway;

/// <summary>A raid: the run goes from floor to floor until the hero dies or turns back.</summary>
public sealed partial class Game
{
    /// <summary>The hub is open, and no run is about to start.</summary>
    public static bool IsInHub => UI.IsInScreenGame() && !startingGame;

    public static void SyncRaidProgress()
    {
        if (currentStats is { } run)
            MapRaids.SyncProgress(run.raidDistanceTotal, ref run.raidDistanceToSync);
    }

    /// <summary>Shows the wheel or an advert first on floors that offer one.</summary>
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
