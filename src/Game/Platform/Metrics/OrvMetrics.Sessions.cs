/*
 * Counts starts, areas and run time; Init adds the launch itself, and SendInDump resets what it
 * sends.
 */
namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Starts and runs since the last dump.</summary>
    public sealed class Sessions : MetricTable
    {
        public IntMetric totalSessions = new();
        public IntMetric totalAreasRunTime_s = new();
        public IntMetric totalAreasEntered = new();
        public IntMetric totalAreasCompleted = new();
    }
}
