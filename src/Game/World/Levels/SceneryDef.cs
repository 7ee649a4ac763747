namespace Emberway;

/// <summary>Something of the landscape that stands or lies on a tile.</summary>
public sealed class SceneryDef
{
    public string name = "";

    /// <summary>A sheet below Sprites/scenery.</summary>
    public string sheet = "";

    /// <summary>Sprites whose names begin like this; one is picked for every place.</summary>
    public string sprites = "";

    public SceneryLayer layer;

    /// <summary>The size of the ground that nobody can walk on.</summary>
    public Vector2 blocks;

    /// <summary>The width in the middle of it that stays open, as under an arch.</summary>
    public float opening;

    /// <summary>The size of the ground over which it hangs, for roofs; other things lie on their own tile only.</summary>
    public Vector2 covers;

    /// <summary>How far it may stand from the middle of its tile, so that rows don't look planted.</summary>
    public float astray;

    public bool flips;

    /// <summary>What its tile says, for those that lie flat.</summary>
    public List<string> marks = [];

    public Sprite[] Sprites => field ??= [.. All.Where(sprite => sprite.Name.StartsWith(sprites, StringComparison.Ordinal) && !sprite.Name.EndsWith("_shadow", StringComparison.Ordinal))];

    public Tile Tile => field ??= new Tile(name, marks);

    IEnumerable<Sprite> All => Resources.Load<SpriteSet>($"Sprites/scenery/{sheet}")?.Sprites ?? [];

    public static Sprite? ShadowOf(Sprite sprite) => Resources.Load<Sprite>(sprite.Path + "_shadow");
}
