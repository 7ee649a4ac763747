/*
 * Holds a Unix time as a metric; setting the same time again leaves dirty alone, so nothing is
 * resent.
 */
using System.Globalization;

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

    public override string Text => unixTime.ToString(CultureInfo.InvariantCulture);

    public override void Clear() => unixTime = 0;
}
