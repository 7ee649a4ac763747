namespace Emberway;

/// <summary>Shows a piece of gear with its values for a class, and the chosen buttons.</summary>
public sealed class UIGearDetailsRequest() : UIRequest(UISubType.PopupGearDetails, UIType.Popup)
{
    public GearInstance? gear;
    public CharacterClassInst? classInst;
    public bool showSell = true;
    public bool showReroll = true;
    public bool showUpgrade = true;
    public bool showBuy;
    public Action? buyCallback;
}
