/*
 * Fills requests for the gear window and the reward window and puts them in PopupRequests; the
 * methods themselves open nothing. A gear definition without an owned piece takes the same way as
 * owned gear, after a sample instance has been generated for it.
 */
namespace Emberway;

/// <summary>Windows about things that one can own.</summary>
public static partial class UI
{
    public static void ShowGearDetailsPopup(GearInstance gear, CharacterClassInst? classInst, bool showSell, bool showReroll, bool showUpgrade, bool showBuyButton, Action? onBuyCallback) =>
        PopupRequests.Enqueue(new UIGearDetailsRequest { gear = gear, classInst = classInst, showSell = showSell, showReroll = showReroll, showUpgrade = showUpgrade, showBuy = showBuyButton, buyCallback = onBuyCallback });

    /// <summary>A piece that nobody owns yet.</summary>
    public static void ShowGearDefDetailsPopup(int gearDefId)
    {
        // An id without a definition queues nothing. The sample has Basic rarity and the
        // definition's required level, and all four button flags are false.
        if (DefManager.GetGearDef(gearDefId) is { } def)
            ShowGearDetailsPopup(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel), PlayerManager.CurrentClassInst, false, false, false, false, null);
    }

    /// <summary>
    /// The callbacks are only stored in the request; none is called here.
    /// </summary>
    public static void ShowBonusFoundPopup(RewardData rewardData, Action? bonusPopupClosedCallback, Action? itemTransferShowCallback, Action? onRewardSequenceFinish, UIOrvAnimClip? chestOpenClip, bool showLevelUpEffect) =>
        PopupRequests.Enqueue(new UIBonusCollectedRequest
        {
            rewardData = rewardData,
            bonusPopupClosedCallback = bonusPopupClosedCallback,
            itemTransferShowCallback = itemTransferShowCallback,
            onRewardSequenceFinish = onRewardSequenceFinish,
            chestOpenClip = chestOpenClip,
            showLevelUpEffect = showLevelUpEffect,
        });
}
