namespace Emberway;

/// <summary>Adverts around a run.</summary>
public sealed partial class Game
{
    static EndRunInterstitialData endRunInterstitial = new();

    /// <summary>An advert has a dark and quiet stage.</summary>
    static void AdvertCovers(bool watching)
    {
        if (watching)
        {
            MemoryCleanup();
            UI.ShowFullScreenColor(Color.Black, 1);
            Audio.MusicVolume = Audio.SFXVolume = 0;
            return;
        }
        UI.HideFullScreenColor();
        gameSettings.ChangeMusicEnabled(gameSettings.musicEnabled);
        gameSettings.ChangeSoundEnabled(gameSettings.sFXEnabled);
    }

    /// <summary>None comes by itself after such a run.</summary>
    public static void WatchedRewardedAdDuringRun() => endRunInterstitial.WatchedRewardedAdDuringRun();

    /// <summary>True when one has come.</summary>
    public static bool ShowEndOfRunInterstitialAd() =>
        currentStartGameParams?.type != StartGameType.Raid && endRunInterstitial.TryShowingInterstitial() && ForceInterstitial();

    public static bool ForceInterstitial()
    {
        if (!OrvADS.IsInterstitialAdReady(OrvADS.DEFAULT_PLACEMENT) || OrvADS.AdWatchSpamLock)
            return false;
        OrvMetrics.PlayerMetrics?.totalInterstitialAds.Add(1);
        OrvMetrics.ads.totalInterstitialAds.Add(1);
        OrvADS.ShowInterstitialAd(OrvADS.DEFAULT_PLACEMENT);
        if (FIRST_SESSION)
            OrvMetrics.PlayerMetrics?.FS_interstitials.Add(1);
        return true;
    }

    /// <summary>Whether this floor of a raid offers an advert: the first comes after some floors, the others at shorter steps.</summary>
    public static bool CanShowRaidAdOpportunity()
    {
        if (currentStartGameParams?.type != StartGameType.Raid || currentStats is not { } run || PlatformManager.saveData?.playerData.liveOpsInst?.raid is not { adFirstShowFloor: > 0, adShowNextFloors: > 0 } raid)
            return false;
        var floor = MapRaids.currentFloor;
        var offers = run.shownFirstRaidInterstitial ? (raid.adFirstShowFloor + floor) % raid.adShowNextFloors == 0 : floor % raid.adFirstShowFloor == 0;
        run.shownFirstRaidInterstitial |= offers;
        return offers;
    }
}
