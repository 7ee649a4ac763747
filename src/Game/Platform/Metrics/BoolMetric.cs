namespace Emberway;

public sealed class BoolMetric : Metric
{
    public bool value;

    public void Set(bool newVal, bool force = false)
    {
        if (newVal == value && !force)
            return;
        value = newVal;
        dirty = true;
    }

    public override string Text => value ? "TRUE" : "FALSE";

    public override void Clear() => value = false;
}
