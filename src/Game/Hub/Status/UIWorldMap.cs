namespace Emberway;

/// <summary>The built map: its squares from the bottom up, the places that can be touched, and the clouds above them.</summary>
public sealed class UIWorldMap
{
    public readonly List<UIMapChunk> Chunks = [];
    public readonly List<UIMapPlace> Nodes = [];
    public readonly List<UIMapCloud> Clouds = [];
}

public sealed record UIMapChunk(SceneObject Object, UISprite Background);

/// <summary>A place's sign on the map. What the content says about the place stays untouched.</summary>
public sealed record UIMapPlace(UIMapNode Def, SceneObject Object, UISprite ImageIcon);

public sealed class UIMapCloud
{
    public required int ChunkIndex;
    public required SceneObject Object;
    public required UISprite Image;

    /// <summary>It fades out on one side and in on the other; it does so once at a time.</summary>
    public bool wraps;
}
