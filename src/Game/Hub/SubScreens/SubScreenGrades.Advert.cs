/*
 * Offers the bonus gold for an advert when the area was not newly completed. PrepareAdOffer,
 * called from SetContent, sets offersAd; the reveal shows the button by it, ClickWatchAd clears
 * it, and GiveAdGold pays once the advert has been watched.
 */
namespace Emberway;

/// <summary>Who has had the area's gold before may have it again for an advert.</summary>
public sealed partial class SubScreenGrades
{
    OrvButton BonusGoldAd_OrvButton = null!;
    UISprite BonusGoldAd_UISprite = null!;
    UILabel BonusGoldAd_LBL_UILabel = null!;

    bool offersAd;

    void PrepareAdOffer()
    {
        offersAd = !justCompletedStar && currentRequest.bonusGold > 0;
        BonusGoldAd_LBL_UILabel.Text = Game.TEXT("ui_subscreen_grade_ad_bonus_gold").Replace("{AMOUNT}", currentRequest.bonusGold.ToCommaString());
    }

    void ClickWatchAd()
    {
        if (!offersAd || !canClick)
            return;
        if (!OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            UI.ShowText(Game.TEXT("ui_ads_error_body"), BonusGoldAd_UISprite.Transform.Position, UILabelColorType.Red);
            return;
        }
        // Withdrawn before the advert starts, so that a second click finds no offer. An advert
        // that is not ready returns earlier and keeps it.
        offersAd = false;
        BonusGoldAd_UISprite.Object.SetActive(false);
        BonusGoldAd_LBL_UILabel.Object.SetActive(false);
        OrvADS.ShowRewardedAd(GiveAdGold, OrvADS.DEFAULT_PLACEMENT);
    }

    void GiveAdGold(bool watched)
    {
        // An advert that was not watched pays nothing, and the offer stays withdrawn.
        if (!watched)
            return;
        Game.WatchedRewardedAdDuringRun();
        PlayerManager.TrackRewardedAdWatch();
        Game.RewardPlayer(Star_UISprite, RewardType.Gold, currentRequest.bonusGold, 0, true, goldTap: OrvMetrics.tapsAndSinks.goldTapRunBonus);
    }
}
