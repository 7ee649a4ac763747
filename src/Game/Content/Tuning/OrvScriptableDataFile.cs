namespace Emberway;

/// <summary>A tuning file whose records are registered as it is loaded.</summary>
public abstract class OrvScriptableDataFile<T> : OrvData
{
    /// <summary>Null when the file has no checks.</summary>
    public abstract OrvDataValidationResults? Validate();

    public virtual void OnEnabled() { }

    public void RebuildDefs() => OrvDefinition.ProcessAndAddDefs<T>(this);

    protected override void OnEnable()
    {
        RebuildDefs();
        OnEnabled();
    }
}
