namespace Emberway;

/// <summary>Opens the window that turns a piece of gear into scrap.</summary>
public sealed class UIRecycleGearRequest() : UIRequest(UISubType.PopupRecycleGear, UIType.Popup)
{
    public GearInstance? gear;
    public Action? refreshCallback;
}
