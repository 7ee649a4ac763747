namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>A metric as it is sent.</summary>
    public sealed class FinalMetric
    {
        public string type = "";
        public string fieldName = "";
        public string fieldValue = "";
    }
}
