namespace Emberway;

/// <summary>The root of a definition file.</summary>
public abstract class BaseDataFile
{
    public int version;

    public void IncreaseVersion() => version++;

    /// <summary>Sorts the records for people who read the file.</summary>
    public virtual void ProcessDataForDefEditor() { }
}
