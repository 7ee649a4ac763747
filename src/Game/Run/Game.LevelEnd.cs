namespace Emberway;

/// <summary>The hero has come to the end of his level.</summary>
public sealed partial class Game
{
    /// <summary>A raid goes on with its next floor; any other run shows what it was worth, once.</summary>
    public static void FinishLevel()
    {
        if (currentStats is not { areaStats: { } area } run || run.showedAreaComplete)
            return;
        run.showedAreaComplete = true;
        player.specialAttack.ResetSpecial();
        if (run.gameType != StartGameType.Raid)
        {
            UI.ShowSubScreenGrades(area);
            return;
        }
        if (CanShowRaidAdOpportunity() && !OffersWheel() && ForceInterstitial())
            player.StopWalking(0.5f);
        InitiateGameLaunchSequence(currentStartGameParams!, 1);
    }

    public static bool OffersWheel()
    {
        if (!RaidHasWheel || !OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
            return false;
        ShowRewardWheel();
        player.StopWalking(0.5f);
        return true;
    }

    static bool RaidHasWheel => PlatformManager.saveData?.playerData.liveOpsInst?.raid is { showsAdWheel: true } && PlayerManager.FreeSpinWheels > 0;
}
