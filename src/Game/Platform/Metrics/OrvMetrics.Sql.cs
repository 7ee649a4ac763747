using System.Reflection;

namespace Emberway;

/// <summary>
/// Creates the SQL for the server's database: a table for each session table, with one row a day, and columns in the players' table for the player's
/// metrics. It only reads names and types, and doesn't change any value.
/// </summary>
public static partial class OrvMetrics
{
    const string LineEnd = "\r\n";

    /// <param name="onlyNewFields">For an existing table, only add its new columns.</param>
    /// <param name="onlyNewTables">Skip tables that the server already has.</param>
    public static string SQLTableGeneration(bool onlyNewFields, bool onlyNewTables) =>
        Additions("players", NewFields(player)) + string.Concat(SessionTables.Select(table => TableText(table, onlyNewFields, onlyNewTables)));

    static (string Name, Metric Metric)[] NewFields(MetricTable table) =>
        [.. table.Fields.Where(field => table.GetType().GetField(field.Name)!.IsDefined(typeof(NewColumnAttribute)))];

    static string TableText(MetricTable table, bool onlyNewFields, bool onlyNewTables)
    {
        var name = "metric_" + table.ClassName.ToLowerInvariant();
        if (!table.GetType().IsDefined(typeof(NewTableAttribute)))
        {
            if (onlyNewFields && NewFields(table) is { Length: > 0 } added)
                return Additions(name, added);
            if (onlyNewTables)
                return "";
        }
        var columns = string.Join(Environment.NewLine, table.Fields.Select(field => $"  {Column(field, "DATE")},"));
        return $"{LineEnd}DROP TABLE IF EXISTS `{name}`;{LineEnd}CREATE TABLE `{name}`(  {LineEnd}  `date` DATE NOT NULL, {LineEnd}"
            + $"{columns}{LineEnd}  PRIMARY KEY (`date`) {LineEnd});{LineEnd}{Environment.NewLine}";
    }

    static string Additions(string table, (string, Metric)[] fields) =>
        fields.Length == 0
            ? ""
            : $"{LineEnd}ALTER TABLE `{table}`{LineEnd}"
                + string.Join("," + Environment.NewLine, fields.Select(field => $"  ADD COLUMN IF NOT EXISTS {Column(field, "DATETIME")}"))
                + $";{LineEnd}{Environment.NewLine}";

    static string Column((string Name, Metric Metric) field, string date) =>
        $"`{field.Name}` "
        + field.Metric switch
        {
            IntMetric => "INT(11) DEFAULT 0 NOT NULL",
            StringMetric => "VARCHAR(255)",
            BoolMetric => "BOOL DEFAULT FALSE NOT NULL",
            _ => date,
        };
}
