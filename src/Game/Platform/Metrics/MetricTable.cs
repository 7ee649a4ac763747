namespace Emberway;

/// <summary>A table of metrics. Its name and its fields' names are columns on the server, so they don't change.</summary>
public abstract class MetricTable
{
    /// <summary>The metrics by name, in the order of their declaration.</summary>
    public IReadOnlyList<(string Name, Metric Metric)> Fields { get; private set; } = [];

    public string ClassName => GetType().Name;

    /// <summary>Collects the metrics; ones that an old save doesn't know begin at nothing.</summary>
    public void Init()
    {
        var fields = new List<(string, Metric)>();
        foreach (var field in GetType().GetFields())
        {
            if (!field.FieldType.IsSubclassOf(typeof(Metric)))
                continue;
            if (field.GetValue(this) is not Metric metric)
                field.SetValue(this, metric = (Metric)Activator.CreateInstance(field.FieldType)!);
            fields.Add((field.Name, metric));
        }
        Fields = fields;
    }

    public bool AnyDirty() => Fields.Any(field => field.Metric.dirty);

    /// <summary>What has changed since the last time; that counts as sent now.</summary>
    /// <param name="flush">The numbers begin anew.</param>
    public OrvMetrics.MetricTableDump DirtyDump(bool flush)
    {
        var changed = Fields.Where(field => field.Metric.dirty).ToArray();
        var dump = new OrvMetrics.MetricTableDump
        {
            className = ClassName,
            values =
            [
                .. changed.Select(field => new OrvMetrics.FinalMetric
                {
                    type = field.Metric.GetType().Name,
                    fieldName = field.Name,
                    fieldValue = field.Metric.Text,
                }),
            ],
        };
        foreach (var (_, metric) in changed)
        {
            metric.dirty = false;
            if (flush)
                metric.Clear();
        }
        return dump;
    }
}
