namespace Emberway;

/// <summary>A type of ground in the sections.</summary>
/// <param name="sheet">The sprite sheet with its field and edges, below Sprites/world/ground.</param>
public sealed class GroundDef(char letter, string sheet)
{
    const int AllCorners = 15;

    readonly Sprite[]?[] sprites = new Sprite[AllCorners + 1][];

    /// <summary>Grounds with a higher order are drawn over lower ones where they meet.</summary>
    public int order;

    /// <summary>Characters can't walk through it.</summary>
    public bool blocked;

    /// <summary>Properties of its tiles: "path", "water", "liquid 2".</summary>
    public List<string> marks = [];

    public char Letter => letter;

    public string Sheet => sheet;

    /// <summary>The ground that shows through its gaps.</summary>
    public GroundDef? Under { get; set; }

    /// <summary>Scenery that is scattered on it automatically, with the fraction of its tiles that get it.</summary>
    public List<(SceneryDef What, float Part)> Scatter { get; } = [];

    public Tile Tile => field ??= new Tile(sheet, marks);

    /// <summary>The sprites for a tile where this ground covers the given corners, one bit for each. Animated grounds have several sprites.</summary>
    public Sprite[] SpritesFor(int corners) => sprites[corners] ??= Find(corners == AllCorners ? "whole" : $"edge_{corners}");

    Sprite[] Find(string name)
    {
        var set = Resources.Load<SpriteSet>($"Sprites/world/ground/{sheet}")
            ?? throw new ContentException("levels/legend.txt", 0, $"there is no ground \"{sheet}\"");
        return set.Find(name) is { } still ? [still] : [.. set.Sprites.Where(sprite => sprite.Name.StartsWith(name + "_", StringComparison.Ordinal))];
    }
}
