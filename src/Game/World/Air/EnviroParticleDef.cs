namespace Emberway;

/// <summary>One type of particle in the air.</summary>
public sealed class EnviroParticleDef : OrvData
{
    public const string ANIM_START = "ANIM_START";
    public const string ANIM_IDLE = "ANIM_IDLE";
    public const string ANIM_DAMAGE = "ANIM_DAMAGE";
    public const string ANIM_DIE = "ANIM_DIE";

    public static readonly string[] CLIPS = [ANIM_START, ANIM_IDLE, ANIM_DAMAGE, ANIM_DIE];

    public OrvAnimationClip? startClip;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? damageClip;
    public OrvAnimationClip? dieClip;

    public OrvSprite.HighlightArgs? onStartHighlight;
    public OrvSprite.HighlightArgs? onDeathHighlight;
    public OrvSprite.HighlightArgs? onDamageHighlight;
    public AnimPaletteData? idlePaletteAnim;

    public Vector2 positionOffset;
    public WorldSortingLayers sortingLayer;
    public int sortingOffset;
    public Palette? paletteSprite;
    public int paletteVariation;

    public float deathFadeTime;
    public float deathFadeDelay;
    public Curve? deathFadeCurve;

    /// <summary>The particle's lifetime, chosen at random once; 0 means no limit.</summary>
    public float deathTimeMin;
    public float deathTimeMax;

    public bool dontMoveWhenDying;

    public float colliderRadius;
    public Vector2 colliderOffset;

    /// <summary>The damage to a hero who is close when the particle dies.</summary>
    public DamageData? deathDamageData;

    /// <summary>Multiplies the wind's force.</summary>
    public float weightMin = 1;
    public float weightMax = 1;
    public bool windCantMove;

    public bool diesOnPlayerEncounter;
    public float dieOPEDistance;
    public float moveFromPlayerForce;
    public float moveFromPlayerDistStart;
    public bool unlockYMovement;

    /// <summary>0 means that the particle can't be hit.</summary>
    public int maxHealth;
    public bool clickable;
    public bool slashable;
    public bool projectilesCanHit;

    public SoundFXType onDamageSoundFX;
    public SoundFXType onDeathSoundFX;

    public float randMoveTimeMin;
    public float randMoveTimeMax;
    public Vector2 randomMoveForce;

    /// <summary>The clips, in the order of <see cref="CLIPS"/>.</summary>
    public OrvAnimationClip?[] clips => field ??= [startClip, idleClip, damageClip, dieClip];
}
