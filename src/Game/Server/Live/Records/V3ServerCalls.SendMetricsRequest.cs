namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class SendMetricsRequest : AuthenticatedServerRequest_V3
    {
        public List<OrvMetrics.MetricTableDump> tableDumps = [];
        public string pf = "";
        public string fp = "";
    }
}
