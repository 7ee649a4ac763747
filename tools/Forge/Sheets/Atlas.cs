namespace Emberway.Forge;

/// <summary>A sheet of icons and window parts in their own colours, found by name.</summary>
public abstract class Atlas : SpriteWork
{
    protected override int Width => 24;
    protected override int Height => 24;
    protected override int PivotY => Height / 2;
    protected override float Tilt => 0;

    protected override string Path => $"Atlases/{Name}";
}
