namespace Emberway;

/// <summary>The root of a definition file.</summary>
public abstract class BaseDataFile
{
    public int version;

    public void IncreaseVersion() => version++;

    /// <summary>Puts the records in the order in which people look them up.</summary>
    public virtual void ProcessDataForDefEditor() { }
}
