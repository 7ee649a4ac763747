namespace Emberway;

/// <summary>What hangs on the hook.</summary>
public sealed class UICaughtAFishRequest() : UIRequest(UISubType.PopupCaughtAFish, UIType.Popup)
{
    public FishInstance? caught;
}
