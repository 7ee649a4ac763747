/*
 * Shows one thing, or nothing, with its icon, rarity, level, count, badges and a chest's
 * countdown. Slots are pooled: Spawn resets one through Initialize and gives it a new number, and
 * Destroy takes the number away, so that a delayed call can tell whether the slot has changed
 * hands. SetContent redraws the slot for a thing and a character, either of which may be null, and
 * Tick calls it again when a chest changes its state.
 */
namespace Emberway;

/// <summary>The square slot of inventories, for anything that can be owned. A new thing loses its badge when its slot is selected.</summary>
public sealed class CmpInventorySlot : BaseSlot
{
    public const string CMP_NAME = "CmpInventorySlot";

    static int _globalInventoryId;
    /// <summary>
    /// The number of the slot selected last, shared by all slots, so that selecting the same one
    /// again makes no sound.
    /// </summary>
    static int _lastSelected;

    OrvButton CmpInventorySlot_OrvButton = null!;
    UISprite shadow_UISprite = null!;
    UISprite icon_UISprite = null!;
    TweenColor icon_TweenColor = null!;
    UISprite selectedFrame_UISprite = null!;
    TweenAlpha selectedFrame_TweenAlpha = null!;
    UISprite Equipped_Sprite_UISprite = null!;
    UISprite Arrow_Sprite_UISprite = null!;
    OrvLabel Count_LBL_OrvLabel = null!;
    OrvLabel Level_LBL_OrvLabel = null!;
    OrvUIAnim NewIcon_OrvUIAnim = null!;
    UISprite RarityIcon_UISprite = null!;
    OrvUIAnim OverlayAnim_OrvUIAnim = null!;
    OrvLabel Countdown_OrvLabel = null!;
    Transform CountdownBG_T = null!;
    Transform Lock_Icon_T = null!;
    Transform TimerBG_T = null!;
    UISprite TimerFill_UISprite = null!;

    /// <summary>A new number for every use of the slot.</summary>
    int _inventoryId = -1;

    /// <summary>
    /// The chest state that was last drawn. Tick compares it with the current one.
    /// </summary>
    ChestState _previousChestState;

    /// <summary>The index over all pages.</summary>
    public int index;

    public UIDragScrollView CmpInventorySlot_UIDragScrollView = null!;

    public static CmpInventorySlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpInventorySlot>(CMP_NAME, parent)!;
        slot.Initialize();
        return slot;
    }

    /// <summary>Adds that many slots to both lists, in the same order.</summary>
    public static void Populate(List<CmpInventorySlot> totalList, List<CmpInventorySlot> rowList, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var slot = Spawn(parent);
            // The position counts within this parent. The index over all pages isn't set here and
            // is left to the caller.
            slot.transform.SiblingIndex = i;
            totalList.Add(slot);
            rowList.Add(slot);
        }
    }

    /// <summary>
    /// Puts the slot into a neutral state without callbacks, content or selection, so nothing of an
    /// earlier use shows through.
    /// </summary>
    void Initialize()
    {
        lastClick = 0;
        SetButtonReference(CmpInventorySlot_OrvButton);
        SetClickCallback(null, SoundFXType.None);
        SetLongPressCallback(null);
        SetContent(null, null);
        SetSelected(active: false, surpressSound: false, null);
        _inventoryId = _globalInventoryId++;
    }

    /// <param name="surpressSound">True when the slot wasn't selected by a tap.</param>
    public void SetSelected(bool active, bool surpressSound, CharacterClassInst? character)
    {
        if (active && !surpressSound && _inventoryId != _lastSelected)
            Audio.PlaySound(SoundFXType.UiSelectItem);
        // The fade restarts only when the frame was hidden, so selecting a selected slot again
        // doesn't make it blink.
        if (active && !selectedFrame_UISprite.Object.ActiveSelf)
            selectedFrame_TweenAlpha.ResetToBeginning();
        selectedFrame_UISprite.Object.SetActive(active);
        if (!active)
            return;
        _lastSelected = _inventoryId;
        // Without a character the frame still appears, but the thing stays new, because the flag
        // is read and cleared for a given character.
        if (data is null || character is null || !data.DO_NOT_USE_IsNew(character))
            return;
        data.DO_NOT_USE_ClearNewFlag(character);
        NewIcon_OrvUIAnim.Show(UIAnimationType.NONE);
        // Reached only when a flag was really cleared, so ordinary selections don't cause a save.
        Game.SaveLocalDataToDisk();
    }

    public void ShowTrashPoof(Transform parent) => ShowUIOverlayAnim(parent, UIAnimationType.TrashPoof, 100);

    public void ShowSellPoof(Transform parent)
    {
        // Both animations play at the same spot, the sale at depth 101 just above the poof at 100.
        ShowTrashPoof(parent);
        ShowUIOverlayAnim(parent, UIAnimationType.SellPoof, 101);
    }

    /// <summary>Hides the thing behind the animation, unless the slot already shows another one or is in use elsewhere.</summary>
    public void ShowUIOverlayAnim(Transform parent, UIAnimationType animType, int depth)
    {
        // Remembers the use and the thing as they are now, because the function below runs 0.2
        // seconds later. The number changes when the slot is spawned again, and the thing can
        // change without a new number, so both are compared.
        var (use, gone) = (_inventoryId, data);
        Game.DelayedFunction(
            () =>
            {
                if (_inventoryId == use && data == gone)
                    SetContent(null, null);
            },
            0.2f
        );
        UI.ShowAnimationAt(parent, transform.Position, animType, depth);
    }

    public override void Destroy()
    {
        base.Destroy();
        // Live slots have numbers from 0 up, so a clearing that is still pending no longer matches
        // and leaves the pooled object alone.
        _inventoryId = -1;
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    [StaticReset]
    internal static void ResetStatics() => _globalInventoryId = _lastSelected = 0;

    const int IconDepth = 23;

    /// <summary>An open chest is drawn above the badges around it.</summary>
    const int OpenChestDepth = 55;

    public override void SetContent(IInventoryItem? thing, CharacterClassInst? character)
    {
        base.SetContent(thing, character);
        CountdownBG_T.SetActive(false);
        icon_UISprite.Show(thing is KeyItemInst ? Game.Def.miscAtlas : Game.Def.uiAtlas, thing?.GetIconSpriteName() ?? "");
        icon_UISprite.MakePixelPerfect();
        icon_UISprite.Depth = thing is ChestInst { CurrentState: ChestState.Unlocked } ? OpenChestDepth : IconDepth;
        // Colour, lock and level label go back to their defaults here, before ShowKind, which
        // changes them only for certain kinds of things. In the other order a chest would get its
        // level label back.
        icon_UISprite.Color = Color.White;
        shadow_UISprite.Object.SetActive(thing is not null);
        RarityIcon_UISprite.ShowRarity(thing);
        Lock_Icon_T.SetActive(false);
        Level_LBL_OrvLabel.Object.SetActive(true);
        ShowBadges(thing, character);
        ShowKind(thing, character);
        UpdateCountdownLabel();
        // For an empty slot the comparison is with null and therefore false, so it shows no count,
        // and neither does a single piece. Three pieces show x3.
        Count_LBL_OrvLabel.label.Text = thing?.GetOwnedCount() >= 2 ? $"x{thing.GetOwnedCount()}" : "";
        ShowLevel(Level_LBL_OrvLabel);
    }

    /// <summary>The offer of a merchant belongs to nobody yet, so it has no badges.</summary>
    void ShowBadges(IInventoryItem? thing, CharacterClassInst? character)
    {
        // The marks below build on this: a null thing or a merchant's offer is neither new nor
        // worn.
        var owned = thing is not null && !thing.InMerchantShop();
        var isNew = owned && character is not null && thing!.DO_NOT_USE_IsNew(character);
        NewIcon_OrvUIAnim.Show(isNew ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        OverlayAnim_OrvUIAnim.Show(thing?.GetOverlayAnimation() ?? UIAnimationType.NONE);
        var worn = owned && character is not null && thing!.IsEquipped(character);
        // The first sprite means that the given character wears the thing, the second that it is
        // equipped but not by this character. The mark is hidden if neither is the case.
        Equipped_Sprite_UISprite.Sprite = worn ? "icon_equipped" : "icon_equipped_other";
        var wornByAny = worn || owned && PlayerManager.IsInventoryItemCurrentlyEquipped(thing);
        Equipped_Sprite_UISprite.Object.SetActive(wornByAny);
        // Both marks want the same corner.
        NewIcon_OrvUIAnim.Transform.LocalPosition = new Vector3(wornByAny ? 1 : 11, 11, 0);
    }

    void ShowKind(IInventoryItem? thing, CharacterClassInst? character)
    {
        Arrow_Sprite_UISprite.Object.SetActive(
            thing is GearInstance better && character is not null && PlayerManager.EquippableGearBetterThanEquipped(better, character)
        );
        var unlocking = false;
        switch (thing)
        {
            // Gear whose subtype can't be equipped is only darkened. The lock is kept for
            // abilities.
            case GearInstance gear when !CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype):
                icon_UISprite.Color = Colors.DARK_DISABLED_COLOR;
                break;
            // This also matches when there is no character, so an ability shown without one
            // appears locked.
            case AbilityInventoryItem ability when character?.GetAbilityInstance(ability.def.id) is null:
                Lock_Icon_T.SetActive(true);
                icon_UISprite.Color = Colors.DARK_DISABLED_COLOR;
                break;
            case ChestInst chest:
                // Stored on each redraw, so that Tick redraws once for a change of state and not
                // in every frame.
                _previousChestState = chest.CurrentState;
                unlocking = _previousChestState == ChestState.Unlocking;
                Level_LBL_OrvLabel.Object.SetActive(false);
                break;
        }
        // Runs for every kind of thing, so a slot that showed a chest being unlocked loses its
        // pulse and timer when other content arrives.
        icon_TweenColor.Enabled = unlocking;
        Countdown_OrvLabel.Object.SetActive(unlocking);
        TimerBG_T.SetActive(unlocking);
    }

    public void UpdateCountdownLabel()
    {
        if (data is null)
            return;
        Countdown_OrvLabel.label.Text = data.GetCountdownTimeLeft();
        // The bar fills up as the time runs out: with 0.25 of the time left it stands at 0.75.
        TimerFill_UISprite.FillAmount = 1 - data.GetCountdownPercentLeft();
    }

    /// <summary>Updates a chest's countdown, and opens it when the time is over.</summary>
    public void Tick(float dt)
    {
        if (data is not ChestInst chest || !data.HasUITick())
            return;
        var state = chest.CurrentState;
        if (state == ChestState.Unlocking)
            UpdateCountdownLabel();
        // The redraw goes through ShowKind, which stores the new state and hides the timer once
        // the chest is no longer unlocking.
        if (state != _previousChestState)
            SetContent(data, classInst);
    }
}
