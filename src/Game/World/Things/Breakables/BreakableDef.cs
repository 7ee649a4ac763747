namespace Emberway;

public sealed class BreakableDef
{
    public BreakableType type;

    /// <summary>What the object spawns when it breaks.</summary>
    public Spawnables? spawnables;

    public float colliderRadius = 0.5f;
    public Vector2 colliderOffset;
    public float health = 1;

    public bool clickable = true;
    public bool slashable = true;
    public bool projectilesCanHit;

    public bool stopsPlayer;
    public bool unWalkable;
    public bool makeAstarUnwalkable;
    public Vector2 unWalkableSize;
    public Vector2 unWalkableOffset;

    /// <summary>The fraction of the top speed that the hero loses inside the blocking box.</summary>
    public float speedModifier;

    public Vector2 positionOffset;

    /// <summary>The offset of the text that shows the progress of a session secret.</summary>
    public Vector2 sessUIOffset;

    public WorldSortingLayers sortingLayer;
    public WorldSortingLayers deathSortingLayer;
    public float sortingYOffset;

    /// <summary>Sprites from intact to ruined, for types without a damage clip.</summary>
    public Sprite[] lifeCycle = [];

    public Palette? normalPalette;
    public int palleteVariation;
    public Palette? deathPalette;
    public int deathPaletteVariation;

    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? damageClip;
    public OrvAnimationClip? deathClip;

    public SoundFXType deathSoundEffect;
    public SoundFXType onUseSoundEffect;
    public OrvSprite.HighlightArgs? onDamageHighlight;
    public ParticleTrail? idleTrail;
}
