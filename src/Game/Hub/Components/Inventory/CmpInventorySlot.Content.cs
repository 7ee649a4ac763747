/*
 * Draws what lies in a slot and keeps a chest's countdown going. SetContent stores the thing and
 * its character, sets a neutral look and then lets ShowBadges and ShowKind change what this thing
 * needs, so the order matters. Tick compares the chest's state with _previousChestState, which
 * ShowKind records, and runs SetContent again when they differ.
 */
namespace Emberway;

public sealed partial class CmpInventorySlot
{
    const int IconDepth = 23;

    /// <summary>An open chest shines over the marks around it.</summary>
    const int OpenChestDepth = 55;

    public override void SetContent(IInventoryItem? thing, CharacterClassInst? character)
    {
        // Must come first: UpdateCountdownLabel reads the stored data, not the argument.
        base.SetContent(thing, character);
        CountdownBG_T.SetActive(false);
        icon_UISprite.Show(thing is KeyItemInst ? Game.Def.miscAtlas : Game.Def.uiAtlas, thing?.GetIconSpriteName() ?? "");
        icon_UISprite.MakePixelPerfect();
        icon_UISprite.Depth = thing is ChestInst { CurrentState: ChestState.Unlocked } ? OpenChestDepth : IconDepth;
        // Clears the tint of the former thing. ShowKind may darken the icon again, so this has to
        // run before it.
        icon_UISprite.Color = Color.White;
        shadow_UISprite.Object.SetActive(thing is not null);
        RarityIcon_UISprite.ShowRarity(thing);
        Lock_Icon_T.SetActive(false);
        // Shown for everything here; ShowKind hides it again for chests.
        Level_LBL_OrvLabel.Object.SetActive(true);
        ShowBadges(thing, character);
        ShowKind(thing, character);
        UpdateCountdownLabel();
        // A single thing gets no number: 1 gives no text, 3 gives "x3". An empty slot fails the
        // comparison, as null >= 2 is false.
        Count_LBL_OrvLabel.label.Text = thing?.GetOwnedCount() >= 2 ? $"x{thing.GetOwnedCount()}" : "";
        ShowLevel(Level_LBL_OrvLabel);
    }

    /// <summary>What a merchant offers is nobody's yet.</summary>
    void ShowBadges(IInventoryItem? thing, CharacterClassInst? character)
    {
        var owned = thing is not null && !thing.InMerchantShop();
        var isNew = owned && character is not null && thing!.DO_NOT_USE_IsNew(character);
        NewIcon_OrvUIAnim.Show(isNew ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        OverlayAnim_OrvUIAnim.Show(thing?.GetOverlayAnimation() ?? UIAnimationType.NONE);
        var worn = owned && character is not null && thing!.IsEquipped(character);
        Equipped_Sprite_UISprite.Sprite = worn ? "icon_equipped" : "icon_equipped_other";
        // Worn by this character shows the first icon; otherwise the second appears if the thing
        // is owned and PlayerManager reports it as equipped. && binds before ||.
        Equipped_Sprite_UISprite.Object.SetActive(worn || owned && PlayerManager.IsInventoryItemCurrentlyEquipped(thing));
    }

    void ShowKind(IInventoryItem? thing, CharacterClassInst? character)
    {
        Arrow_Sprite_UISprite.Object.SetActive(thing is GearInstance better && character is not null && PlayerManager.EquippableGearBetterThanEquipped(better, character));
        var unlocking = false;
        // Gear he can wear matches no case and keeps the neutral look.
        switch (thing)
        {
            case GearInstance gear when !CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype):
                icon_UISprite.Color = Colors.DARK_DISABLED_COLOR;
                break;
            // Without a character the lookup gives null too, so the ability counts as not learnt.
            case AbilityInventoryItem ability when character?.GetAbilityInstance(ability.def.id) is null:
                Lock_Icon_T.SetActive(true);
                icon_UISprite.Color = Colors.DARK_DISABLED_COLOR;
                break;
            case ChestInst chest:
                _previousChestState = chest.CurrentState;
                unlocking = _previousChestState == ChestState.Unlocking;
                Level_LBL_OrvLabel.Object.SetActive(false);
                break;
        }
        // False for all but a chest that is unlocking, so that a slot used before for such a chest
        // loses its pulse and timer.
        icon_TweenColor.Enabled = unlocking;
        Countdown_OrvLabel.Object.SetActive(unlocking);
        TimerBG_T.SetActive(unlocking);
    }

    public void UpdateCountdownLabel()
    {
        // The old text stays in an empty slot, but ShowKind has hidden the label.
        if (data is null)
            return;
        Countdown_OrvLabel.label.Text = data.GetCountdownTimeLeft();
        // The bar fills as time runs out: with 0.25 left it stands at 0.75.
        TimerFill_UISprite.FillAmount = 1 - data.GetCountdownPercentLeft();
    }

    /// <summary>Lets a chest count down, and open by itself.</summary>
    public void Tick(float dt)
    {
        if (data is not ChestInst chest || !data.HasUITick())
            return;
        var state = chest.CurrentState;
        if (state == ChestState.Unlocking)
            UpdateCountdownLabel();
        // SetContent records the new state as it redraws, so one change causes one redraw.
        if (state != _previousChestState)
            SetContent(data, classInst);
    }
}
