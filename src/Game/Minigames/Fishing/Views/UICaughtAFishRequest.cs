namespace Emberway;

/// <summary>Shows the caught fish.</summary>
public sealed class UICaughtAFishRequest() : UIRequest(UISubType.PopupCaughtAFish, UIType.Popup)
{
    public FishInstance? caught;
}
