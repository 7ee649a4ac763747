/*
 * Counts raid activity for the session dump; what is sent is reset, so each dump holds only what
 * was added since.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Raids since the last dump.</summary>
    public sealed class Raids : MetricTable
    {
        public IntMetric totalDistance = new();
        public IntMetric totalPlayCount = new();
        public IntMetric uniquePlayCount = new();
        public IntMetric floorCount = new();
        public IntMetric bossesKilled = new();
        public IntMetric monstersKilled = new();
    }
}
