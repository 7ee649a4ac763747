namespace Emberway;

/// <summary>The sprites of one path in order, for clips that refer to them by index.</summary>
public sealed class SpriteSheet(string name, Sprite[] sprites)
{
    public string Name { get; } = name;

    public Sprite? GetFrameIndex(int index) => index >= 0 && index < sprites.Length ? sprites[index] : null;
}
