using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>A piece in the gear shop: owned, equipped, for sale, too expensive or locked by level.</summary>
public sealed class CmpGear : OrvCmp
{
    public const string CMP_NAME = "CmpGear";

    OrvButton CmpGear_OrvButton = null!;
    UISprite CmpGear_UISprite = null!;
    Transform EquipLabel_T = null!;
    OrvLabel LockLevelLabel_OrvLabel = null!;
    Transform LockIcon_T = null!;
    Transform Fade_T = null!;
    OrvUIAnim Notif_OrvUIAnim = null!;

    public UISprite GearIcon_UISprite = null!;
    public UIDragScrollView CmpGear_UIDragScrollView = null!;

    public GearDef def = null!;
    public GearInstance? inst;
    public Action<CmpGear>? onClick;

    // The state at the last refresh.
    public bool locked;
    public bool owned;
    public bool equipped;
    public bool canEquip;
    public bool canPurchase;
    public bool canAfford;
    public bool isNew;

    public static CmpGear Spawn(Transform parent)
    {
        var cell = UIComponents.ObjFromTemplate<CmpGear>(CMP_NAME, parent)!;
        cell.CmpGear_OrvButton.Subscribe(cell.Clicked, SoundFXType.None);
        return cell;
    }

    public void SetContent(GearDef shown, Action<CmpGear>? clicked)
    {
        (def, onClick) = (shown, clicked);
        Refresh();
        SetSelected(false);
    }

    public void Refresh()
    {
        inst = PlayerManager.GetGearById(def.id);
        owned = inst is not null;
        locked = !owned && PlayerManager.PlayerLevel < def.requiredLevel;
        equipped = inst is not null && PlayerManager.CurrentClassInst is { } current && inst.IsEquipped(current);
        canEquip = owned && !equipped;
        canPurchase = !owned && !locked;
        canAfford = canPurchase && PlayerManager.Gold >= def.goldCost;
        isNew = !owned && def.requiredLevel > 1 && PlayerManager.GetNewGearData(def.id) is { isNew: true };

        GearIcon_UISprite.Sprite = def.IconSpriteName;
        Notif_OrvUIAnim.Show(isNew ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        EquipLabel_T.SetActive(equipped);
        LockIcon_T.SetActive(locked);
        LockLevelLabel_OrvLabel.Object.SetActive(locked);
        LockLevelLabel_OrvLabel.label.Text = LevelText(def.requiredLevel);
        Fade_T.SetActive(locked || canPurchase && !canAfford);
    }

    public void SetSelected(bool selected) =>
        CmpGear_UISprite.Sprite =
            selected ? "frame_selected"
            : equipped ? "frame_2"
            : owned ? "frame_"
            : "frame_3";

    public void Clicked()
    {
        Audio.PlaySound(locked ? SoundFXType.UIUnitLocked : SoundFXType.UiClick);
        onClick?.Invoke(this);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
