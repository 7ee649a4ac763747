namespace Emberway;

/// <summary>Minigames: discovering them, and the start and end of a play.</summary>
public static partial class PlayerManager
{
    const int PlentyOfPlays = 9999;

    public static void DiscoverMinigame(int miniGameId, Action<bool>? successCallback)
    {
        if (!minigameData.HasDiscoveredMinigame(miniGameId))
        {
            minigameData.AddMinigameInst(new MinigameInst { minigameDefId = miniGameId }.Init());
            minigameData.GetInst(miniGameId)!.isNew = true;
            minigameData.freePlayCharges = PlentyOfPlays;
            SavePlayerData(toCloud: false);
        }
        successCallback?.Invoke(true);
    }

    /// <summary>Blocks the hero's input; a caller that is told that nothing started gives it back.</summary>
    public static void StartMinigame(int miniGameId, Action<bool>? successCallback, bool paid, int amountSpent)
    {
        Game.playerCanUseInput = false;
        var discovered = minigameData.HasDiscoveredMinigame(miniGameId);
        if (discovered)
        {
            minigameData.freePlayTimestampUnix = 0;
            minigameData.freePlayCharges = PlentyOfPlays;
            minigameData.bonusPlayCount++;
        }
        successCallback?.Invoke(discovered);
        if (successCallback is null || !discovered || DefManager.GetMiniGameDef(miniGameId) is not { } def)
            return;
        MetricManager.SubmitMiniGamePlay(def, paid, amountSpent);
        MetricManager.SubmitModeStart(def.type.ToString());
    }

    /// <summary>Buys a play before the next free one is due. The gateway has taken the gems when it answers.</summary>
    public static void SpeedUpMinigameCooldown(Action<bool> onSuccess) =>
        ServerManager.SendRequest(
            new SpeedUpUnlockMinigameRequest { function = "MinigameService.SpeedUpUnlocking" },
            json =>
            {
                var success = ServerManager.GetResponseOfType(json, out SpeedUpUnlockMinigameResponse reply) && reply.success;
                if (success)
                    Audio.PlaySound(SoundFXType.UiSpendGems);
                onSuccess(success);
            },
            _ => onSuccess(false)
        );

    /// <summary>Keeps the score and gives the prizes that it earns. Each is booked and given in one save.</summary>
    public static void EndMinigame(int miniGameId, int score, Action<bool>? successCallback)
    {
        if (DefManager.GetMiniGameDef(miniGameId) is { } def)
        {
            minigameData.RecordScore(def, score);
            Leaderboards.Post(LeaderboardType.Minigame, def.id, score);
            while (minigameData.TakeNextPrize(def) is { } prize)
            {
                Game.GivePlayerRewards(prize.reward, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
                minigameData.untoldPrizes.Add(prize.reward);
            }
            SavePlayerData(toCloud: false);
        }
        successCallback?.Invoke(true);
    }

    /// <summary>Bonus chests that were found and neither taken nor left.</summary>
    public static IReadOnlyList<MysteryChestInst> MysteryChests => Data.localServer.mysteryChests;

    public static bool HasMysteryChest(MysteryChestType type) => Data.localServer.mysteryChests.Exists(chest => chest.chestType == type);

    /// <summary>An entry for each platform counts, whatever its flag says.</summary>
    public static bool FollowedAllSocialMedia() => Enum.GetValues<SocialMediaPlatform>().All(HasFollowed);

    public static bool HasFollowed(SocialMediaPlatform platform) => Array.Exists(socialMediaData, entry => entry.platform == platform);

    /// <summary>The longest run since the start, in whole units.</summary>
    public static int furthestDistance;

    /// <summary>It is longer than what the leaderboard knows.</summary>
    public static bool betterLocalDistance;

    // What the player may do a few times a day. Each count stays between none and the day's full number.

    const int WatchesRemembered = 10;

    public static int FreeSpinWheels => Data.dailyWheelsLeft;

    public static int AdWatchesLeft => Data.adWatchesLeft;

    public static int FreeRelics => Data.dailyRelicsLeft;

    public static int FreeRelicStrikes => Data.dailyRelicStrikesLeft;

    public static int FreeRevives => Data.dailyRevivesLeft;

    public static int AdRevives => Data.dailyAdRevivesLeft;

    public static void ModifyFreeWheels(int amount, bool save) => Modify(ref Data.dailyWheelsLeft, amount, DefManager.mapModeFile.dailyWheelSpins, save);

    public static void ModifyAdWatches(int amount, bool save) => Modify(ref Data.adWatchesLeft, amount, DefManager.iapShopData.rewardedAdCount, save);

    public static void ModifyFreeRelics(int amount, bool save) => Modify(ref Data.dailyRelicsLeft, amount, DefManager.mapModeFile.dailyFreeRelics, save);

    public static void ModifyFreeRelicStrikes(int amount, bool save) =>
        Modify(ref Data.dailyRelicStrikesLeft, amount, DefManager.mapModeFile.dailyFreeRelicStrikes, save);

    public static void ModifyFreeRevives(int amount, bool save) => Modify(ref Data.dailyRevivesLeft, amount, DefManager.mapModeFile.dailyFreeRevives, save);

    public static void ModifyAdRevives(int amount, bool save) => Modify(ref Data.dailyAdRevivesLeft, amount, DefManager.iapShopData.dailyAdRevives, save);

    public static void ModifyDailyFreeBoosts(int amount, bool save) =>
        Modify(ref Data.dailyFreeBoostsLeft, amount, DefManager.iapShopData.dailyFreeBoosts, save);

    static void Modify(ref int left, int amount, int most, bool save)
    {
        left = (int)Math.Clamp((long)left + amount, 0, Math.Max(0, most));
        if (save)
            SavePlayerData(toCloud: false);
    }

    public static void AddFreeWheelFinalRewardType(RewardType type, bool save = true)
    {
        Data.dailyRewardsCollected.Add(type);
        if (save)
            SavePlayerData(toCloud: false);
    }

    public static bool HasCollectedWheelRewardType(RewardType type) => Data.dailyRewardsCollected.Contains(type);

    public static int NumHealthPotions => Data.numHealthPotions;

    public static void UseHealthPotion()
    {
        if (Data.numHealthPotions <= 0)
            return;
        Data.numHealthPotions--;
        SavePlayerData(toCloud: false);
    }

    public static void AddHealthPotion(int amount)
    {
        Data.numHealthPotions = Add(Data.numHealthPotions, amount);
        SavePlayerData(toCloud: false);
    }

    public static bool HasPendingRunBoost => Data.hasPendingRunBoost;

    public static void PurchasedPendingRunBoost() => Data.hasPendingRunBoost = true;

    public static bool HasFreeRunBoost => Data.dailyFreeBoostsLeft > 0;

    public static void UsePendingRunBoost()
    {
        Data.hasPendingRunBoost = false;
        SavePlayerData(toCloud: false);
    }

    public static void TrackRewardedAdWatch()
    {
        OrvMetrics.PlayerMetrics?.totalRewardedAds.Add(1);
        OrvMetrics.ads.totalRewardedAds.Add(1);
        var watches = Data.trackRewardedAdWatchTimestamps;
        watches.Add(ServerManager.CurrentUnixTime);
        while (watches.Count > WatchesRemembered)
            watches.RemoveAt(0);
    }

    /// <summary>The hero's active effects that are meant to be seen: of each type the one that lasts longest, and blessings.</summary>
    public static List<IActiveEffect> GetActiveEffects() =>
        Game.player.Exists()
            ?
            [
                .. BlessingManager.Active,
                .. Game
                    .player.GetAllStatusEffects()
                    .Values.Where(ofType => ofType is [{ def.showInUi: true }, ..])
                    .Select(ofType => ofType.MaxBy(effect => effect.currentDuration)!),
            ]
            : [];
}
