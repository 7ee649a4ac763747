namespace Emberway;

/// <summary>Decides after which runs an advert is shown automatically.</summary>
public sealed class EndRunInterstitialData
{
    const int RecentSeconds = 1200;
    const int ManyWatches = 3;

    /// <summary>Adverts are rare, because nobody earns money with them here.</summary>
    const int RunsPerAdvert = 6;

    eAdWatchTier currentAdTier;
    int currentRunNumber;
    bool watchedRewardedAdDuringRunRun;

    public void SetInitialTier() => currentAdTier = GetCurrentAdWatchTier();

    public static eAdWatchTier GetCurrentAdWatchTier()
    {
        var recent = ServerManager.CurrentUnixTime - RecentSeconds;
        if (PlatformManager.saveData?.playerData.trackRewardedAdWatchTimestamps.Count(watch => watch >= recent) > ManyWatches)
            return eAdWatchTier.Tier3_Watcher;
        return Game.FIRST_SESSION ? eAdWatchTier.Tier4_NewPlayer : eAdWatchTier.Tier5_Dud;
    }

    public void WatchedRewardedAdDuringRun() => watchedRewardedAdDuringRunRun = true;

    public void ClearWatchedRewardedAdFlag() => watchedRewardedAdDuringRunRun = false;

    /// <summary>
    /// Counts the run that has ended, and shows an advert when it is due. A run in which the player has watched an advert for a reward doesn't count.
    /// </summary>
    public bool TryShowingInterstitial()
    {
        if (watchedRewardedAdDuringRunRun)
            return false;
        var tier = GetCurrentAdWatchTier();
        currentRunNumber = tier == currentAdTier ? currentRunNumber + 1 : 1;
        currentAdTier = tier;
        if (currentRunNumber < RunsPerAdvert)
            return false;
        currentRunNumber = 0;
        return true;
    }
}
