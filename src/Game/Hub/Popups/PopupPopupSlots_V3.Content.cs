namespace Emberway;

/// <summary>Three reels with prizes.</summary>
public sealed class PopupPopupSlots_V3 : UIBase
{
    /// <summary>Prizes that stand firm, reel by reel.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupPopupSlots_V3, UIType.Popup)
    {
        public List<AreaRewardOverride>? slotRewardOverrides;
    }
}
