/*
 * Shows one equip position with the thing in it, or its number, and a lock while it isn't open.
 * SetContent stores the position, and Refresh reads the current class and sets isLocked for the
 * owner to check. TellWhatOpensIt explains how to open a locked item position.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>One of the positions from which the player chooses. Empty ones show their number.</summary>
public sealed class CmpPopupEquipSlot : OrvCmp
{
    public const string CMP_NAME = "CmpPopupEquipSlot";

    UISprite Frame_UISprite = null!;
    UISprite FrameFlash_UISprite = null!;
    OrvLabel SlotNumber_OrvLabel = null!;
    UISprite Icon_UISprite = null!;
    Transform Lock_T = null!;

    public OrvButton Frame_OrvButton = null!;
    public EquipSlot _equipSlot = null!;
    public bool isLocked;

    public static CmpPopupEquipSlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpPopupEquipSlot>(CMP_NAME, parent)!;
        // Starts without a click action. The owner can set one through the public button.
        slot.Frame_OrvButton.Subscribe(null);
        return slot;
    }

    public void SetContent(EquipSlot equipSlot, int visualIndex)
    {
        _equipSlot = equipSlot;
        transform.SiblingIndex = visualIndex;
        Refresh();
    }

    public void Refresh()
    {
        var thing = PlayerManager.CurrentClassInst?.GetInventoryItemForEquipSlot(_equipSlot.slotType, _equipSlot.slotIndex);
        FrameFlash_UISprite.Alpha = 0;
        // Positions count from 0, so with 3 open ones, index 3 is the first that is locked.
        isLocked = _equipSlot.slotIndex >= CharacterClassInst.GetNumberOfEquipSlots(_equipSlot.slotType);
        Lock_T.SetActive(isLocked);
        UIDetailsRefs.ShowOrHide(Icon_UISprite, thing?.GetIconSpriteName() ?? "");
        Icon_UISprite.MakePixelPerfect();
        // An empty position borrows the frame of Basic rarity and shows its number counted from 1,
        // so index 0 reads 1.
        Frame_UISprite.Sprite = thing?.GetFrameName() ?? Rarity.Basic.GetRarityFrameName();
        SlotNumber_OrvLabel.label.Text = thing is null ? $"{_equipSlot.slotIndex + 1}" : "";
        Frame_UISprite.Color = SlotNumber_OrvLabel.label.Color = isLocked ? Colors.DISABLED_COLOR : Colors.NORMAL_COLOR;
    }

    /// <summary>Each level of one skill opens another slot for items.</summary>
    public void TellWhatOpensIt()
    {
        if (DefManager._skillDefs.Values.FirstOrDefault(skill => skill.HasAttribute(Attrib.AddItemSlot)) is not { } opener)
            return;
        // The first position beyond the starting ones needs level 1: with 2 starting slots, index
        // 2 gives 1 and index 3 gives 2.
        var level = _equipSlot.slotIndex - CharacterClassInst.STARTING_ITEM_SLOTS + 1;
        var text = Game.TEXT("ui_skills_requies_parent").Replace("{SKILL_NAME}", opener.LocalizedName).Replace("{LEVEL}", $"{level}");
        UI.labelOverlay?.ShowInfoThing(Game.TEXT("ui_common_skills"), text, transform.Position.Vec2());
    }

    /// <summary>
    /// Returns the routine so that the caller can wait for the flash or stop it.
    /// </summary>
    public Routine Flash(float time) => Game.StartCR(TweenRoutines.Fade(FrameFlash_UISprite, 0, 1, time, Game.Def.curves.flashCurve));

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
