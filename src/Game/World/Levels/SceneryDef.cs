namespace Emberway;

/// <summary>A piece of scenery that stands or lies on a tile.</summary>
/// <param name="sheet">The sprite sheet, below Sprites/scenery.</param>
/// <param name="sprites">The beginning of the sprites' names; one of these sprites is picked for each place.</param>
public sealed class SceneryDef(string name, string sheet, string sprites)
{
    public SceneryLayer layer;

    /// <summary>The size of the area on the ground that it blocks.</summary>
    public Vector2 blocks;

    /// <summary>The width of the passable gap in the middle of the blocked area, as under an arch.</summary>
    public float opening;

    /// <summary>The size of the area that it covers, for roofs; other scenery only covers its own tile.</summary>
    public Vector2 covers;

    /// <summary>The largest random offset from the middle of its tile, so that rows look natural.</summary>
    public float astray;

    /// <summary>Its offset from the middle of its tile: scenery that spans the road stands between two tiles.</summary>
    public Vector2 shift;

    public bool flips;

    /// <summary>The sprite is drawn for the left side of the road, and mirrored on the right side.</summary>
    public bool facesRoad;

    /// <summary>The light that it casts on the ground.</summary>
    public Sprite? light;

    /// <summary>The properties that flat scenery gives to its tile.</summary>
    public List<string> marks = [];

    public Sprite[] Sprites =>
        field ??= [
            .. All.Where(sprite =>
                sprite.Name.StartsWith(sprites, StringComparison.Ordinal)
                && !sprite.Name.EndsWith("_shadow", StringComparison.Ordinal)
                && !sprite.Name.Contains('~')
            ),
        ];

    public Tile Tile => field ??= new Tile(name, marks);

    IEnumerable<Sprite> All => Resources.Load<SpriteSet>($"Sprites/scenery/{sheet}")?.Sprites ?? [];

    /// <summary>The sprite, followed by the other frames of its animation.</summary>
    public Sprite[] FramesOf(Sprite sprite) => [sprite, .. All.Where(other => other.Name.StartsWith(sprite.Name + "~", StringComparison.Ordinal))];

    public static Sprite? ShadowOf(Sprite sprite) => Resources.Load<Sprite>(sprite.Path + "_shadow");
}
