/*
 * Takes the gear popup through selling, upgrading and buying, and compares its labels with the
 * gear and the player's gold. Show opens it for owned gear with selling and upgrading enabled,
 * while the merchant test opens it with only the buy button. Prices are read before the action,
 * because selling removes the gear and upgrading changes its cost.
 */
using Emberway.Engine;
using Emberway.Tests.Platform;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

public sealed class GearPopupTests : PopupTest
{
    void Show(GearInstance gear)
    {
        UI.ShowGearDetailsPopup(gear, Wearer, showSell: true, showReroll: true, showUpgrade: true, showBuyButton: false, null);
        Opened(UISubType.PopupGearDetails);
    }

    [Fact]
    public void Selling_equipped_gear_needs_a_confirmation_and_equips_the_best_remaining_gear()
    {
        // Has to exist before the sale to record the GearSell entry that is compared below.
        using var moments = new Moments();
        var (old, better, best) = (Wearer.GetWeapon()!, Own(5), Own(9));
        var sold = best.GetGoldSellCost();
        Wearer.Equip(EquipSlotType.Weapon, 0, best.gearDefId);
        Show(best);
        Assert.Equal($"+{sold}", Seen("SellAmount"));
        game.Tap("PopupGearDetails/Sell");
        Opened(UISubType.PopupConfirm);
        Assert.Contains(best.GearDef.Name, Seen("Body"));
        // The first tap only asks; gold and equipment change after Yes.
        Assert.Equal(0, PlayerManager.Gold);
        game.Tap("PopupConfirm/Yes");
        Closed();
        Assert.Equal((sold, better), (PlayerManager.Gold, Wearer.GetWeapon()));
        Assert.Equal([$"GearSell Rarity={best.rarity} Lvl={best.level}"], moments.Told);
        // Sells directly, without the popup, so that the old weapon is the one left to wear. Its
        // confirmation then has no Yes button and it cannot be sold.
        PopupGearDetails.SellGear(better, null);
        Show(old);
        game.Tap("PopupGearDetails/Sell");
        Opened(UISubType.PopupConfirm);
        Assert.Null(Seen("Yes"));
        // The final comparison runs after a restart, so both sales and the equipped weapon must
        // have been saved.
        Restart();
        Assert.Equal((sold + better.GetGoldSellCost(), old.gearDefId), (PlayerManager.Gold, Wearer.GetWeapon()!.gearDefId));
    }

    [Fact]
    public void A_gear_upgrade_costs_its_price_and_continues_after_buying_missing_gold()
    {
        var gear = Own(5);
        var (level, price) = (gear.level, gear.GetUpgradeGoldCost());
        PlayerManager.ModifyGold(price, false);
        Show(gear);
        game.Tap("PopupGearDetails/Upgrade");
        Assert.Equal((level + 1, 1, 0), (gear.level, gear.upgradeLevel, PlayerManager.Gold));
        Assert.StartsWith("1/", Seen("UpgradeAmount"));
        game.Seconds(1);
        Assert.True(int.Parse(Seen("AttackAmount")!) > gear.GearDef.atk);

        // The gold is at 0, so this upgrade first leads to PopupNotEnoughGold. Confirm buys just
        // the missing amount and carries on with the upgrade without another tap, which leaves the
        // level two higher and the gold at 0 again.
        PlayerManager.ModifyGems(1000);
        game.Tap("PopupGearDetails/Upgrade");
        Opened(UISubType.PopupNotEnoughGold);
        game.Tap("PopupNotEnoughGold/Confirm");
        Opened(UISubType.PopupGearDetails);
        Assert.Equal((level + 2, 0), (gear.level, PlayerManager.Gold));
        Assert.StartsWith("2/", Seen("UpgradeAmount"));

        // One below the limit makes the next upgrade the last. The Upgrade button then goes away,
        // but Sell must keep its position while the popup is open; reopening must leave Upgrade
        // out too.
        gear.upgradeLevel = DefManager.GetGlobalGearValues().maxGearUpgradeCount - 1;
        PlayerManager.ModifyGold(gear.GetUpgradeGoldCost(), true);
        var sell = TestGame.Find("PopupGearDetails/Sell").Transform.Position;
        game.Tap("PopupGearDetails/Upgrade");
        Assert.Equal((null, sell), (Seen("Upgrade"), TestGame.Find("PopupGearDetails/Sell").Transform.Position));
        game.Tap(Key.Escape);
        Closed();
        Show(gear);
        Assert.Equal((null, true), (Seen("Upgrade"), Seen("Sell") is not null));
    }

    [Fact]
    public void Offered_gear_is_bought_after_its_popup_has_closed()
    {
        // The callback adds 1 when the popup is no longer active and 100 when it still is. A total
        // of 1 therefore proves both a single call and the right order.
        var bought = 0;
        UI.ShowGearDetailsPopup(
            new MerchantGearInst { gearDefId = 5, cost = 7000 },
            Wearer,
            showSell: false,
            showReroll: false,
            showUpgrade: false,
            showBuyButton: true,
            () => bought += UI.activePopup!.state == UIBase.State.Active ? 100 : 1
        );
        Opened(UISubType.PopupGearDetails);
        Assert.Equal(("7,000", null), (Seen("BuyCost"), Seen("Sell")));
        game.Tap("PopupGearDetails/Buy");
        Closed();
        Assert.Equal(1, bought);
    }
}
