namespace Emberway.Forge;

/// <summary>How many pixels at each side keep their size when the sprite is stretched.</summary>
public readonly record struct Border(int Left, int Bottom, int Right, int Top)
{
    public Border(int all)
        : this(all, all, all, all) { }
}
