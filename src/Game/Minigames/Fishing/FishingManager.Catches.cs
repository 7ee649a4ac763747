namespace Emberway;

/// <summary>What happens to the fish, the lures and the rod.</summary>
public static partial class FishingManager
{
    static readonly Vector3 belowHero = new(0, -0.45f, 0);
    static readonly Vector2 aboveHead = new(0, 0.5f);

    static bool _celebratingCatch;
    static bool _outtaFish;

    /// <summary>Seconds between a broken line and the offer to repair the rod.</summary>
    static float _repairWaitTime;

    /// <summary>True when the rod's durability isn't enough for another cast.</summary>
    public static bool IsRodBroken => anglerData.rodDurability < Data.castDamage;

    /// <summary>Called when a fish has been landed. The catch is recorded at once, so that it isn't lost if the game ends.</summary>
    public static void CaughtFish(Fish fish)
    {
        var caught = fish.basedFish;
        fishies.Remove(fish);
        (caught.caught, caught.caughtTimestamp) = (true, ServerManager.CurrentUnixTime);
        (caught.newBest, caught.soldFor) = (anglerData.IsNewBest(caught), caught.PriceWithoutRoom());
        anglerData.caughtFish.Add(caught);
        PlayerManager.SaveSoon();
        LostLure();
        SubmitFishyRequest();
        TakeStock();
        Audio.PlaySound(SoundFXType.UIClapping);
        _celebratingCatch = true;
        Game.StartRunCR(CelebrateCR(caught));
    }

    static IEnumerator CelebrateCR(FishInstance caught)
    {
        yield return Wait.While(() => _lineCast);
        SetRodEnable(false);
        Hud?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        Game.StartRunCR(VictoryMusicCR());
        Game.CreateGenericDroplet(new Vector3(Hero.HeadPos, 0), caught, LootItemTypes.fishDroplet, -1)?.HandlePlayerGotDroplet(Hero);
        yield return Wait.While(() => CmpTopInfo.itemRetrieveInProcess);
        while (_celebratingCatch)
        {
            if (!UI.IsShowingSubscreen())
                Hero.PlayAnimation(Player.ANIM_CHEER);
            yield return null;
        }
    }

    static IEnumerator VictoryMusicCR()
    {
        Audio.StopMusic();
        yield return Wait.Seconds(Audio.PlaySound(SoundFXType.BattleVictoryFanfare));
        if (_celebratingCatch)
            Audio.PlayMusic(MusicType.VictoryFanfare, crossFade: false);
    }

    /// <summary>Called when the popup with the catch has closed.</summary>
    public static void CaughtFishPopupCallback()
    {
        if (!_celebratingCatch)
            return;
        _celebratingCatch = false;
        SetRodEnable(true);
        ReturnMusicFromFight();
        ShowControls();
    }

    public static void FledFish(Fish fish)
    {
        fishies.Remove(fish);
        if (fish.fledReason == FleeingReason.FishGod)
            return;
        if (fish.fledReason is FleeingReason.Ignored or FleeingReason.LineBroke or FleeingReason.TooFar)
        {
            var place = fish.fledReason == FleeingReason.TooFar ? new Vector3(Hero.HeadPos + aboveHead, 0) : fish.Transform.Position;
            Game.CreateBuffLabel(place, Game.TEXT("ui_fishing_gotaway"), UIInGameLabelType.Missed);
        }
        anglerData.fledFish.Add(fish.basedFish);
        SubmitFishyRequest();
        TakeStock();
        Audio.PlaySound(Utils.Random.Bool() ? SoundFXType.BattleSadTrombone : SoundFXType.BattleSadAww);
    }

    static void TakeStock() => _outtaFish = fishies.Count == 0;

    public static void DamageRod(float amount, bool fromLineBreak)
    {
        Game.CreateDamageLabel(Hero.Transform.Position + belowHero, -amount, DamageFontType.Normal);
        anglerData.rodDurability = MathF.Max(0, anglerData.rodDurability - amount);
        _repairWaitTime = fromLineBreak && IsRodBroken ? Data.brokeLineDelayedRodRepair : 0;
        PlayerManager.SaveSoon();
    }

    // Lures. The default lure is unlimited.

    public static LureInstance? GetCurrentLureInst() => anglerData.equippedLureInstance;

    /// <summary>Removes one lure, after a fish has swallowed it or the line has broken.</summary>
    public static void LostLure()
    {
        if (GetCurrentLureInst() is not { } lure || lure.defId == DefManager.GetDefaultLure())
            return;
        lure.lureCount--;
        if (!lure.dirty)
            anglerData.lostLures.Add(lure);
        if (lure.lureCount < 1)
            PlayerManager.DeleteItem(lure.itemInst);
        PlayerManager.SaveSoon();
        CheckLures();
    }

    /// <summary>Called after the equipped lure or the number of lures has changed.</summary>
    public static void CheckLures()
    {
        anglerData.RefreshLureInstances();
        if (GetCurrentLureInst() is { } lure)
            Hud?.SetLureIconCount(lure);
        RecheckLurePreference();
    }

    static void RecheckLurePreference()
    {
        foreach (var fish in fishies)
            fish.RecheckBobberLurePreference();
    }
}
