namespace Emberway;

public partial class ProjectileDef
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
}
