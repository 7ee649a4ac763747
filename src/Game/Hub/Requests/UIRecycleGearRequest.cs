namespace Emberway;

/// <summary>Takes a piece of gear apart.</summary>
public sealed class UIRecycleGearRequest() : UIRequest(UISubType.PopupRecycleGear, UIType.Popup)
{
    public GearInstance? gear;
    public Action? refreshCallback;
}
