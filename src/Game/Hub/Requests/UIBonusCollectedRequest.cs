/*
 * Carries a reward, its callbacks and its display options; UI.ShowBonusFoundPopup sets every field
 * before it queues the request.
 */
namespace Emberway;

/// <summary>Shows what the player has been given.</summary>
public sealed class UIBonusCollectedRequest() : UIRequest(UISubType.PopupBonusCollected, UIType.Popup)
{
    public RewardData? rewardData;
    public Action? bonusPopupClosedCallback;
    public Action? itemTransferShowCallback;
    public Action? onRewardSequenceFinish;
    public UIOrvAnimClip? chestOpenClip;
    public bool showLevelUpEffect;
}
