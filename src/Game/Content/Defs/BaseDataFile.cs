namespace Emberway;

/// <summary>The root of a definition file.</summary>
public abstract class BaseDataFile
{
    public int version;

    public void IncreaseVersion() => version++;

    /// <summary>Sorts the records for people who read the file.</summary>
    public virtual void ProcessDataForDefEditor() { }

    protected static void Sort<T>(T[] records, Func<T, int> key) => Array.Sort(records, (a, b) => key(a).CompareTo(key(b)));
}
