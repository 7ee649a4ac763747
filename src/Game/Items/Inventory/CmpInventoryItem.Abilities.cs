/*
 * Draws the card of an ability and carries out its equip, upgrade and unlock actions.
 * RefreshAbility looks up the class's instance of the ability; null means not unlocked yet, and
 * that decides which buttons and texts appear. The upgrade and unlock methods check ownership and
 * gold again before they act, since the gold popup gets them as its retry callback. Both end in
 * Celebrate, which shows the effects and announces the change.
 */
namespace Emberway;

public sealed partial class CmpInventoryItem
{
    const float GlowTime = 1.2f;

    OrvLabel AbilityCooldown_OrvLabel = null!;
    OrvLabel AbilityCost_OrvLabel = null!;
    OrvLabel AbilityUnlockCondition_OrvLabel = null!;

    void RefreshAbility(Ability_Def def)
    {
        abilityInst = Current.GetAbilityInstance(def.id);
        Compare(AbilityCooldown_OrvLabel, BattleAbility.GetModifiedCooldownTime(Game.player, def), def.cooldown);
        Compare(AbilityCost_OrvLabel, BattleAbility.GetModifiedApCost(Game.player, def, false), def.abilityCost);
        var (worn, ripe) = (ability!.IsEquipped(Current), Current.level >= def.playerReqLevel);
        DisabledOverlay_T.SetActive(abilityInst is null);
        // Only an unlocked ability can be equipped or upgraded. Unworn and below its top level it
        // offers both, and the two buttons share the space; worn at its top level it offers
        // neither.
        var (fits, grows) = (abilityInst is not null && !worn, abilityInst is { MaxLevel: false });
        Stack(fits && grows, fits && grows);
        Offer(EquipButton_OrvButton, fits, EquipAbility);
        OfferUpgrade(grows, CurrencyType.Gold, abilityInst?.UpgradeCost ?? 0, UpgradeAbility);
        // A locked ability shows either the button or the required level: with a requirement of
        // 10, a class at level 8 gets the text and one at level 10 the button.
        Offer(UnlockButton_OrvButton, abilityInst is null && ripe, UnlockAbility);
        ShowPrice(UnlockCurrencyIcon_UISprite, UnlockCost_OrvLabel, CurrencyType.Gold, def.UnlockCost);
        AbilityUnlockCondition_OrvLabel.Object.SetActive(abilityInst is null && !ripe);
        AbilityUnlockCondition_OrvLabel.label.Text = Game.TEXT("ui_required_level").Replace("{LEVEL}", $"{def.playerReqLevel}");
        Bg_OrvButton.clickCallback = AbilityDetails;
    }

    /// <summary>Values that the hero's bonuses have changed are light blue.</summary>
    static void Compare(OrvLabel label, int value, float usual)
    {
        label.label.Text = $"{value}";
        label.Color = value == usual ? UILabelColorType.White : UILabelColorType.LightBlue;
    }

    public void AbilityDetails()
    {
        ClearNewFlag();
        UI.ShowAbilityDetails(this);
    }

    public void EquipAbility() => UI.ShowEquipSlotPopup(ability!, EquipSlotType.Ability, () => Changed(false));

    public void UpgradeAbility()
    {
        if (ability is null || Current.GetAbilityInstance(ability.def.id) is not { MaxLevel: false } owned)
            return;
        var cost = owned.UpgradeCost;
        if (PlayerManager.Gold < cost)
        {
            UI.ShowNotEnoughGoldPopup("UpgradeAbility", cost, UpgradeAbility, OfferGems);
            return;
        }
        PlayerManager.UpgradeAbility(owned);
        // MaxLevel and level are read after the upgrade, so sound and glow match the new level.
        if (owned.MaxLevel)
            Audio.PlaySound(SoundFXType.UiAbilityMaxed);
        else
            PlayLevelSound(owned.level);
        Celebrate(owned.MaxLevel ? Game.Def.animPaletteDefs.yellowAnim : null, true);
    }

    public void UnlockAbility()
    {
        if (ability is null || Current.GetAbilityInstance(ability.def.id) is not null)
            return;
        var cost = ability.def.UnlockCost;
        if (PlayerManager.Gold < cost)
        {
            UI.ShowNotEnoughGoldPopup("UnlockAbility", cost, UnlockAbility, OfferGems);
            return;
        }
        // A refused purchase ends here, without sound or effects.
        if (!PlayerManager.BuyAbility(ability.def, showNewThing: true))
            return;
        Audio.PlaySound(SoundFXType.UiAbilityUpgrade);
        Celebrate(Game.Def.animPaletteDefs.greenAnim, false);
    }

    /// <summary>The hero cheers, and glows for special occasions.</summary>
    void Celebrate(AnimPaletteData? glow, bool goRight)
    {
        Game.displayPlayer.Cheer(PlayerManager.displayData);
        if (glow is not null)
        {
            Game.displayPlayer.PlayFullPaletteAnim(glow, GlowTime);
            ShootLine(goRight);
        }
        // Has to be set before Changed, because Refresh reads the flag and clears it.
        flashOnRefresh = true;
        Changed(false);
        if (UI.activePopup is PopupAbilityDetails details)
            details.OnUpgraded();
        else
            ShowStarBurst();
    }
}
