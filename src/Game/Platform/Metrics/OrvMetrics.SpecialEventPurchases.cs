/*
 * Counts event shop purchases in one metric per shop position, addressed by index instead of by
 * name.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Purchases in the event shop, by the reward's place in it.</summary>
    public sealed class SpecialEventPurchases : MetricTable
    {
        public IntMetric i_0 = new();
        public IntMetric i_1 = new();
        public IntMetric i_2 = new();
        public IntMetric i_3 = new();
        public IntMetric i_4 = new();
        public IntMetric i_5 = new();
        public IntMetric i_6 = new();
        public IntMetric i_7 = new();
        public IntMetric i_8 = new();
        public IntMetric i_9 = new();
        public IntMetric i_10 = new();
        public IntMetric i_11 = new();
        public IntMetric i_12 = new();

        public void AddToIndex(int count, int index)
        {
            // The index picks from Fields, so i_0 to i_12 must stay first and in order, and 13
            // must match their number. Other indexes are ignored.
            if (index is >= 0 and < 13)
                ((IntMetric)Fields[index].Metric).Add(count);
        }
    }
}
