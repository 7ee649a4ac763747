using System.Collections;
using System.Reflection;
using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>The game's real content, all of it, loaded once.</summary>
public sealed class WholeContent : IDisposable
{
    static readonly Assembly Game = typeof(GameDef).Assembly;

    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    public WholeContent()
    {
        Log.Written += Remember;
        GameContent.Open();
        DefManager.LoadAllDefs(true);
        foreach (
            var table in new[] { typeof(DefManager), typeof(AI_DefManager) }.SelectMany(registry =>
                registry.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            )
        )
            Collect(table.GetValue(null), table.Name.TrimStart('_'));
        Collect(Emberway.Game.Def, "GameDef");
        foreach (var table in typeof(GameDef).GetProperties().Where(property => property.PropertyType.IsSubclassOf(typeof(OrvData))))
            Collect(Read(() => table.GetValue(Emberway.Game.Def)), table.Name);
        foreach (var monster in Emberway.Game.Def.MonsterDefs.monsterDefs)
            Collect(Resources.Load<MonsterAnimations>($"MonsterAnims/MonsterAnim_{monster.id}"), $"MonsterAnim_{monster.id}");
        foreach (var clip in InterfaceClips())
            Collect(Read(() => Resources.Load<UIOrvAnimClip>(clip)), clip);
        Tables = Enum.GetValues<LocalizedLanguage>()
            .Where(language => language != LocalizedLanguage.Count)
            .ToDictionary(language => language, LocalizationManager.LoadLanguageFile);
        Texts = [.. Tables[LocalizedLanguage.English].Keys];
    }

    /// <summary>Warnings and errors from loading the content.</summary>
    public List<string> Complaints { get; } = [];

    /// <summary>Every record of the content, with its path.</summary>
    public List<(string Place, object Record)> Records { get; } = [];

    /// <summary>The tokens that have a text.</summary>
    public HashSet<string> Texts { get; }

    public Dictionary<LocalizedLanguage, Dictionary<string, string>> Tables { get; }

    public IEnumerable<KeyValuePair<LocalizedLanguage, Dictionary<string, string>>> Translations =>
        Tables.Where(table => table.Key != LocalizedLanguage.English);

    public IEnumerable<(string Place, T Record)> All<T>() => Records.Where(entry => entry.Record is T).Select(entry => (entry.Place, (T)entry.Record));

    /// <summary>All values of fields of that type, including those in lists.</summary>
    public IEnumerable<(string Place, string Field, T Value)> Values<T>()
    {
        foreach (var (place, record) in Records)
        {
            foreach (var field in Fields(record.GetType()))
            {
                foreach (var value in ValuesOf<T>(field, record))
                    yield return (place, field.Name, value);
            }
        }
    }

    public void Dispose()
    {
        Log.Written -= Remember;
        Launcher.Stop();
    }

    static IEnumerable<T> ValuesOf<T>(FieldInfo field, object record)
    {
        if (field.FieldType == typeof(T))
            return field.GetValue(record) is T single ? [single] : [];
        return field.FieldType == typeof(T[]) || field.FieldType == typeof(List<T>) ? (IEnumerable<T>?)field.GetValue(record) ?? [] : [];
    }

    /// <summary>The paths of all clips that have files of their own. The game loads them when it plays them.</summary>
    static IEnumerable<string> InterfaceClips() =>
        from root in Resources.Roots
        from folder in new[] { "UI", "Animations" }
        let tuning = Path.Combine(root, "tuning")
        where Directory.Exists(Path.Combine(tuning, folder))
        from file in Directory.EnumerateFiles(Path.Combine(tuning, folder), "*.json", SearchOption.AllDirectories)
        select Path.ChangeExtension(Path.GetRelativePath(tuning, file), null).Replace('\\', '/');

    /// <summary>A broken file must not hide the errors in the others.</summary>
    object? Read(Func<object?> load)
    {
        try
        {
            return load();
        }
        catch (Exception error) when ((error.InnerException ?? error) is ContentException broken)
        {
            Complaints.Add(broken.Message);
            return null;
        }
    }

    static IEnumerable<FieldInfo> Fields(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public);

    void Remember(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add(message);
    }

    void Collect(object? thing, string place)
    {
        if (thing is IEnumerable list and not string)
        {
            foreach (var entry in thing is IDictionary table ? table.Values : list)
                Collect(entry, place);
            return;
        }
        if (thing is null || thing.GetType().IsValueType || thing.GetType().Assembly != Game || thing is Delegate || !seen.Add(thing))
            return;
        var name = IdOf(thing) is { } id ? $"{place}[{id}]" : place;
        Records.Add((name, thing));
        foreach (var field in Fields(thing.GetType()))
            Collect(field.GetValue(thing), $"{name}.{field.Name}");
    }

    static object? IdOf(object record) =>
        Fields(record.GetType())
            .FirstOrDefault(field => field.Name is "id" or "type" or "typeId" && (field.FieldType == typeof(int) || field.FieldType.IsEnum))
            ?.GetValue(record);
}
