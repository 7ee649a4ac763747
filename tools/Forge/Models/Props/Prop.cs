namespace Emberway.Forge;

/// <summary>The base class for objects that stand in the world.</summary>
public abstract class Prop : Figure
{
    protected override string Folder => "props";
}
