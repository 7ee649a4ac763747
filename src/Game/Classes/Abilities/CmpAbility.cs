/*
 * Shows one ability as a clickable tile that tells whether it is owned, locked, new or for sale.
 * Spawn supplies a cleared tile, SetContent gives it an ability and a click handler, and Refresh
 * draws it. Refresh relies on RefreshState, which derives the public flags from the current class,
 * the player's level and the gold. The flags are a snapshot, so they must be refreshed after a
 * purchase or a level change before anyone reads them.
 */
namespace Emberway;

/// <summary>An ability for the current class, or an empty slot.</summary>
public sealed class CmpAbility : OrvCmp
{
    public const string CMP_NAME = "CmpAbility";

    OrvButton CmpAbility_OrvButton = null!;
    UISprite CmpAbility_UISprite = null!;
    UISprite AbilityIcon_UISprite = null!;
    UISprite SelectedFrame_UISprite = null!;
    UILiveEffect SelectedFrame_UILiveEffect = null!;
    Transform PlusSign_T = null!;
    Transform LockFade_T = null!;
    Transform LockIcon_T = null!;
    OrvUIAnim Notif_OrvUIAnim = null!;

    public UIDragScrollView CmpAbility_UIDragScrollView = null!;

    public Ability_Def? def;
    /// <summary>
    /// Set by RefreshState; null for an empty slot and for an ability that the class doesn't own.
    /// </summary>
    public AbilityInst? inst;

    /// <summary>The index of the equip slot, set by the owner.</summary>
    public int index;

    /// <summary>Called with the tile and whether its sound should play.</summary>
    public Action<CmpAbility, bool>? onClick;

    /// <summary>
    /// Destroy hands tiles to a pool, so a tile may come back with an earlier ability, handler and
    /// index. They are cleared here before the new owner sees it.
    /// </summary>
    public static CmpAbility Spawn(Transform parent)
    {
        var tile = UIComponents.ObjFromTemplate<CmpAbility>(CMP_NAME, parent)!;
        tile.CmpAbility_OrvButton.Subscribe(tile.Clicked, SoundFXType.None);
        (tile.def, tile.onClick, tile.index) = (null, null, 0);
        tile.EnableEquipMode(false);
        return tile;
    }

    public void SetContent(Ability_Def? ability, Action<CmpAbility, bool>? clicked)
    {
        (def, onClick) = (ability, clicked);
        SetSelected(false);
        Refresh();
    }

    public void SetSelected(bool selected) => CmpAbility_UISprite.Sprite = selected ? "frame_selected" : "frame_3";

    /// <summary>Shows the slot as a possible place for another ability.</summary>
    public void EnableEquipMode(bool enable)
    {
        PlusSign_T.SetActive(enable);
        SelectedFrame_UISprite.Object.SetActive(enable);
        SelectedFrame_UISprite.Alpha = 0;
        SelectedFrame_UILiveEffect.Enabled = enable;
    }

    public void Refresh()
    {
        RefreshState();
        AbilityIcon_UISprite.Sprite = def?.IconSpriteName ?? "";
        // The fade marks everything unowned, the lock only what can't be bought yet or comes from
        // an area. An ability that is merely unbought has the fade without the lock.
        LockFade_T.SetActive(def is not null && !owned);
        LockIcon_T.SetActive(locked || isUnlockedFromNode);
        Notif_OrvUIAnim.Show(isNew ? UIAnimationType.NewNotification : UIAnimationType.NONE);
    }

    /// <summary>
    /// The button is subscribed without a sound of its own, so the handler gets true and has to
    /// play it.
    /// </summary>
    public void Clicked() => onClick?.Invoke(this, true);

    public override void Destroy()
    {
        base.Destroy();
        // Comes last, because the pool may hand the tile out again afterwards.
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    // The ability's state at the last refresh.

    public bool locked;
    public bool owned;
    public bool equipped;
    public bool canEquip;
    public bool canUpgrade;
    public bool canPurchase;
    public bool hasEnoughGold;
    public bool isNew;

    /// <summary>The ability can't be bought: it is a reward of an area.</summary>
    public bool isUnlockedFromNode;
    /// <summary>
    /// Empty unless isUnlockedFromNode is set, as is the difficulty.
    /// </summary>
    public string unlockNodeName = "";
    public string unlockDifficulty = "";

    /// <summary>
    /// The order matters: owned decides whether an area is looked up, and the area decides whether
    /// the level can lock the ability. For an empty slot all flags end up false.
    /// </summary>
    public void RefreshState()
    {
        var current = PlayerManager.CurrentClassInst;
        inst = def is null ? null : current?.GetAbilityInstance(def.id);
        owned = inst is not null;
        var area = def is null || owned ? null : DefManager.GetMapZoneArea(def.areaUnlockId);
        isUnlockedFromNode = area is not null;
        (unlockNodeName, unlockDifficulty) = area is null ? ("", "") : (area.Name, def!.areaUnlockDifficulty.LocalizedNameEX());
        // With a required level of 10, the ability is locked at level 9 and no longer at 10.
        locked = def is not null && !owned && !isUnlockedFromNode && PlayerManager.PlayerLevel < def.playerReqLevel;
        canPurchase = !owned && def?.IsSoldAt(PlayerManager.PlayerLevel) == true;
        equipped = inst is not null && inst.IsEquipped(current!);
        isNew = inst is not null && (inst.isNew || inst.HasNewUnlockedEnchantments());
        canEquip = owned && !equipped;
        canUpgrade = inst is { MaxLevel: false };
        // Concerns the upgrade only, so it stays false for an unowned or maxed ability.
        hasEnoughGold = canUpgrade && inst!.UpgradeCost < PlayerManager.Gold;
    }
}
