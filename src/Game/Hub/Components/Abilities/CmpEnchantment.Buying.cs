/*
 * Buys and upgrades enchantments for gold. Both ways first ask CanPay, then change the ability,
 * and only when that succeeds does Paid take the gold, save, celebrate and refresh the prices.
 */
namespace Emberway;

public sealed partial class CmpEnchantment
{
    /// <summary>
    /// Null while another subscreen is active; the calls through it then do nothing.
    /// </summary>
    static SubScreenAbilities_V3? Owner => UI.activeSubscreen as SubScreenAbilities_V3;

    public void TryUnlockingEnchantment()
    {
        if (CanPay() && abilityInst?.AddEnchantment(def.id) == true)
            Paid(BuyButton_UISprite, () => UI.ShowFireworkLine(EnchantmentIcon_UISprite, 3, 0.05f, true));
    }

    public void TryUpgradingEnchantment()
    {
        if (CanPay() && abilityInst?.UpgradeEnchantment(def.id, 1) == true)
            Paid(UpgradeButton_UISprite, () => CmpUIAnim.ShowStarBurst(EnchantmentIcon_UISprite.Transform.Position.Vec2(), EnchantmentIcon_UISprite.Transform));
    }

    /// <summary>
    /// Asking already ends the choice of a slot, even if the purchase then fails.
    /// </summary>
    bool CanPay()
    {
        CheckAbilityEquipModeCancel();
        return UI.CanCompleteGoldPurchase(curCost, OnStoreRedirect);
    }

    void Paid(UISprite button, Action celebrate)
    {
        // Read once, so that metrics, gold and coins agree whatever the refresh below does to
        // curCost.
        var cost = curCost;
        OrvMetrics.tapsAndSinks.goldSinkAbilityEnchant.Add(cost);
        PlayerManager.ModifyGold(-cost, false);
        // Saved after the deduction, so that the saved gold is what is left.
        PlayerManager.SavePlayerData(false);
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        Audio.PlaySound(SoundFXType.UiSpendGold);
        UI.ShowCoins(button, cost);
        celebrate();
        // The others may have become too dear.
        foreach (var card in shown)
            card.Refresh();
        Owner?.RefreshPrices();
    }

    /// <summary>Whoever buys has stopped choosing a slot.</summary>
    static void CheckAbilityEquipModeCancel() => Owner?.EnableEquipMode(false);

    static void OnStoreRedirect() => Owner?.TryClose();
}
