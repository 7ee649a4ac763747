namespace Emberway;

/// <summary>The world map's objects: its chunks from bottom to top, the places that can be tapped, and the clouds above them.</summary>
public sealed class UIWorldMap
{
    public readonly List<UIMapChunk> Chunks = [];
    public readonly List<UIMapPlace> Nodes = [];
    public readonly List<UIMapCloud> Clouds = [];
}

public sealed record UIMapChunk(SceneObject Object, UISprite Background);

/// <summary>A place's icon on the map. The definition itself isn't changed.</summary>
public sealed record UIMapPlace(UIMapNode Def, SceneObject Object, UISprite ImageIcon);

public sealed class UIMapCloud
{
    public required int ChunkIndex;
    public required SceneObject Object;
    public required UISprite Image;

    /// <summary>The cloud is fading out at one edge and in at the other; this isn't started again meanwhile.</summary>
    public bool wraps;
}
