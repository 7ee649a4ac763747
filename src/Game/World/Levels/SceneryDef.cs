namespace Emberway;

/// <summary>Something of the landscape that stands or lies on a tile.</summary>
/// <param name="sheet">Below Sprites/scenery.</param>
/// <param name="sprites">Of those whose names begin like this, one is picked for every place.</param>
public sealed class SceneryDef(string name, string sheet, string sprites)
{
    public SceneryLayer layer;

    /// <summary>The size of the ground that nobody can walk on.</summary>
    public Vector2 blocks;

    /// <summary>The width in the middle of it that stays open, as under an arch.</summary>
    public float opening;

    /// <summary>The size of the ground over which it hangs, for roofs; other things lie on their own tile only.</summary>
    public Vector2 covers;

    /// <summary>How far it may stand from the middle of its tile, so that rows don't look planted.</summary>
    public float astray;

    /// <summary>Where it belongs, from the middle of its tile: what spans the road stands between two tiles.</summary>
    public Vector2 shift;

    public bool flips;

    /// <summary>It is drawn for the road's left side, and mirrored on the right.</summary>
    public bool facesRoad;

    /// <summary>The pool of light that it throws on the ground.</summary>
    public Sprite? light;

    /// <summary>What its tile says, for those that lie flat.</summary>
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

    /// <summary>The sprite, and those that follow it while it sways or flickers.</summary>
    public Sprite[] FramesOf(Sprite sprite) => [sprite, .. All.Where(other => other.Name.StartsWith(sprite.Name + "~", StringComparison.Ordinal))];

    public static Sprite? ShadowOf(Sprite sprite) => Resources.Load<Sprite>(sprite.Path + "_shadow");
}
