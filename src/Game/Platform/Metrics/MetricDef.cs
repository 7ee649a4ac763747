namespace Emberway;

/// <summary>One kind of notable moment. There is one record for each, filled anew every time.</summary>
public sealed class MetricDef(MetricType type)
{
    public readonly MetricType type = type;
    public readonly string name = type.ToString();
    public readonly Dictionary<string, object> parameters = [];

    public override string ToString() => name;
}
