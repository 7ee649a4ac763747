namespace Emberway;

/// <summary>A ground that sections are laid with.</summary>
public sealed class GroundDef
{
    public string letter = "";

    /// <summary>Its field and edges, below Sprites/world/ground.</summary>
    public string sheet = "";

    /// <summary>Higher grounds lie over lower ones where they meet.</summary>
    public int order;

    /// <summary>Nobody finds his way through it on foot.</summary>
    public bool blocked;

    /// <summary>What the tiles say about themselves: "path", "water", "liquid 2".</summary>
    public List<string> marks = [];

    /// <summary>What grows or lies on it by itself.</summary>
    public List<ScatterDef> scatter = [];

    public Tile Tile => field ??= new Tile(sheet, marks);
}
