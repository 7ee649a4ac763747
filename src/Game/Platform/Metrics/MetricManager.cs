namespace Emberway;

/// <summary>Reports notable moments. They go into the log and nowhere else.</summary>
public static partial class MetricManager
{
    const int LevelsPerGroup = 10;

    public static MetricDef[] metricData = [];

    public static void Init() => metricData = [.. Enumerable.Range(0, (int)MetricType.Count).Select(type => new MetricDef((MetricType)type))];

    static MetricDef GetDefCleared(MetricType type)
    {
        if (metricData.Length == 0)
            Init();
        var def = metricData[(int)type];
        def.parameters.Clear();
        return def;
    }

    public static void Submit(MetricType type) => Submit(GetDefCleared(type));

    public static void Submit(MetricType type, string paramName, object value) => Submit(type, (paramName, value));

    static void Submit(MetricType type, params (string Name, object Value)[] parameters)
    {
        var def = GetDefCleared(type);
        foreach (var (name, value) in parameters)
            def.parameters[name] = value;
        Submit(def);
    }

    public static void Submit(MetricDef def) => Submit(def.name, def.parameters);

    public static void Submit(string metricName, Dictionary<string, object>? parameters) =>
        Log.Info($"[Analytics] {metricName}{string.Concat((parameters ?? []).Select(parameter => FormattableString.Invariant($" {parameter.Key}={parameter.Value}")))}");

    public static void SubmitModeStart(string modeName) => Submit(MetricType.ModeStarted, "ModeName", modeName);

    public static void SubmitClassLevel(CharacterClass classType, int classLevelOneBased)
    {
        MetricType? type = classType switch
        {
            CharacterClass.Adventurer => MetricType.ProgressLevelAdventurer,
            CharacterClass.Warrior => MetricType.ProgressLevelWarrior,
            CharacterClass.Mage => MetricType.ProgressLevelMage,
            CharacterClass.Rogue => MetricType.ProgressLevelRogue,
            _ => null,
        };
        if (type is { } known)
            Submit(known, "LevelGroup", Math.Max(classLevelOneBased - 1, 0) / LevelsPerGroup);
    }

    /// <summary>The part before the first underline says which stretch of the tutorial it is.</summary>
    public static void SubmitFtue(FtueStep step)
    {
        var (stretch, rest) = step.ToString().Split('_', 2) is [var first, var second] ? (first, second) : ("", "");
        Submit($"{MetricType.FTUE}_{stretch}", new() { ["Step"] = rest });
    }

    public static void SubmitDeath(MapNodeDef deathNode) => Submit($"{MetricType.BattleDeathNode}_{deathNode.areaId}", new() { ["NodeId"] = deathNode.id });

    public static void Reset() => metricData = [];
}
