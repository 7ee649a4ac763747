namespace Emberway;

/// <summary>Asks which slot something is equipped in.</summary>
public sealed class UIShowEquipSlotPopup() : UIRequest(UISubType.PopupEquipSlots, UIType.Popup)
{
    public IInventoryItem? itemToEquip;
    public EquipSlotType equipSlotType;
    public Action? onEquip;
}
