/*
 * Sells one boost for the coming run. BuyBonusClicked spends a free boost if one can be used and
 * gems otherwise, marks the boost as pending and saves, and RefreshBoostSection then shows the
 * result. While a boost is pending, further clicks do nothing.
 */
namespace Emberway;

/// <summary>A boost for the next run: for gems, or one of the day's free ones.</summary>
public sealed partial class SubScreenLevelSelect_V3
{
    bool canUseFreeBoost;

    Transform BoostIcon_T = null!;
    Transform BoostActiveGlow_T = null!;
    Transform BoostActiveButton_T = null!;
    OrvButton BoostBuyButton_OrvButton = null!;
    OrvButton BoostSaleButton_OrvButton = null!;
    UILabel BoostBuyLabel_UILabel = null!;
    UILabel BoostSaleLabel_UILabel = null!;

    static int BoostPrice => DefManager.globalPlayerDataFile.boostGemCost;

    void RefreshBoostSection()
    {
        var pending = PlayerManager.HasPendingRunBoost;
        BoostBuyLabel_UILabel.Text = BoostSaleLabel_UILabel.Text = $"{BoostPrice}";
        BoostActiveGlow_T.SetActive(pending);
        BoostActiveButton_T.SetActive(pending);
        // One of three shows: the active button when a boost is pending, else the sale button if a
        // free boost can be used, else the buy button.
        BoostBuyButton_OrvButton.Object.SetActive(!pending && !canUseFreeBoost);
        BoostSaleButton_OrvButton.Object.SetActive(!pending && canUseFreeBoost);
    }

    void BuyBonusClicked()
    {
        if (!CanClick() || PlayerManager.HasPendingRunBoost)
            return;
        // A free boost goes before gems, and having exactly the price is enough. With too few gems
        // the method returns before anything is spent or marked.
        if (canUseFreeBoost)
        {
            PlayerManager.ModifyDailyFreeBoosts(-1, false);
            OrvMetrics.tapsAndSinks.freeSuperchargeRun.Add(1);
        }
        else if (PlayerManager.Gems >= BoostPrice)
        {
            PlayerManager.ModifyGems(-BoostPrice);
            OrvMetrics.tapsAndSinks.gemSinkSuperchargeRun.Add(BoostPrice);
        }
        else
        {
            UI.ShowNotEnoughGems(true, OnStoreRedirect);
            return;
        }
        if (LiveOps.RaidActive)
            SpecialEventCompletion.Instance?.AddDailyActivityProgress(ActivityType.UsePremiumBoost, 1);
        PlayerManager.PurchasedPendingRunBoost();
        // Comes after both the payment and the boost, so that this save covers the two together.
        PlayerManager.SavePlayerData(false);
        CmpUIAnim.ShowStarBurst(BoostIcon_T.Position.Vec2());
        Audio.PlaySound(SoundFXType.UiSpendGems);
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        RefreshBoostSection();
    }
}
