/*
 * Counts adverts and offers for the session dump, which resets each counter it sends.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Adverts watched since the last dump.</summary>
    public sealed class Ads : MetricTable
    {
        /// <summary>
        /// Nothing adds the wheel, panel and revive counters up into this, so it has to be counted
        /// separately.
        /// </summary>
        public IntMetric totalRewardedAds = new();
        public IntMetric rewardedAdWheel = new();
        public IntMetric rewardedAdPanel = new();
        public IntMetric rewardedAdRevive = new();
        public IntMetric totalInterstitialAds = new();
        public IntMetric totalOffersCompleted = new();
        public IntMetric totalOfferClicked = new();
        public IntMetric totalOfferGemsRewarded = new();
    }
}
