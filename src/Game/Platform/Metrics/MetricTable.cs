namespace Emberway;

/// <summary>A table of metrics. The names of the table and its fields are names in the server's database, so they must not change.</summary>
public abstract class MetricTable
{
    /// <summary>The metrics by name, in the order of their declaration.</summary>
    public IReadOnlyList<(string Name, Metric Metric)> Fields { get; private set; } = [];

    public string ClassName => GetType().Name;

    /// <summary>Collects the metrics of the table. Metrics that are missing in an old save start at 0.</summary>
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

    /// <summary>Returns the values that have changed since the last call, and marks them as sent.</summary>
    /// <param name="flush">Also resets the values.</param>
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
