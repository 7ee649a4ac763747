/*
 * Manages a slot from spawning to its return to the pool, with selection and the ticking of chests
 * between. Spawn runs Initialize, which wipes what an earlier use left and gives the slot a fresh
 * id. The owner then fills it with SetContent, marks it with SetSelected and calls Tick so that
 * chests move on. The static ids are shared by all slots and decide whether a selection makes a
 * sound.
 */
namespace Emberway;

/// <summary>A square of the paged inventories: one owned thing, or nothing.</summary>
public sealed partial class CmpInventorySlot : BaseSlot
{
    public const string CMP_NAME = "CmpInventorySlot";
    const int OpenChestDepth = 55;
    const int IconDepth = 23;

    static int _globalInventoryId;
    /// <summary>
    /// The _inventoryId of the slot selected last, in whatever view it was.
    /// </summary>
    static int _lastSelected;

    OrvButton CmpInventorySlot_OrvButton = null!;
    UISprite shadow_UISprite = null!;
    UISprite icon_UISprite = null!;
    TweenColor icon_TweenColor = null!;
    UISprite selectedFrame_UISprite = null!;
    UISprite Equipped_Sprite_UISprite = null!;
    UISprite Arrow_Sprite_UISprite = null!;
    UILabel Count_LBL_UILabel = null!;
    UILabel Level_LBL_UILabel = null!;
    OrvLabel Level_LBL_OrvLabel = null!;
    OrvUIAnim NewIcon_OrvUIAnim = null!;
    UISprite RarityIcon_UISprite = null!;
    OrvUIAnim OverlayAnim_OrvUIAnim = null!;
    UILabel Countdown_UILabel = null!;
    UISprite Lock_Icon_UISprite = null!;
    UISprite TimerFill_UISprite = null!;

    /// <summary>Of this use of the slot: the same one selected again makes no sound.</summary>
    int _inventoryId = -1;

    ChestState _previousChestState;

    /// <summary>Its place among all slots of the view.</summary>
    public int index;

    public static CmpInventorySlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpInventorySlot>(CMP_NAME, parent)!;
        slot.Initialize();
        return slot;
    }

    /// <summary>
    /// Enters each new slot in both lists, behind what they already hold. The sibling index starts
    /// at 0, so the slots come first under the parent; the field index is left to the caller.
    /// </summary>
    public static void Populate(List<CmpInventorySlot> totalList, List<CmpInventorySlot> rowList, Transform parent, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var slot = Spawn(parent);
            slot.transform.SiblingIndex = i;
            totalList.Add(slot);
            rowList.Add(slot);
        }
    }

    void Initialize()
    {
        // The button comes first: without one, the two calls below would drop their callbacks
        // unheard.
        SetButtonReference(CmpInventorySlot_OrvButton);
        SetClickCallback(null, SoundFXType.None);
        SetLongPressCallback(null);
        SetContent(null, null);
        SetSelected(false, true, null);
        // A new id for each use, so that a slot from the pool isn't taken for the one it was when
        // last selected.
        _inventoryId = _globalInventoryId++;
    }

    /// <summary>What is selected isn't new any more.</summary>
    public void SetSelected(bool active, bool surpressSound, CharacterClassInst? classInst)
    {
        selectedFrame_UISprite.Object.SetActive(active);
        // Deselecting ends here, so it leaves the last selection and the new flag alone.
        if (!active)
            return;
        if (!surpressSound && _inventoryId != _lastSelected)
            Audio.PlaySound(SoundFXType.UiSelectItem);
        // Noted after a silent selection too, so selecting the same slot again with sound on stays
        // quiet.
        _lastSelected = _inventoryId;
        if (data is null || classInst is null || !data.DO_NOT_USE_IsNew(classInst))
            return;
        // Reached only if the thing was new, so that ordinary taps don't write to disk.
        data.DO_NOT_USE_ClearNewFlag(classInst);
        NewIcon_OrvUIAnim.Object.SetActive(false);
        Game.SaveLocalDataToDisk();
    }

    /// <summary>Chests that unlock count down, and show it when they are open.</summary>
    public void Tick(float dt)
    {
        if (data is not ChestInst chest)
            return;
        // SetContent redraws everything and must record the new state, or it would run again at
        // each tick. While the state stays Unlocking, only the countdown changes.
        if (chest.CurrentState != _previousChestState)
            SetContent(data, classInst);
        else if (_previousChestState == ChestState.Unlocking)
            UpdateCountdownLabel();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>
    /// Numbering starts again at 0, while slots already spawned keep the ids they have.
    /// </summary>
    public static void Forget() => (_globalInventoryId, _lastSelected) = (0, 0);
}
