namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class SendPlayerMetricsRequest : AuthenticatedServerRequest_V3
    {
        public OrvMetrics.MetricTableDump tableDump = new();

        /// <summary>The platform.</summary>
        public string pf = "";

        /// <summary>The installation.</summary>
        public string fp = "";
    }
}
