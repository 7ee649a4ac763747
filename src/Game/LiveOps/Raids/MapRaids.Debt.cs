namespace Emberway;

/// <summary>What the player has earned in a past raid and not collected. It waits in the profile, however long.</summary>
public static partial class MapRaids
{
    static OkRequest? offer;

    static RaidDebt Debt => PlatformManager.saveData!.playerData.raidDebt;

    /// <summary>The raid may also be gone because another one came, or because the clock was set back.</summary>
    public static void SettleIfOver()
    {
        if (LiveOps.inst?.raid is { } raid && !IsNew(raid) && raid.timeSpan.TimeUntil < TimeSpan.Zero)
            Settle();
    }

    /// <summary>Takes what is left in the present raid's record out of it, so that nothing is paid twice.</summary>
    public static void Settle()
    {
        if (CurrentCompletion is not { } progress)
            return;
        // A season has its shop in place of the ladders.
        if (progress.specialEvent is { } season)
            Debt.gold = (int)Math.Min(int.MaxValue, (long)Debt.gold + season.Close());
        else
            Debt.rewards.AddRange(TakePending(progress));
        PlayerManager.SavePlayerData(toCloud: false);
        OfferDebt();
    }

    static IEnumerable<RaidReward> TakePending(RaidCompletion progress)
    {
        var reached = progress.pendingBestRewards.Union(progress.pendingTotalRewards).Except(progress.rewardedIds).ToList();
        progress.rewardedIds.AddRange(reached);
        progress.pendingBestRewards.Clear();
        progress.pendingTotalRewards.Clear();
        return reached.Select(AI_DefManager.raidRewardData.GetDefOfId).OfType<RaidReward>();
    }

    static void OfferDebt()
    {
        if (Game.IsInHub && (offer is null || !UI.PopupRequests.Contains(offer) && !UI.IsPopupActive(UISubType.PopupConfirm)))
            OfferNext();
    }

    static void OfferNext()
    {
        offer =
            Debt.gold > 0 ? Offer("event_over_title", Game.TEXT("event_over_desc").Replace("{VALUE}", Debt.gold.ToCommaString()), PayGold)
            : Debt.rewards.Count > 0 ? Offer("raid_over_title", Game.TEXT("raid_over_desc"), PayRewards)
            : null;
        if (offer is not null)
            UI.ShowConfirmation(offer);
    }

    static OkRequest Offer(string titleToken, string body, Action pay) =>
        new()
        {
            title = Game.TEXT(titleToken),
            body = body,
            yesText = Game.TEXT("ui_common_okay"),
            confirmCallBack = () =>
            {
                pay();
                OfferNext();
            },
        };

    static void PayGold()
    {
        var gold = Debt.gold;
        Debt.gold = 0;
        Game.RewardPlayer(ScreenGame.RaidIcon, RewardType.Gold, gold, 0, true);
    }

    /// <summary>Each leaves the list as it is given, and with the same save.</summary>
    static void PayRewards()
    {
        while (Debt.rewards is [var reward, ..])
        {
            Debt.rewards.RemoveAt(0);
            reward.RewardPlayer(ScreenGame.RaidIcon, true);
        }
    }
}
