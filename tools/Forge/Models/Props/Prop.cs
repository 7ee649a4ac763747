namespace Emberway.Forge;

/// <summary>A thing that stands in the world.</summary>
public abstract class Prop : Figure
{
    protected override string Folder => "props";
}
