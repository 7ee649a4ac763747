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

    /// <summary>"Gear/icon" finds the sprite "icon" of the set "Gear" in the same folder.</summary>
    public Sprite? Find(string name)
    {
        if (byName.TryGetValue(name, out var own))
            return own;
        var slash = name.LastIndexOf('/');
        return slash < 0 ? null : Resources.Load<SpriteSet>(Path[..(Path.LastIndexOf('/') + 1)] + name[..slash])?.Find(name[(slash + 1)..]);
    }

    /// <summary>Frees the image; it is read again if it is still needed.</summary>
    public void Dispose() => Texture.Dispose();
}
