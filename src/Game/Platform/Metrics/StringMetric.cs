/*
 * Holds a text metric; Set marks it dirty only when the new string differs.
 */
namespace Emberway;

public sealed class StringMetric : Metric
{
    public string value = "";

    public void Set(string newVal)
    {
        if (newVal == value)
            return;
        value = newVal;
        dirty = true;
    }

    public override string Text => value;

    public override void Clear() => value = "";
}
