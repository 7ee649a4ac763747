using System.Text.Json.Serialization;

namespace Emberway;

public class ProjectileDef
{
    public ProjectileType type;
    public ProjectileAI aiType;
    public float speed;
    public float rotationTime;
    public float deathDistance;
    public Curve? rotationCurve;
    public Vector3 positionOffset;
    public Vector2 collisionOffset;
    public float collisionRadius;
    public Vector2 wallCollisionOffset;
    public float wallCollisionRadius;
    public bool collidesWithWalls = true;
    public float pathKnockBackAmount;
    public int pierceAmount;
    public ObstacleEmitter obstacleEmitter = new();
    public Palette? palette;
    public int paletteVariation;
    public OrvAnimationClip? startClip;
    public OrvAnimationClip? loopClip;
    public OrvAnimationClip[] additionalLoopClips = [];
    public Sprite? shadowSprite;
    public Vector3 shadowOffset;
    public Vector2 shadowScale = Vector2.One;
    public float shadowAngle;
    public GenEffectType hitEffect = GenEffectType.None;
    public int hitEffectVariation = -1;
    public float sortOrderOffset;
    public bool rotateProjectileWithDirection = true;
    public bool flipOnY;
    public ProjectileCollisionStatusEffect[] collisionStatusEffects = [];
    public ProjectileCollisionBattleEffect[] collisionBattleEffects = [];
    public float damageBase;
    public float damageGrowth;
    public bool useDirKnockback;
    public float dirKnockbackAmount;
    public DamageData damageData = new();
    public ParticleTrail trailData = new();
    public ProjectileBoomerangPath boomerangPathData = new();
    public ProjectileSinWavePath sinWaveData = new();
    public ProjectileFlameWaveData flameWaveData = new();

    // The values of a definition that belong to one single projectile.

    public const string ANIM_STARTUP = "startup";
    public const string ANIM_LOOP = "loop";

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
