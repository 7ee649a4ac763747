/*
 * Counts how the rating prompt was answered; SendInDump sends the changed counters and resets
 * them.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Answers to the rating prompt.</summary>
    public sealed class RateUs : MetricTable
    {
        public IntMetric shown = new();
        public IntMetric dismissed = new();
        public IntMetric thumbsUp = new();
        public IntMetric thumbsDown = new();
    }
}
