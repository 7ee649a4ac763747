using System.Reflection;

namespace Emberway;

/// <summary>
/// What a server's database needs to keep the tables: one of its own for each session table, with a row a day, and columns among the players
/// for theirs. Only names and kinds are read; the numbers stay as they are.
/// </summary>
public static partial class OrvMetrics
{
    const string LineEnd = "\r\n";

    /// <param name="onlyNewFields">A table that has new columns gets those, and isn't made anew.</param>
    /// <param name="onlyNewTables">Other tables that the server has are left alone.</param>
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
