/*
 * Handles purchases for the selected ability and the display of their result. TryBuyingSelected
 * and TryUpgradingSelected leave equip mode, check the gold, let PlayerManager do the purchase and
 * then show the payment. Both end in Grown, which updates the hero, the details and the power bar.
 * RefreshPrices only brings the buttons and prices up to date after gold was spent elsewhere on
 * the screen.
 */
namespace Emberway;

/// <summary>Learning and upgrading abilities with gold. The sum of all ability levels fills the bar towards the next milestone.</summary>
public sealed partial class SubScreenAbilities_V3
{
    OrvButton BuyButton_OrvButton = null!;
    UISprite BuyButton_UISprite = null!;
    UILabel BuyVal_UILabel = null!;
    OrvButton UpgradeButton_OrvButton = null!;
    UISprite UpgradeButton_UISprite = null!;
    OrvLabel UpgradeLabel_OrvLabel = null!;
    OrvButton PowerBonusButton_OrvButton = null!;
    UISprite PowerBar_Fill_UISprite = null!;
    UISprite PowerFlash_UISprite = null!;
    UILabel PowerLabel_UILabel = null!;

    /// <summary>Called when gold was spent while this screen is open.</summary>
    public void RefreshPrices()
    {
        if (curSelectedAbility is not { } cell)
            return;
        // Recalculates the flags without redrawing the tile; the lines below depend on them.
        cell.RefreshState();
        UpgradeButton_OrvButton.Object.SetActive(cell.canUpgrade);
        // The instance can't be null here, because canUpgrade is true only for an owned ability.
        UI.SetPriceLabel(UpgradeLabel_OrvLabel, cell.canUpgrade ? cell.inst!.UpgradeCost.ToCommaString() : "", cell.hasEnoughGold);
        BuyButton_OrvButton.Object.SetActive(cell.canPurchase);
        BuyVal_UILabel.Text = cell.def!.UnlockCost.ToCommaString();
    }

    public void TryBuyingSelected()
    {
        EnableEquipMode(false);
        if (curSelectedAbility is not { canPurchase: true, def: { } def } cell)
            return;
        // The purchase is tried only if the gold check succeeds, and nothing is shown if either
        // fails.
        if (!UI.CanCompleteGoldPurchase(def.UnlockCost, TryClose) || !PlayerManager.BuyAbility(def, showNewThing: false))
            return;
        ShowPaid(def.UnlockCost, BuyButton_UISprite);
        Grown(cell);
    }

    public void TryUpgradingSelected()
    {
        EnableEquipMode(false);
        // The price is taken before the upgrade, so that the coins match what was paid even if
        // UpgradeCost differs afterwards.
        if (curSelectedAbility is not { canUpgrade: true, inst: { UpgradeCost: var price } ability } cell)
            return;
        if (!UI.CanCompleteGoldPurchase(price, TryClose) || !PlayerManager.UpgradeAbility(ability))
            return;
        ShowPaid(price, UpgradeButton_UISprite);
        Grown(cell);
        if (!ability.MaxLevel)
        {
            // Uses the level after the upgrade, so the value rises with each one: level 4 and a
            // factor of 0.05 give 0.2.
            Audio.PlaySound(SoundFXType.UiAbilityUpgrade, ability.level * Audio.data.levelUpgradePitchMod);
            return;
        }
        Audio.PlaySound(SoundFXType.UiAbilityMaxed);
        UI.ShowFireworkLine(AbilityIcon_UISprite, 3, 0.05f, true);
    }

    static void ShowPaid(int price, UISprite button)
    {
        Audio.PlaySound(SoundFXType.UiSpendGold);
        UI.ShowCoins(button, price);
    }

    void Grown(CmpAbility cell)
    {
        // The upgrade may have reached a milestone, which changes the values in the details.
        Game.player.RefreshAttributes();
        CmpUIAnim.ShowStarBurst(AbilityIcon_UISprite.Transform.Position.Vec2(), AbilityIcon_UISprite.Transform);
        // Selects the cell again, which has to follow the new attributes.
        OnClickAbility(cell, true);
        SetPowerLevel(true);
    }

    void SetPowerLevel(bool canFlash)
    {
        // Without a flash the result is null, and only the bar and its label are updated.
        if (PowerBar.Refresh(GenericMilestone.Type.Ability, PowerBar_Fill_UISprite, PowerLabel_UILabel, PowerFlash_UISprite, canFlash) is { } flash)
            StartMotion(flash);
    }
}
