namespace Emberway;

/// <summary>
/// A projectile of the hero's side. Its definition says how it looks, flies and hits. All of them share one pool, so a reference that outlives the
/// present step is kept as a <see cref="Living{T}"/>.
/// </summary>
public sealed partial class Projectile : Component
{
    CircleCollider2D Projectile_CircleCollider2D = null!;
    CircleCollider2D WallCollider_CircleCollider2D = null!;
    PaletteRenderer Sprite_PaletteRenderer = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;
    SpriteRenderer Shadow_SpriteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;
    Transform Projectile_T = null!;
    Transform Sprite_T = null!;
    Transform Shadow_T = null!;
    Transform TrailEmitPos_T = null!;

    public ProjectileType type;
    public ProjectileDef currentDef = null!;
    public ProjectileAI projectileAI;

    /// <summary>The projectile has ended: the manager's next tick returns it to the pool.</summary>
    public bool dead;

    /// <summary>The projectile stays in its place and hits nobody.</summary>
    public bool pauseAI;

    public DamageData damageData = new();

    /// <summary>The projectile belongs to a weapon's special, and so do the effects that it creates.</summary>
    public bool fromWeaponSpecial;

    public float currentSortOrderOffset;

    /// <summary>Called once, when the projectile returns to the pool.</summary>
    public Action? destroyedCallback;

    /// <summary>Called first at every hit on a monster.</summary>
    public Action<Monster, Projectile>? onMonsterCollision;

    Action<Monster>? _collisionCallback;
    Player? playerSource;
    ObstacleEmitter? obstacleEmitter;
    int _level;
    float _speed;
    Vector2 startPos;

    public int Level => _level;

    public Transform ProjectileTransform => Projectile_T;

    Vector2 Position
    {
        get => Projectile_T.Position.Vec2();
        set => Projectile_T.Position = new Vector3(value, 0);
    }

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    public void Tick(float dt)
    {
        Sort();
        if (pauseAI)
            return;
        Fly(dt);
        Turn(dt);
        StrikeMonsters();
        obstacleEmitter?.Tick(dt);
        if (!dead && HasLeft())
            Destroy();
        if (dead)
            return;
        MeetCollisionSources();
        MeetWalls();
        LeaveTrail(dt);
        if (type.IsBoomerang() && playerSource.Exists())
            TakeAlong(playerSource);
    }

    void Sort()
    {
        Game.SetSortOrderDepending(Sprite_SpriteRenderer, Projectile_T, currentSortOrderOffset);
        Shadow_SpriteRenderer.SortingOrder = Sprite_SpriteRenderer.SortingOrder - 1;
    }

    bool HasLeft()
    {
        var y = Projectile_T.Position.Y;
        if (y >= CameraController.Max.Y || y <= CameraController.Min.Y)
            return true;
        return currentDef.deathDistance > 0 && playerSource.Exists() && Vector2.Distance(Position, playerSource.CenterPos) >= currentDef.deathDistance;
    }

    /// <summary>Removes the projectile without an end animation.</summary>
    public void Destroy()
    {
        if (dead)
            return;
        dead = true;
        if (IsMagical)
            Audio.PlaySound(SoundFXType.BattleProjectileMagicalHit, worldSoundSource: Projectile_T);
    }

    public void DestroyWithHitEffect(Vector2 position)
    {
        Destroy();
        if (currentDef.hitEffect == GenEffectType.None)
            Game.PlayHitEffect(damageData, new Vector3(position, 0));
        else
            Game.CreateGenEffect(position, currentDef.hitEffect, currentDef.hitEffectVariation);
    }

    bool IsMagical => currentDef.damageData.damageElement != DamageElement.Physical;
}
