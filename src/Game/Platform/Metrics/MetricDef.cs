namespace Emberway;

/// <summary>The record for one kind of event. It is reused each time the event is reported.</summary>
public sealed class MetricDef(MetricType type)
{
    public readonly MetricType type = type;
    public readonly string name = type.ToString();
    public readonly Dictionary<string, object> parameters = [];

    public override string ToString() => name;
}
