namespace Emberway;

/// <summary>A ground that sections are laid with.</summary>
/// <param name="sheet">Its field and edges, below Sprites/world/ground.</param>
public sealed class GroundDef(char letter, string sheet)
{
    const int AllCorners = 15;

    readonly Sprite[]?[] sprites = new Sprite[AllCorners + 1][];

    /// <summary>Higher grounds lie over lower ones where they meet.</summary>
    public int order;

    /// <summary>Nothing can walk through it.</summary>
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

    /// <summary>How it looks where it covers these of four corners, a bit each. Moving grounds have several sprites.</summary>
    public Sprite[] SpritesFor(int corners) => sprites[corners] ??= Find(corners == AllCorners ? "whole" : $"edge_{corners}");

    Sprite[] Find(string name)
    {
        var set = Resources.Load<SpriteSet>($"Sprites/world/ground/{sheet}")
            ?? throw new ContentException("levels/legend.txt", 0, $"there is no ground \"{sheet}\"");
        return set.Find(name) is { } still ? [still] : [.. set.Sprites.Where(sprite => sprite.Name.StartsWith(name + "_", StringComparison.Ordinal))];
    }
}
