/*
 * Shows one lure or an empty place, and passes taps on to the open lure popup. Selected hands the
 * slot to PopupLureInventory, while SetSelected draws the frame and reports whether the slot was
 * already selected, which tells a second tap from a first. DesignateDisplay makes a slot passive
 * and has to run before SetContent, which reads _unselectable when it fills in the rarity and the
 * new mark.
 */
namespace Emberway;

/// <summary>A slot for choosing a lure: the first tap shows the lure, the second one equips it.</summary>
public sealed class CmpLureInventorySlot : OrvCmp
{
    const string CMP_NAME = "CmpLureInventorySlot";

    OrvButton CmpLureInventorySlot_OrvButton = null!;
    Transform shadow_T = null!;
    UISprite icon_UISprite = null!;
    Transform selectedFrame_T = null!;
    Transform Equipped_Sprite_T = null!;
    UISprite RarityIcon_UISprite = null!;
    Transform RarityTab_T = null!;
    UILabel Count_LBL_UILabel = null!;
    Transform NewIcon_T = null!;
    OrvUIAnim EquipEffect_OrvUIAnim = null!;

    bool _selected;

    /// <summary>True when the slot only displays its lure and can't be selected.</summary>
    bool _unselectable;

    public LureInstance? Lure { get; private set; }

    /// <summary>
    /// A pooled slot can carry the state of its last use, so the flags, the tap handler, the frame
    /// and the effect are all set back here. DesignateDisplay, for one, leaves a slot without a
    /// handler.
    /// </summary>
    public static CmpLureInventorySlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpLureInventorySlot>(CMP_NAME, parent)!;
        (slot._selected, slot._unselectable) = (false, false);
        slot.CmpLureInventorySlot_OrvButton.Subscribe(slot.Selected, SoundFXType.None);
        slot.selectedFrame_T.SetActive(false);
        slot.EquipEffect_OrvUIAnim.Object.SetActive(false);
        return slot;
    }

    public void SetContent(LureInstance? lure)
    {
        Lure = lure;
        var rarity = lure?.lureDef.ItemDef?.rarity ?? Rarity.None;
        icon_UISprite.Sprite = lure?.lureDef.IconName() ?? "";
        shadow_T.SetActive(lure is not null);
        RarityIcon_UISprite.Sprite = _unselectable ? "" : rarity.GetRarityIcon();
        RarityTab_T.SetActive(lure is not null && !_unselectable);
        // The default lure is unlimited, so its count isn't shown.
        Count_LBL_UILabel.Text = lure is null || lure.defId == DefManager.GetDefaultLure() ? "" : lure.CountString();
        NewIcon_T.SetActive(!_unselectable && lure is { isNew: true });
        RefreshEquipped();
    }

    /// <summary>
    /// Compares with the equipped lure at the moment of the call, so it has to be called again on
    /// the old and the new slot when another lure is equipped.
    /// </summary>
    public void RefreshEquipped() => Equipped_Sprite_T.SetActive(!_unselectable && Lure is { IsEquipped: true });

    public void Selected()
    {
        if (Lure is not null)
            PopupLureInventory.instance.OrNone()?.Select(this);
    }

    /// <summary>Selects this slot when it holds that lure.</summary>
    public bool SetSelectedIfDef(int defId)
    {
        // An empty slot yields null here, which equals no id, so it is turned down as well.
        if (_unselectable || Lure?.defId != defId)
            return false;
        Selected();
        return true;
    }

    /// <summary>Nothing that has been shown is new. True when it was selected before.</summary>
    public bool SetSelected(bool selected)
    {
        if (selected && Lure is { } lure)
        {
            // This writes through to the item in the bag, so the mark stays gone when the slot is
            // filled again.
            lure.isNew = false;
            NewIcon_T.SetActive(false);
        }
        // Has to be worked out before _selected is overwritten. Two calls with true return false,
        // then true; a call with false returns false and starts the sequence over.
        var again = _selected && selected;
        _selected = selected;
        selectedFrame_T.SetActive(selected);
        return again;
    }

    public void DesignateDisplay()
    {
        _unselectable = true;
        CmpLureInventorySlot_OrvButton.Subscribe(null);
    }

    /// <summary>
    /// The effect object is hidden again when the animation ends. An empty slot plays the sound for
    /// Rarity.None.
    /// </summary>
    public void PlayEquipEffect()
    {
        EquipEffect_OrvUIAnim.onAnimationFinished = () => EquipEffect_OrvUIAnim.Object.SetActive(false);
        EquipEffect_OrvUIAnim.PlayAnimation(UIAnimationType.EquipEffect);
        Audio.PlaySound((Lure?.lureDef.ItemDef?.rarity ?? Rarity.None).GetRarityEquipSound());
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
