namespace Emberway;

/// <summary>Lets the player choose where something goes.</summary>
public sealed class UIShowEquipSlotPopup() : UIRequest(UISubType.PopupEquipSlots, UIType.Popup)
{
    public IInventoryItem? itemToEquip;
    public EquipSlotType equipSlotType;
    public Action? onEquip;
}
