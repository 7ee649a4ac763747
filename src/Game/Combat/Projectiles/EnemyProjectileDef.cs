namespace Emberway;

/// <summary>How an enemy's projectile flies, hits and looks. Distances are in world units, speeds in units a second, times in seconds.</summary>
public class EnemyProjectileDef
{
    public EnemyProjectileType type;
    public ProjectileAI aiType;

    /// <summary>Added to the spawnOffset of the monster that fires.</summary>
    public Vector2 spawnPos;

    /// <summary>The circle that hits the hero. The hero's weapon hits a circle of the same radius around hurt_colliderOffset.</summary>
    public float colliderRadius;
    public Vector2 colliderOffset;

    /// <summary>Has no effect: colliderRadius also counts for the hero's weapon.</summary>
    public float hurt_colliderRadius;

    public Vector2 hurt_colliderOffset;

    /// <summary>The projectile flies on after its hit, but never hits the hero twice.</summary>
    public bool pierceAll;

    /// <summary>Whether the hero's weapon can destroy or reflect the projectile.</summary>
    public bool canbeDestroyed = true;

    public OrvAnimationClip? startClip;
    public OrvAnimationClip? flyingClip;

    /// <summary>Replaces flyingClip for the aiType Chillen, which stays in its place.</summary>
    public OrvAnimationClip? chillenClip;

    public bool randomXFlip;

    /// <summary>For clips that are drawn pointing up: the lower side of the sprite flies ahead.</summary>
    public bool flipOnY;

    public OrvAnimationClip? destroyClip;

    /// <summary>Has no effect: destroyClip is played however the projectile ends.</summary>
    public OrvAnimationClip? playerDestroyedClip;

    /// <summary>Shown wherever the projectile ends, even if it has hit nothing.</summary>
    public GenEffectType hitEffect = GenEffectType.None;

    /// <summary>The palette row; -1 for the effect's own.</summary>
    public int hitEffectPalVariation = -1;

    public Vector2 hitEffectOffset;

    /// <summary>Shown instead of hitEffect when the hero's weapon destroys the projectile; None keeps hitEffect.</summary>
    public GenEffectType playerDestroyedEffect = GenEffectType.None;

    /// <summary>The palette row; -1 for the effect's own.</summary>
    public int playerDestroyedPalVariation = -1;

    public Vector2 playerDestroyedEffectOffset;
    public Palette? palletSprite;
    public Sprite? shadowSprite;
    public Vector2 shadowOffset;
    public bool disableSpriteRotation;

    /// <summary>Has no effect: a shadow is only turned by shadowRotatesWith.</summary>
    public float shadowRotation;

    /// <summary>The shadow turns with the sprite.</summary>
    public bool shadowRotatesWith;

    /// <summary>Uses the palette row of the monster that fires, in place of palletVariation.</summary>
    public bool useSourcePalletVariation;

    public int palletVariation;
    public float speed = 5;

    /// <summary>Added to the height for the drawing order: above 0 the projectile is drawn further back.</summary>
    public float sortOrderOffset;

    public StatusEffectType statusEffectType = StatusEffectType.None;

    /// <summary>The hero gets the status effect even if the hit is blocked or dodged.</summary>
    public bool statusPierceBlock;

    public SoundFXType hitSound;
    public ObstacleEmitter obstacleEmitter = new();
    public ProjectileBoomerangPath boomerangData = new();

    /// <summary>What the hero's weapon sends back. With None it only destroys the projectile, unless reflectMimic is set.</summary>
    public ProjectileType reflectedType = ProjectileType.None;

    public Vector2 reflectedSpawnOffset;

    /// <summary>The additional speed and damage of a mimic, as fractions: 1 doubles them.</summary>
    public float reflectedMimicSpeedMultiplier;
    public float reflectedMimicDamageMultiplier;

    /// <summary>Sends back a mimic, which looks and hurts like this projectile, instead of reflectedType.</summary>
    public bool reflectMimic;

    /// <summary>How a mimic flies.</summary>
    public ProjectileAI reflectedAIType = ProjectileAI.StraightForward;

    /// <summary>The projectile sticks to the hero when it hits.</summary>
    public bool isParasite;

    public ParasiteData parasiteData = new();

    /// <summary>At its end the projectile drops to the ground and bounces away.</summary>
    public bool dropletDeath;

    public BouncyThingData bouncyData = new();

    /// <summary>At its end, and after any bouncing, the projectile flickers out.</summary>
    public bool flickerDeath;

    public List<SpawnableObstacle> onDeathObstaclesSpawn = [];
    public ProjectileSinWavePath sinWavePath = new();
}
