/*
 * Draws one equip position from the state of the current class. SetContent has to come before
 * Refresh, which reads equipSlot.
 */
namespace Emberway;

/// <summary>A small mark for one of several equip positions of a class: grey when locked, filled when in use.</summary>
public sealed class CmpMiniEquipSlot : OrvCmp
{
    public const string CMP_NAME = "CmpMiniEquipSlot";

    UISprite Frame_UISprite = null!;
    UISprite Fill_UISprite = null!;

    public EquipSlot equipSlot = null!;

    public static CmpMiniEquipSlot Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMiniEquipSlot>(CMP_NAME, parent)!;

    public void SetContent(EquipSlot slot)
    {
        equipSlot = slot;
        transform.SiblingIndex = slot.slotIndex;
        Refresh();
    }

    public void Refresh()
    {
        // Positions count from 0: with 2 open, marks 0 and 1 are normal and mark 2 is grey. A
        // locked mark stays unfilled whatever the class has there.
        var open = equipSlot.slotIndex < CharacterClassInst.GetNumberOfEquipSlots(equipSlot.slotType);
        Frame_UISprite.Color = open ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR;
        Fill_UISprite.Object.SetActive(
            open && PlayerManager.CurrentClassInst?.GetInventoryItemForEquipSlot(equipSlot.slotType, equipSlot.slotIndex) is not null
        );
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
