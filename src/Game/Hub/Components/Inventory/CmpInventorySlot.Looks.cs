/*
 * Draws a slot's thing and lets it vanish in smoke. SetContent stores the thing and then draws
 * icon, marks, kind and countdown from the stored fields; DrawKind has to follow DrawIcon, since
 * it darkens the colour that DrawIcon resets. The poofs play an animation at the slot and empty it
 * through SetContent after a short delay.
 */
namespace Emberway;

public sealed partial class CmpInventorySlot
{
    const float PoofSeconds = 0.2f;

    public override void SetContent(IInventoryItem? data, CharacterClassInst? character)
    {
        // The drawing methods take no arguments and read data and classInst, which this sets.
        base.SetContent(data, character);
        DrawIcon();
        DrawMarks();
        DrawKind();
        UpdateCountdownLabel();
    }

    void DrawIcon()
    {
        icon_UISprite.Atlas = data is KeyItemInst ? Game.Def.miscAtlas : Game.Def.uiAtlas;
        icon_UISprite.Sprite = data?.GetIconSpriteName() ?? "";
        // An unlocked chest is raised from 23 to 55; the other branch brings the icon down again
        // when the slot is reused.
        icon_UISprite.Depth = data is ChestInst { CurrentState: ChestState.Unlocked } ? OpenChestDepth : IconDepth;
        icon_UISprite.Color = Color.White;
        icon_UISprite.MakePixelPerfect();
        shadow_UISprite.Object.SetActive(data is not null);
    }

    /// <summary>Offers of merchants are neither new nor worn.</summary>
    void DrawMarks()
    {
        // Null for an empty slot and for a merchant's offer alike, so the marks below need only
        // one test for both.
        var owned = data is not null && !data.InMerchantShop() ? data : null;
        Play(NewIcon_OrvUIAnim, owned is not null && classInst is not null && owned.DO_NOT_USE_IsNew(classInst) ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        Play(OverlayAnim_OrvUIAnim, data?.GetOverlayAnimation() ?? UIAnimationType.NONE);
        // This class wearing it goes before the general question whether it is equipped.
        UIDetailsRefs.ShowOrHide(Equipped_Sprite_UISprite, owned is not null && classInst is not null && owned.IsEquipped(classInst) ? "icon_equipped"
            : PlayerManager.IsInventoryItemCurrentlyEquipped(owned) ? "icon_equipped_other" : "");
        UIDetailsRefs.ShowOrHide(RarityIcon_UISprite, (data?.GetRarity() ?? Rarity.None).GetRarityIcon());
        // The pattern fails on null and on 1, so only counts from 2 on are written, such as "x2".
        Count_LBL_UILabel.Text = data?.GetOwnedCount() is >= 2 and var count ? $"x{count}" : "";
        DrawLevel();
    }

    static void Play(OrvUIAnim anim, UIAnimationType type)
    {
        // Stops what the former thing left playing, which is all that NONE needs.
        anim.Object.SetActive(false);
        if (type != UIAnimationType.NONE)
            anim.PlayAnimation(type);
    }

    void DrawLevel()
    {
        // Empty slots, chests and slots without a class get level 0, which writes no text. A base
        // level of 5 modified to 7 shows 7 in light blue, since the two differ.
        var (level, raised) = data is null || data is ChestInst || classInst is null ? (0, false) : (data.GetModifiedLevel(classInst), data.GetModifiedLevel(classInst) != data.GetBaseLevel(classInst));
        Level_LBL_UILabel.Text = level >= 1 ? Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{level}") : "";
        Level_LBL_OrvLabel.SetColorAndStroke(raised ? UILabelColorType.LightBlue : UILabelColorType.White, UILabelStrokeType.Black);
    }

    /// <summary>What the class can't use is dark.</summary>
    void DrawKind()
    {
        // Things that aren't gear pass this test, and things that aren't abilities pass the next,
        // so an empty slot is neither dark nor locked.
        var wearable = data is not GearInstance gear || CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype);
        // Without a class an ability counts as not learnt. Its equip instance id serves as the
        // ability's id here.
        var learnt = data is not AbilityInventoryItem ability || classInst?.GetAbilityInstance((int)ability.GetEquipInstanceId()) is not null;
        if (!wearable || !learnt)
            icon_UISprite.Color = Colors.DARK_DISABLED_COLOR;
        Lock_Icon_UISprite.Object.SetActive(!learnt);
        Arrow_Sprite_UISprite.Object.SetActive(data is GearInstance better && classInst is not null && PlayerManager.EquippableGearBetterThanEquipped(better, classInst));
        // Anything but a chest is noted as Locked, so that no Unlocking from an earlier chest
        // keeps the colour tween running.
        _previousChestState = data is ChestInst chest ? chest.CurrentState : ChestState.Locked;
        icon_TweenColor.Enabled = _previousChestState == ChestState.Unlocking;
    }

    public void UpdateCountdownLabel()
    {
        // True only for a chest, so data can't be null where it is read below.
        var unlocking = data is ChestInst { CurrentState: ChestState.Unlocking };
        Countdown_UILabel.Text = unlocking ? data!.GetCountdownTimeLeft() : "";
        TimerFill_UISprite.Object.SetActive(unlocking);
        if (unlocking)
            TimerFill_UISprite.FillAmount = 1 - data!.GetCountdownPercentLeft();
    }

    /// <summary>The thing goes up in smoke.</summary>
    public void ShowTrashPoof(Transform parent) => ShowUIOverlayAnim(parent, UIAnimationType.TrashPoof, 100);

    public void ShowSellPoof(Transform parent)
    {
        // Smoke at depth 100 with the sale at 101 over it. Each call also sets its own timer to
        // empty the slot; once the first has done so, the second finds null instead of the thing
        // and does nothing.
        ShowTrashPoof(parent);
        ShowUIOverlayAnim(parent, UIAnimationType.SellPoof, 101);
    }

    /// <summary>The slot is empty before the smoke has gone, unless somebody has filled it again.</summary>
    public void ShowUIOverlayAnim(Transform parent, UIAnimationType animType, int depth)
    {
        // Remembered now, because data may be another thing when the delay of 0.2 seconds is over;
        // then the slot is left as it is.
        var gone = data;
        Game.DelayedFunction(() =>
        {
            if (data == gone)
                SetContent(null, null);
        }, PoofSeconds);
        // The animation hangs on the given parent at the slot's position, not on the slot itself.
        UI.ShowAnimationAt(parent, transform.Position, animType, depth);
    }
}
