namespace Emberway;

/// <summary>The picture of the whole world that the player's status shows.</summary>
public sealed class WorldMapDef : OrvData
{
    public List<UIMapNode> Nodes = [];
    public List<UIMapCloudLayer> Clouds = [];
    public int ChunkSize = 256;
    public int ChunkCount = 4;
    public float GizmosRadius = 0.01f;
}
