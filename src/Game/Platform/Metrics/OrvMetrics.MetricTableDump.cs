namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>What has changed in a table since it was sent last.</summary>
    public sealed class MetricTableDump
    {
        public string className = "";
        public FinalMetric[] values = [];
    }
}
