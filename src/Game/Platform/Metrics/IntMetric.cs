/*
 * Holds a whole number that marks itself dirty, so that its table includes it in the next dump.
 */
using System.Globalization;

namespace Emberway;

public sealed class IntMetric : Metric
{
    public int value;

    public void Add(int amount)
    {
        // Even an amount of 0 marks it dirty.
        value += amount;
        dirty = true;
    }

    public void Set(int newVal)
    {
        if (newVal == value)
            return;
        value = newVal;
        dirty = true;
    }

    public override string Text => value.ToString(CultureInfo.InvariantCulture);

    public override void Clear() => value = 0;
}
