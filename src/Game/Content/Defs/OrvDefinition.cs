using System.Reflection;
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A record with an id, a working name and a switch. It is disabled unless the content enables it.</summary>
public abstract class OrvDefinition
{
    public int id;
    public string niceName = "";

    /// <summary>The record's own checks found no error after its last change.</summary>
    public bool verified;

    public bool enabled;

    [JsonIgnore]
    public bool dirty;

    /// <summary>Whether the record is notified when the language changes.</summary>
    public virtual bool NotifyLOC => false;

    public virtual void OnLOCChanged() { }

    public virtual List<string> ErrorCheck() => [];

    public virtual bool IsEnabled() => verified && enabled;

    /// <summary>Checks a changed, enabled record; for all others nothing happens.</summary>
    public List<string> Verify()
    {
        if (!dirty || !enabled)
            return [];
        var faults = ErrorCheck();
        verified = faults.Count == 0;
        return faults;
    }

    public override string ToString() => ToStringIdName(id, niceName);

    public static string ToStringIdName(int id, string? name) => $"Id: {id} ({(string.IsNullOrEmpty(name) ? " <unnamed>" : name)})";

    // All records that were loaded with their files, by exact type and id. When an id occurs twice, the first record is kept.

    static readonly Dictionary<Type, IList> definitions = [];
    static readonly Dictionary<Type, Dictionary<int, OrvDefinition>> definitionLookups = [];
    static readonly List<OrvDefinition> notifyLOCList = [];

    public static void AddDef(OrvDefinition record)
    {
        var type = record.GetType();
        if (!definitionLookups.TryGetValue(type, out var byId))
            definitionLookups[type] = byId = [];
        if (!byId.TryAdd(record.id, record))
            return;
        if (!definitions.TryGetValue(type, out var all))
            definitions[type] = all = NewList(type);
        if (record.NotifyLOC)
            notifyLOCList.Add(record);
        all.Add(record);
    }

    public static IList NewList(Type type) => (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(type))!;

    /// <summary>Registers the records in the file's own lists, but not those in lists inside records.</summary>
    public static void ProcessAndAddDefs<T>(object file)
    {
        foreach (var field in typeof(T).GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (!field.FieldType.IsA<IList>() || OD_Extensions.GetSqeuenceElementType(field.FieldType)?.IsA<OrvDefinition>() != true)
                continue;
            foreach (OrvDefinition? record in (IList?)field.GetValue(file) ?? Array.Empty<OrvDefinition>())
            {
                if (record is not null)
                    AddDef(record);
            }
        }
    }

    public static T? LookupDefinition<T>(int id)
        where T : OrvDefinition => definitionLookups.GetValueOrDefault(typeof(T))?.GetValueOrDefault(id) as T;

    public static List<T> GetDefs<T>()
        where T : OrvDefinition => definitions.GetValueOrDefault(typeof(T)) as List<T> ?? [];

    public static int GetEnabledCount<T>()
        where T : OrvDefinition => GetDefs<T>().Count(record => record.enabled);

    /// <summary>Adds an error when no enabled record has the id.</summary>
    public static void CheckIfDefExistsAndEnabled<R>(string prefix, int id, List<OrvDataMessage> messages, string property)
        where R : OrvDefinition
    {
        var record = LookupDefinition<R>(id);
        if (record?.enabled != true)
            messages.Add(
                new OrvDataErrorMessage($"{prefix} has an invalid {property} of {id}, {typeof(R).Name}{(record is null ? " wasnt found" : " is disabled")}")
            );
    }

    /// <summary>Loads the file that is named after its type and registers its records; null when the file is missing.</summary>
    public static T? LoadJSONFile<T>(IReadOnlyDictionary<string, string> texts)
        where T : OrvJSONDefinitionFile<T>
    {
        if (!texts.TryGetValue(typeof(T).Name, out var text))
        {
            Log.Error($"[OrvDefinition] - Error loading JSON def file {typeof(T).Name}");
            return null;
        }
        var file = Json.ReadContent<T>(text, DefManager.PathOf(typeof(T).Name));
        file.OnEnabled();
        return file;
    }

    /// <summary>Writes a record or a whole file as "name.json" into the folder, in place of an older one.</summary>
    /// <param name="name">Without it the file is named after the record's type.</param>
    public static void SaveJSONData(object data, string folder, string? name = null)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, $"{name ?? data.GetType().Name}.json"), Json.Write(data, true));
    }

    [StaticReset]
    public static void FlushAllDefs()
    {
        definitions.Clear();
        definitionLookups.Clear();
        notifyLOCList.Clear();
    }

    public static void StaticCleanup() => FlushAllDefs();
}
