namespace Emberway.Engine;

/// <summary>All sprites stored at one path, by index and by name.</summary>
public sealed class SpriteSet : IDisposable
{
    readonly Dictionary<string, Sprite> byName = [];

    public SpriteSet(string path, Texture texture, Sprite[] sprites)
    {
        Path = path;
        Texture = texture;
        Sprites = sprites;
        foreach (var sprite in sprites)
            byName.TryAdd(sprite.Name, sprite);
    }

    public string Path { get; }

    public Texture Texture { get; }

    public Sprite[] Sprites { get; }

    public Sprite? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>Frees the picture; it is read again should anybody still show it.</summary>
    public void Dispose() => Texture.Dispose();
}
