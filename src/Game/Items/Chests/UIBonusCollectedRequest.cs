namespace Emberway;

/// <summary>Shows the rewards that the player has received.</summary>
public sealed class UIBonusCollectedRequest() : UIRequest(UISubType.PopupBonusCollected, UIType.Popup)
{
    public RewardData? rewardData;
    public Action? bonusPopupClosedCallback;
    public Action? itemTransferShowCallback;
    public Action? onRewardSequenceFinish;
    public UIOrvAnimClip? chestOpenClip;
    public bool showLevelUpEffect;
}
