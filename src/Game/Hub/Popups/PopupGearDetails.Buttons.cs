/*
 * Decides which of the sell, upgrade and buy buttons a piece of gear gets, and what a click on
 * each does. Refresh calls UpdateButtonsSection before the layout, because HasButtons reads the
 * state set there. Selling closes the window and goes on through the inventory card or a popup,
 * and buying leaves a callback for TransOutCR to run. Upgrading pays at once through
 * UpgradeGearLevel, or goes by way of the popup for missing gold.
 */
using Emberway.Utils;

namespace Emberway;

public sealed partial class PopupGearDetails
{
    OrvButton Sell_OrvButton = null!;
    UILabel SellAmount_UILabel = null!;
    OrvButton Upgrade_OrvButton = null!;
    UILabel UpgradeCost_UILabel = null!;
    OrvButton Buy_OrvButton = null!;
    UISprite BuyCurrencyIcon_UISprite = null!;
    UILabel BuyCost_UILabel = null!;

    /// <summary>
    /// The upgrade button counts by its real state and not by showUpgrade, since a piece that can't
    /// be raised hides it even when asked for. The answer is therefore right only after
    /// UpdateButtonsSection.
    /// </summary>
    bool HasButtons => _request is { } asked && (asked.showSell || asked.showBuy || Upgrade_OrvButton.Object.ActiveSelf);

    void BindButtons()
    {
        Sell_OrvButton.Subscribe(SellClicked);
        Upgrade_OrvButton.Subscribe(UpgradeClicked, SoundFXType.UiClickPositive);
        Buy_OrvButton.Subscribe(BuyClicked, SoundFXType.UiClickPositive);
    }

    void UpdateButtonsSection(GearInstance gear)
    {
        var upgrades = _request!.showUpgrade && gear.CanUpgrade();
        Sell_OrvButton.Object.SetActive(_request.showSell);
        Upgrade_OrvButton.Object.SetActive(upgrades);
        Buy_OrvButton.Object.SetActive(_request.showBuy);
        SellAmount_UILabel.Text = $"+{gear.GetGoldSellCost()}";
        UpgradeCost_UILabel.Text = $"{gear.GetUpgradeGoldCost()}";
        var forGems = gear.CostsGemsForMerchant();
        BuyCost_UILabel.Text = $"{(forGems ? gear.GetMerchantGemBuyCost() : gear.GetMerchantBuyCost())}";
        BuyCurrencyIcon_UISprite.Sprite = (forGems ? CurrencyType.Gem : CurrencyType.Gold).GetIconName();
        // With both shown, sell stands at -34 and upgrade at 34; either one without the other gets
        // 0.
        Place(Sell_OrvButton, upgrades ? -34 : 0);
        Place(Upgrade_OrvButton, _request.showSell ? 34 : 0);
    }

    /// <summary>One alone stands in the middle.</summary>
    static void Place(OrvButton button, int x) => button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };

    /// <summary>The question needs the place of this window, and the card shows what becomes of the piece.</summary>
    void SellClicked()
    {
        // A piece with a server request under way can't be sold or upgraded until that flag is
        // down again.
        if (!CanClick() || _request?.gear is not { activeServerRequest: false } gear)
            return;
        Close();
        if (CmpInventoryItem.Of(gear) is { } card)
            card.SellGear();
        else
            CmpInventoryItem.ShowSellGearPopup(gear, null, () => CmpInventoryItem.Changed(true));
    }

    void BuyClicked()
    {
        if (!CanClick())
            return;
        // Only kept here: TransOutCR invokes it once the window has finished closing, so it has to
        // be set before Close.
        onBuyCallback = _request?.buyCallback;
        Close();
    }

    void UpgradeClicked()
    {
        if (!CanClick() || _request?.gear is not { activeServerRequest: false } gear || !gear.CanUpgrade())
            return;
        var cost = gear.GetUpgradeGoldCost();
        if (PlayerManager.Gold >= cost)
        {
            // UpgradeGearLevel runs its callback even when nothing was paid, so the checks for
            // gold and CanUpgrade above keep Celebrate for a real gain.
            UpgradeGearLevel(gear, () => Celebrate(gear));
            return;
        }
        // Held in a local so that the callback reopens this very piece, whatever _request holds by
        // then.
        var asked = _request;
        Close();
        UI.ShowNotEnoughGoldPopup("GearDetailsUpgradeGearLevel", cost, () => UpgradeGearLevel(gear, () =>
        {
            CmpInventoryItem.Changed(false);
            UI.PopupRequests.Enqueue(asked);
        }), () => UI.ShowNotEnoughGems(false));
    }

    void Celebrate(GearInstance gear)
    {
        CmpInventoryItem.Changed(false);
        // The old figures must be read before Refresh overwrites the labels; CountUp gets them
        // along with labels that already show the new ones.
        var (attack, dps) = (AttackAmount_UILabel.Text, DPSAmount_UILabel.Text);
        Refresh(false);
        CountUp(AttackAmount_UILabel, attack);
        CountUp(DPSAmount_UILabel, dps);
        TweenRoutines.Pop(GearIcon_UISprite.Transform, 0.2f, 0.2f);
        CmpUIAnim.ShowStarBurst(GearIcon_UISprite.Transform.Position.Vec2());
        UI.ShowFireworks(GearFrame_UISprite, 6);
        UI.ShowTextSlamFade(Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{gear.level}"), GearIcon_UISprite.Transform.Position, UILabelColorType.White, null, TextDepth);
        iconFlash.Highlight(gear.rarity.GetRarityColor(), 0.8f, 0.4f);
        detailRefs.UpgradedJuice();
        Audio.PlaySound(SoundFXType.UiAbilityUpgrade, gear.level * Audio.data.levelUpgradePitchMod);
    }
}
