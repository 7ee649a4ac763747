namespace Emberway.Forge;

/// <summary>One thing the forge makes: a file under Models, named like its class, and a few files in assets.</summary>
public abstract class Work
{
    public virtual string Name => GetType().Name;

    /// <summary>Files besides the source that the result depends on, relative to the project's root.</summary>
    public virtual IEnumerable<string> Inputs => [];

    /// <summary>Classes the result depends on without naming them in the source.</summary>
    public virtual IEnumerable<Type> Uses => [];

    public abstract void Make(Outputs outputs);

    /// <summary>What a contact sheet shows: one row of pictures a clip.</summary>
    public virtual IEnumerable<Strip> Show(Outputs outputs) => outputs.Strips;
}
