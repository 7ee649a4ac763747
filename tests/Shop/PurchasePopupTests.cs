using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Shop;

public sealed class PurchasePopupTests : PopupTest
{
    [Fact]
    public void Missing_gold_is_paid_with_gems_and_the_purchase_goes_on()
    {
        var (bought, sent) = (0, 0);
        void Buy()
        {
            if (PlayerManager.Gold < 1000)
            {
                UI.ShowNotEnoughGoldPopup("Test", 1000, Buy, () => sent++);
                return;
            }
            PlayerManager.ModifyGold(-1000, false);
            bought++;
        }

        PlayerManager.ModifyGold(200, false);
        var price = DefManager.GetGemCostForGoldAmount(800);
        PlayerManager.ModifyGems(price - 1);
        Buy();
        Opened(UISubType.PopupNotEnoughGold);
        Assert.Equal($"{price}", Seen("ConfirmLBL"));
        Assert.Contains("800", Seen("Body"));
        game.Tap("PopupNotEnoughGold/Confirm");
        Closed();
        Assert.Equal((0, 1, 200, price - 1), (bought, sent, PlayerManager.Gold, PlayerManager.Gems));

        PlayerManager.ModifyGems(1);
        Buy();
        Opened(UISubType.PopupNotEnoughGold);
        game.Tap("PopupNotEnoughGold/Confirm");
        game.Tap("PopupNotEnoughGold");
        Closed();
        Assert.Equal((1, 1, 0, 0), (bought, sent, PlayerManager.Gold, PlayerManager.Gems));
    }

    [Fact]
    public void Power_milestones_are_dim_until_they_are_reached()
    {
        foreach (var def in DefManager.GetAllGearDefs().Take(6))
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, 1));
        var power = PlayerManager.GetGearCount() - 1;
        UI.ShowPowerupPopup(GenericMilestone.Type.Gear);
        Opened(UISubType.PopupPowerBonus);
        var rows = UI.activePopup!.Object.GetAllInChildren<UILabel>(false)
            .Where(label => label.Name == "RequiredLabel")
            .Select(label => (int.Parse(label.Text), Lit: !label.Transform.Parent!.Object.Find("Dim")!.ActiveInTree))
            .ToList();
        Assert.Equal(DefManager.globalPlayerDataFile.gearMilestones.Count, rows.Count);
        Assert.All(rows, row => Assert.Equal(row.Item1 <= power, row.Lit));
        game.Tap(Key.Escape);
        Closed();
    }
}
