using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>How a projectile of the hero's side flies, hits and looks. Distances are in world units, speeds in units a second, times in seconds.</summary>
public class ProjectileDef
{
    public const string ANIM_STARTUP = "startup";
    public const string ANIM_LOOP = "loop";

    public ProjectileType type;
    public ProjectileAI aiType;

    /// <summary>Used unless the shooter sets another speed.</summary>
    public float speed;

    /// <summary>The time in which the sprite spins round once, as rotationCurve shapes it; 0 for a sprite that doesn't spin.</summary>
    public float rotationTime;

    /// <summary>The distance from the hero at which the projectile ends; with 0 it flies on until it leaves the screen.</summary>
    public float deathDistance;

    public Curve? rotationCurve;

    /// <summary>Added to the position from which the projectile is fired.</summary>
    public Vector3 positionOffset;

    public Vector2 collisionOffset;
    public float collisionRadius;
    public Vector2 wallCollisionOffset;
    public float wallCollisionRadius;

    /// <summary>When this is off, the hero doesn't catch a boomerang either.</summary>
    public bool collidesWithWalls = true;

    /// <summary>Has no effect: monsters are pushed by dirKnockbackAmount.</summary>
    public float pathKnockBackAmount;

    /// <summary>The number of hits that the projectile survives; -1 for any number, which boomerangs need.</summary>
    public int pierceAmount;

    public ObstacleEmitter obstacleEmitter = new();
    public Palette? palette;
    public int paletteVariation;
    public OrvAnimationClip? startClip;
    public OrvAnimationClip? loopClip;

    /// <summary>Has no effect: only loopClip is played.</summary>
    public OrvAnimationClip[] additionalLoopClips = [];

    public Sprite? shadowSprite;
    public Vector3 shadowOffset;
    public Vector2 shadowScale = Vector2.One;

    /// <summary>In degrees.</summary>
    public float shadowAngle;

    /// <summary>None shows the usual effect of the attackType.</summary>
    public GenEffectType hitEffect = GenEffectType.None;

    /// <summary>The palette row of the hit effect; -1 chooses it by the element of the damage, and on a wall takes the effect's own.</summary>
    public int hitEffectVariation = -1;

    /// <summary>Added to the height for the drawing order: above 0 the projectile is drawn further back.</summary>
    public float sortOrderOffset;

    public bool rotateProjectileWithDirection = true;
    public bool flipOnY;
    public ProjectileCollisionStatusEffect[] collisionStatusEffects = [];
    public ProjectileCollisionBattleEffect[] collisionBattleEffects = [];

    /// <summary>The damage at level 1, and what each further level adds; in percent of the hero's attack if damageData.isScalingValue is set.</summary>
    public float damageBase;
    public float damageGrowth;

    /// <summary>Pushes monsters away from the projectile, in place of the push in damageData.</summary>
    public bool useDirKnockback;

    /// <summary>The distance of the push in the first step; it gets smaller with each further step.</summary>
    public float dirKnockbackAmount;

    /// <summary>Everything else about a hit; the amount in it is ignored.</summary>
    public DamageData damageData = new();

    public ParticleTrail trailData = new();
    public ProjectileBoomerangPath boomerangPathData = new();
    public ProjectileSinWavePath sinWaveData = new();
    public ProjectileFlameWaveData flameWaveData = new();

    static readonly string[] keys = [ANIM_STARTUP, ANIM_LOOP];

    [JsonIgnore]
    public string[] clipAnimationKeys = [];

    [JsonIgnore]
    public OrvAnimationClip?[] clipAnimations = [];

    public void Prepare() => (clipAnimationKeys, clipAnimations) = (keys, [startClip, loopClip]);

    /// <param name="bonus">Additional damage in percent.</param>
    public DamageData GetDamageData(int level, float bonus)
    {
        var damage = damageData.Clone();
        (damage.hitEffect, damage.hitEffectVariation) = (hitEffect, hitEffectVariation);
        damage.amount = (1 + bonus / 100) * (damageBase + damageGrowth * (level - 1));
        return damage;
    }

    /// <summary>A copy that deals no damage and triggers nothing, for shooters that add an explosion of their own.</summary>
    public ProjectileDef WithoutImpact()
    {
        var copy = (ProjectileDef)MemberwiseClone();
        (copy.damageBase, copy.damageGrowth, copy.collisionBattleEffects, copy.collisionStatusEffects) = (0, 0, [], []);
        return copy;
    }
}
