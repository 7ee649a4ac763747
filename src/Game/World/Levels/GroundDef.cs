namespace Emberway;

/// <summary>A ground that sections are laid with.</summary>
/// <param name="sheet">Its field and edges, below Sprites/world/ground.</param>
public sealed class GroundDef(char letter, string sheet)
{
    /// <summary>Higher grounds lie over lower ones where they meet.</summary>
    public int order;

    /// <summary>Nobody finds his way through it on foot.</summary>
    public bool blocked;

    /// <summary>What the tiles say about themselves: "path", "water", "liquid 2".</summary>
    public List<string> marks = [];

    public char Letter => letter;

    public string Sheet => sheet;

    /// <summary>What shows through its gaps.</summary>
    public GroundDef? Under { get; set; }

    /// <summary>What grows or lies on it by itself, and on which part of its tiles.</summary>
    public List<(SceneryDef What, float Part)> Scatter { get; } = [];

    public Tile Tile => field ??= new Tile(sheet, marks);
}
