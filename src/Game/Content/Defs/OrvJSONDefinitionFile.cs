/*
 * Base for definition files that register their own records. T must be the deriving file type,
 * because its public fields are searched for record lists and its name appears in messages.
 * OrvDefinition.LoadJSONFile calls OnEnabled after reading.
 */
namespace Emberway;

/// <summary>A definition file whose records are registered as it is loaded.</summary>
public abstract class OrvJSONDefinitionFile<T> : BaseDataFile
{
    public virtual OrvDataValidationResults Validate() => new([]);

    public virtual void OnEnabled() => RebuildDefs();

    /// <summary>
    /// AddDef keeps the first record of each id, so calling this again doesn't replace records
    /// already registered.
    /// </summary>
    public void RebuildDefs() => OrvDefinition.ProcessAndAddDefs<T>(this);

    public string ToJson() => Json.Write((object)this, true);

    public void CheckForDuplicateDefIds<D>(D[] records, List<OrvDataMessage> messages)
        where D : OrvDefinition => FindRepeated(typeof(D).Name, records, record => record.id, messages);

    public static void CheckForDuplicateDefIds<V, K>(IReadOnlyList<V> items, Func<V, K> key, List<OrvDataMessage> messages) =>
        FindRepeated(typeof(T).Name, items, key, messages);

    static void FindRepeated<V, K>(string owner, IReadOnlyList<V> items, Func<V, K> key, List<OrvDataMessage> messages)
    {
        var seen = new HashSet<K>();
        for (var i = 0; i < items.Count; i++)
        {
            // The first occurrence isn't reported: ids 4, 7, 4 give one error, at index 2.
            if (!seen.Add(key(items[i])))
                messages.Add(new OrvDataErrorMessage($"{owner} - Duplicate Def id of {key(items[i])} at index {i}"));
        }
    }
}
