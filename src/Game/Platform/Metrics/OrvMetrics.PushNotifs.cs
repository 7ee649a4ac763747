namespace Emberway;

public static partial class OrvMetrics
{
    /// <summary>Starts from a reminder, by its kind.</summary>
    public sealed class PushNotifs : MetricTable
    {
        public IntMetric totalNotifs1Clicked = new();
        public IntMetric totalNotifs2Clicked = new();
        public IntMetric totalNotifs3Clicked = new();
        public IntMetric totalNotifs4Clicked = new();
        public IntMetric totalNotifs5Clicked = new();
        public IntMetric totalNotifs6Clicked = new();
        public IntMetric totalNotifs7Clicked = new();
        public IntMetric totalNotifs8Clicked = new();
        public IntMetric totalNotifs9Clicked = new();
        public IntMetric totalNotifs10Clicked = new();

        /// <summary>Counts a start from a reminder of that kind; unknown kinds don't count.</summary>
        public void AddTo(LocalNotificationType type)
        {
            if (type is >= 0 and < LocalNotificationType.Count)
                ((IntMetric)Fields[(int)type].Metric).Add(1);
        }
    }
}
