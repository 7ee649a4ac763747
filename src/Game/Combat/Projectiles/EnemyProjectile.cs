namespace Emberway;

/// <summary>
/// A projectile that a monster or a trap has fired at the hero. It hits the hero once; the hero's weapon can destroy or reflect it. All of them share
/// one pool.
/// </summary>
public sealed partial class EnemyProjectile : Component
{
    const float LifeTime = 10;

    CircleCollider2D ProjSprite_CircleCollider2D = null!;
    CircleCollider2D HurtCollider_CircleCollider2D = null!;
    PaletteRenderer ProjSprite_PaletteRenderer = null!;
    SpriteRenderer ProjSprite_SpriteRenderer = null!;
    public Bounds PictureBounds => ProjSprite_SpriteRenderer.Bounds;
    SpriteRenderer Shadow_SpriteRenderer = null!;
    OrvAnimator ProjSprite_OrvAnimator = null!;
    Transform EnemyProjectile_T = null!;
    Transform ProjSprite_T = null!;
    Transform ShadowParent_T = null!;

    readonly OrvSprite orvSprite = new();

    public EnemyProjectileDef currentDef = null!;
    public ProjectileAI currentAI;
    public Vector2 direction;

    /// <summary>The projectile's damage. The creator may still change it.</summary>
    public DamageData curDamageData = null!;

    public float aliveTime;
    int _level;
    float _lifeTime;

    Vector2 Position
    {
        get => EnemyProjectile_T.Position.Vec2();
        set => EnemyProjectile_T.Position = new Vector3(value, 0);
    }

    public bool IsOnScreen => ProjSprite_CircleCollider2D.Bounds.Intersects(CameraController.worldBounds);

    public bool Touches(Vector2 center, float radius) => Game.CircleWithinCircle(center, ProjSprite_CircleCollider2D.Center, radius, currentDef.colliderRadius);

    protected override void OnCreate()
    {
        InstaFinderUtils.BindAll(this, Object);
        orvSprite.Init(ProjSprite_SpriteRenderer);
        bouncyThing = new BouncyThing(EnemyProjectile_T, ProjSprite_T, Shadow_SpriteRenderer);
    }

    public void Tick(float dt)
    {
        _lifeTime -= dt;
        if (!dead)
            Live(dt);
        else if (inCustomDeath && currentDef.dropletDeath && !bouncyThing.dead)
            BounceAway(dt);
        MeetWeapon();
        orvSprite.Apply();
    }

    void Live(float dt)
    {
        aliveTime += dt;
        obstacleEmitter?.Tick(dt);
        Sort();
        Fly(dt);
        if (!currentDef.disableSpriteRotation)
            ProjSprite_T.PointUp(-direction);
        CastShadow();
        CollisionCheck();
        CountDistance();
    }

    void Sort()
    {
        Game.SetSortOrderDepending(Shadow_SpriteRenderer, Shadow_SpriteRenderer.Transform);
        if (parasite is null)
            Game.SetSortOrderDepending(ProjSprite_SpriteRenderer, ProjSprite_T, currentDef.sortOrderOffset);
        else
            ProjSprite_SpriteRenderer.SortingOrder = Game.player.playerSortOrder + BeforeHero;
    }

    void CastShadow()
    {
        if (currentDef.shadowSprite is null)
            return;
        Shadow_SpriteRenderer.Sprite = currentDef.shadowSprite;
        ShadowParent_T.LocalPosition = new Vector3(currentDef.shadowOffset, 0);
        if (currentDef.shadowRotatesWith)
            ShadowParent_T.Rotation = ProjSprite_T.Rotation;
    }
}
