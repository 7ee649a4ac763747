namespace Emberway;

/// <summary>A hazard on the road. All types share this code; their differences are in their definitions.</summary>
public sealed partial class Obstacle : WorldThing
{
    const float OffScreenMargin = 5;

    const string Appear = "appear";
    const string Disappear = "disapear";
    const string Idle = "idle";
    const string Attack = "attack";
    const string Death = "death";
    const string Damaged = "take_damage";

    static readonly string[] animationKeys = [Appear, Disappear, Idle, Attack, Death, Damaged];

    /// <summary>Whether the next obstacle of each type is mirrored.</summary>
    static readonly Dictionary<ObstacleType, bool> flipDic = [];

    readonly OrvSprite _orvSprite = new();
    readonly GridBlock block = new();

    public ObstacleDef? curDef;

    /// <summary>
    /// The component that spawned the obstacle; null when a boss or an effect did. The obstacle disappears when the component is no longer active.
    /// </summary>
    public ObstacleNC? nodeCmp;

    public float curHeath;
    public bool dead;
    public bool hiding;
    public int lastSlashId;
    public Bounds unwalkableBounds;
    public Bounds attackBounds;

    /// <summary>When set, replaces the damage that a hit deals to the hero.</summary>
    public DamageData? alternateDamageData;

    public Action<Obstacle>? onTakeDamage;
    public Action<Obstacle>? onDeath;

    List<Vector2> randomPositions = [];
    bool _appearing;
    bool _flippedOnX;
    bool dying;
    float _curDeathTime;
    float _curHideTime;

    public override bool IsGone => dead;

    public void Init(ObstacleType type)
    {
        Bind();
        dead = false;
        dying = false;
        (nodeCmp, alternateDamageData) = (null, null);
        onTakeDamage = null;
        onDeath = null;
        curDef = ObstacleDefs.GetDef(type);
        if (curDef is not { } def)
        {
            dead = true;
            return;
        }
        _orvSprite.Init(Renderer_SpriteRenderer);
        curHeath = def.health;
        lastSlashId = 0;
        _curDeathTime = def.deathTime;
        ResetAttack(def);
        ResetNotices();
        _flippedOnX = ChooseFlip(def);
        _appearing = false;
        hiding = false;
        _curHideTime = 0;
        ApplyAppearance(
            animationKeys,
            [def.appearClip, def.disapearClip, def.idleClip, def.attackClip, def.deathClip, def.damageClip],
            def.normalPalette,
            def.palleteVariation
        );
        Renderer_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        randomPositions = [Position];
        StandAt(Position + def.positionOffset);
        Enter(def);
        CastShadow();
    }

    static bool ChooseFlip(ObstacleDef def)
    {
        if (!def.oddFlipOnX)
            return def.randFlipOnX && Utils.Random.Bool();
        var flip = flipDic.GetValueOrDefault(def.type);
        flipDic[def.type] = !flip;
        return flip;
    }

    /// <summary>Replaces the positions at which the obstacle can reappear.</summary>
    public void SetRandomAppearSpots(List<Vector2> spots) => randomPositions = [.. spots];

    /// <summary>Moves the obstacle together with its boxes and the grid cells that it blocks.</summary>
    void StandAt(Vector2 place)
    {
        var def = curDef!;
        Position = place;
        unwalkableBounds = BoxAt(def.unWalkableOffset, def.unWalkableSize);
        attackBounds = BoxAt(def.attackBoxPos, def.attackBoxSize);
        if (def.makeAstarUnwalkable)
            block.Stand(place, def.unWalkableSize);
    }

    Bounds BoxAt(Vector2 offset, Vector2 size) => Bounds.FromSize(new Vector3(Position + offset, 0), new Vector3(size, 0));

    void Enter(ObstacleDef def)
    {
        if (def.appearClip is null)
        {
            PlayIdleAnim();
            return;
        }
        _appearing = true;
        Spawn(def.onAppear);
        PlayThen(Appear, FinishedAppear, flipX: _flippedOnX);
    }

    void Spawn(Spawnables? bundle)
    {
        if (Game.player.Exists() && Map.CurrentArea is { } area)
            bundle?.Spawn(Transform.Position, area.id);
    }

    [Message]
    public void FinishedAppear()
    {
        var def = curDef!;
        if (def.destroyAfterAppear)
        {
            dead = true;
            return;
        }
        Spawn(def.afterAppear);
        _appearing = false;
        PlayIdleAnim();
    }

    [Message]
    public void PlayIdleAnim()
    {
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(Idle, false, 1, _flippedOnX);
    }

    public override void Tick(float dt)
    {
        var def = curDef!;
        _orvSprite.Apply();
        if (IsBelowScreen(OffScreenMargin))
            dead = true;
        SortByHeight(def.sortingOrderOffset);
        if (nodeCmp is { state: NodeComponent.State.Dead })
            curHeath = 0;
        if (curHeath <= 0)
        {
            Die();
            return;
        }
        if (_appearing || hiding)
        {
            TickHiding(dt);
            return;
        }
        TickAttack(dt);
        TakeHits(def);
        TellHero(def);
        if (def.useDeathTime && Game.DecrementTimer(ref _curDeathTime, dt))
            curHeath = 0;
        if (curHeath <= 0)
            Die();
    }

    public override void DeathCleanup() => block.Clear();

    [StaticReset]
    internal static void ResetStatics() => flipDic.Clear();
}
