/*
 * Packs the arguments for minigames, prizes and loot into request objects and queues them. Popups
 * go to PopupRequests, whose count makes IsBusyWithPopups true; mini entrances, loot transfers and
 * mystery chests go to SubScreenRequests, which that check doesn't count. No method returns a
 * result, so a caller who needs to know the end has to pass a callback where one is taken.
 */
namespace Emberway;

/// <summary>Minigames, prizes and what had no room.</summary>
public static partial class UI
{
    /// <param name="slotRewardOverrides">Prizes that stand firm, reel by reel.</param>
    public static void ShowSlotRewardsPopup(List<AreaRewardOverride>? slotRewardOverrides) => PopupRequests.Enqueue(new PopupPopupSlots_V3.Content { slotRewardOverrides = slotRewardOverrides });

    public static void ShowWheelRewardsPopup(bool specialEventWheel) => PopupRequests.Enqueue(new PopupWheel_V3.Content { isASpecialEventWheel = specialEventWheel });

    public static void ShowMinigameRules(PopupMinigameRulesRequest request) => PopupRequests.Enqueue(request);

    public static void ShowMinigamePrizes(PopupPrizesRequest request) => PopupRequests.Enqueue(request);

    /// <summary>
    /// The completeCallback travels as the request's closeCallback, and may be null.
    /// </summary>
    public static void ShowChooseChestRoundOverPopup(int numUnopenedChests, int numHearts, int round, int bonusPoints, Action? completeCallback) =>
        PopupRequests.Enqueue(new UIChooseChestRoundOverRequest { numUnopenedChests = numUnopenedChests, numHearts = numHearts, round = round, bonusPoints = bonusPoints, closeCallback = completeCallback });

    public static void ShowGemAdOrLeaveNookPopup(GemsAdOrLeaveRequestType requestType, bool forced, float percent = 0, float gracePeriod = 0) =>
        PopupRequests.Enqueue(new UIGemsAdOrLeaveRequest { requestType = requestType, forced = forced, percent = percent, gracePeriod = gracePeriod });

    public static void ShowCaughtAFishPopup(ILootDrop caught) => PopupRequests.Enqueue(new UICaughtAFishRequest { caught = caught });

    public static void ShowMiniEntrance(UIMiniEntranceRequest request) => SubScreenRequests.Enqueue(request);

    /// <summary>
    /// The array goes into the request without being copied here, so don't reuse or change it while
    /// the request waits.
    /// </summary>
    public static void ShowLootTransferScreen(LootTransferMode mode, ILootDrop[] lootToTransfer, Action? closeCallback) =>
        SubScreenRequests.Enqueue(new UILootTransferRequest { mode = mode, lootToTransfer = lootToTransfer, closeCallback = closeCallback });

    public static void ShowMysteryChestPopup(MysteryChestInst mysteryChest, Action? onComplete) =>
        SubScreenRequests.Enqueue(new UIShowMysteryChestPopupRequest { mysteryChest = mysteryChest, onComplete = onComplete });
}
