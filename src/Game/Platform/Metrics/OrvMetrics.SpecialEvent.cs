/*
 * Counts play, currency and daily challenges of the special event. Init of the base class finds
 * the counters by reflection, so a new public metric field is dumped without further code, under
 * its field name. SendInDump resets the counters it sends.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>The special event since the last dump.</summary>
    public sealed class SpecialEvent : MetricTable
    {
        public IntMetric uniquePlaycount = new();
        public IntMetric currencySpent = new();
        public IntMetric currencyEarnedChallenges = new();
        public IntMetric currencyEarnedEventEnemy = new();
        public IntMetric reachedEarningCap = new();
        public IntMetric dailyRelicsCompleted = new();
        public IntMetric dailyBonusWheelCompleted = new();
        public IntMetric dailyBoostCompleted = new();
        public IntMetric dailyAreasCompleted = new();
        public IntMetric completedAllDailyChallenges = new();
        public IntMetric watchedAdForCurrency = new();
        public IntMetric currencyEarnedFromEnemies = new();
    }
}
