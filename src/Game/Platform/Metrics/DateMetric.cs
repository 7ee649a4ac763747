namespace Emberway;

public sealed class DateMetric : Metric
{
    public int unixTime;

    public void Set(int newVal)
    {
        if (newVal == unixTime)
            return;
        unixTime = newVal;
        dirty = true;
    }
}
