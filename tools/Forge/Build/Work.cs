namespace Emberway.Forge;

/// <summary>One thing that the forge makes: a class in a file of the same name under Models, which writes a few files to assets.</summary>
public abstract class Work
{
    public virtual string Name => GetType().Name;

    /// <summary>Files besides the source that the result depends on, relative to the project's root.</summary>
    public virtual IEnumerable<string> Inputs => [];

    /// <summary>Classes that the result depends on although the source code doesn't name them.</summary>
    public virtual IEnumerable<Type> Uses => [];

    public abstract void Make(Outputs outputs);

    /// <summary>The rows of a contact sheet: one row of pictures for each clip.</summary>
    public virtual IEnumerable<Strip> Show(Outputs outputs) => outputs.Strips;
}
