namespace Emberway;

/// <summary>The world map on the player's status screen.</summary>
public sealed class WorldMapDef : OrvData
{
    public List<UIMapNode> Nodes = [];
    public List<UIMapCloudLayer> Clouds = [];
    public int ChunkSize = 256;
    public int ChunkCount = 4;
    public float GizmosRadius = 0.01f;
}
