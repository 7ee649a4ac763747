/*
 * Draws one equip position of a class from pooled objects. Spawn takes the object from its
 * template and runs Initialize, which empties the slot and sets type None and index -1. SetContent
 * then derives the slot state from slotType and slotIndex, so these have to be set before it, and
 * redraws frame, icon, rarity, level and count in one pass. Destroy hands the object back under
 * the same name.
 */
namespace Emberway;

/// <summary>An equip position of a class with its content: frame, icon, level, count and rarity.</summary>
public sealed class CmpEquipSlot : BaseEquipSlot
{
    public const string CMP_NAME = "CmpEquipSlot";

    OrvButton CmpEquipSlot_OrvButton = null!;
    UISprite CmpEquipSlot_UISprite = null!;
    UISprite highlightSprite_UISprite = null!;
    TweenAlpha highlightSprite_TweenAlpha = null!;
    UISprite shadow_UISprite = null!;
    OrvUIAnim EquipEffect_OrvUIAnim = null!;
    UISprite icon_UISprite = null!;
    OrvLabel Count_LBL_OrvLabel = null!;
    OrvLabel Level_LBL_OrvLabel = null!;
    UISprite RarityIcon_UISprite = null!;

    string _noDataBackgroundImage = "";

    public static CmpEquipSlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpEquipSlot>(CMP_NAME, parent)!;
        slot.Initialize();
        return slot;
    }

    public void Initialize()
    {
        // The callback setters below act on _button and do nothing while it is null, so the
        // references come first.
        SetEquipSlotReferences(EquipEffect_OrvUIAnim, CmpEquipSlot_OrvButton, highlightSprite_UISprite, highlightSprite_TweenAlpha);
        SetEquipSlotType(EquipSlotType.None, -1);
        SetClickCallback((Action?)null, SoundFXType.UiClick);
        SetLongPressCallback(null);
        (data, classInst, slotState, _noDataBackgroundImage) = (null, null, EquipSlotState.Open, "");
        icon_UISprite.Sprite = Count_LBL_OrvLabel.label.Text = Level_LBL_OrvLabel.label.Text = "";
        RarityIcon_UISprite.Object.SetActive(false);
        SetHighlighted(false);
    }

    /// <summary>Shows the frame of an open, empty slot.</summary>
    public void SetNoDataBackgroundImage(string iconName) => _noDataBackgroundImage = iconName;

    public override void SetContent(IInventoryItem? thing, CharacterClassInst? character)
    {
        // Stores data and classInst first, because ShowLevel and Carried read them from the
        // fields.
        base.SetContent(thing, character);
        var open = CharacterClassInst.GetNumberOfEquipSlots(slotType);
        // With 2 open and 1 locked position, indexes 0 and 1 are Open, 2 is Locked and 3 is
        // Unavailable.
        slotState =
            slotIndex < open ? EquipSlotState.Open
            : slotIndex < open + CharacterClassInst.GetNumberOfLockedSlots(slotType) ? EquipSlotState.Locked
            : EquipSlotState.Unavailable;
        // Content goes before state: a thing in a locked slot still gets the normal frame.
        CmpEquipSlot_UISprite.Sprite = thing is not null
            ? "slot_inv"
            : slotState switch
            {
                EquipSlotState.Open => _noDataBackgroundImage,
                EquipSlotState.Locked => "slot_inv_locked",
                _ => "slot_inv_capped",
            };
        icon_UISprite.Sprite = thing?.GetIconSpriteName() ?? "";
        icon_UISprite.MakePixelPerfect();
        shadow_UISprite.Object.SetActive(thing is not null);
        RarityIcon_UISprite.ShowRarity(thing);
        ShowLevel(Level_LBL_OrvLabel);
        PlayTransferFlash();
        // The owned count decides whether a number is shown, Carried which one: 5 potions of which
        // 3 can be carried show x3, a single thing or none shows nothing.
        Count_LBL_OrvLabel.label.Text = thing?.GetOwnedCount() >= 2 ? $"x{Carried(thing)}" : "";
    }

    /// <summary>For potions, the count is limited to what the class can carry.</summary>
    int Carried(IInventoryItem thing)
    {
        if (thing is not ItemInst { Def.subtype: ItemSubtype.Potion } potion)
            return thing.GetOwnedCount();
        potion.RefreshEquipCount(classInst);
        return potion.GetEquippedCount();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
