namespace Emberway;

/// <summary>
/// A sprite effect of the world: its definition says what it shows, how it moves and how it ends. All of them share one pool,
/// so a reference that outlives the present step is kept as a <see cref="Living{T}"/>.
/// </summary>
public sealed partial class GenEffect : Component
{
    PaletteRenderer Sprite_PaletteRenderer = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;
    SpriteRenderer Shadow_SpriteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;
    Transform GenEffect_T = null!;
    Transform Sprite_T = null!;
    Transform Shadow_T = null!;

    /// <summary>It has ended: the next update gives it back.</summary>
    public bool dead;

    /// <summary>Its last clip or its fading runs.</summary>
    public bool dying;

    public bool initialized;

    /// <summary>Called once, when the effect is given back.</summary>
    public Action? finishedCallback;

    /// <summary>Called when a frame of its clip says ACTION.</summary>
    public Action? onActionOrvAnimationClip;

    /// <summary>Called when the start clip hands over, and again after every round of the idle clip until it is cleared.</summary>
    public Action? OnStartIdle;

    public Action? onKill;
    public Vector2 currentOffset;
    public bool flipOnX;
    public bool flipOnY;
    public bool useCustomSortOrder;
    public float instSortOrderOffset;
    public bool autoDisposeWhenFinished;
    public float speedMultiplier = 1;
    public GenEffectDef? currentDef;
    public readonly OrvSprite orvSpriteMain = new();
    public readonly BezierPathFollow bezierPathFollow = new();

    object? _source;
    bool _isPlayerBased;
    Living<Transform> followed;

    // Made once, so that an effect costs nothing but its place in the pool.
    readonly Action killThis;
    readonly Action die;
    readonly Action startIdle;

    public GenEffect()
    {
        killThis = Kill;
        die = () => dead = true;
        startIdle = StartIdle;
    }

    /// <summary>Whom it goes with. It stays where it is when that one is gone.</summary>
    public Transform? followTransform
    {
        get => followed.Value;
        set => followed = new Living<Transform>(value);
    }

    public SpriteRenderer SpriteRenderer => Sprite_SpriteRenderer;

    public OrvAnimator Animator => Sprite_OrvAnimator;

    protected override void OnCreate()
    {
        InstaFinderUtils.BindAll(this, Object);
        Sprite_OrvAnimator.onEnterFrame += (_, frame, _) => Tell(frame.enterData.stringValue);
        Sprite_OrvAnimator.onExitFrame += (_, frame, _) => Tell(frame.exitData.stringValue);
        orvSpriteMain.Init(Sprite_SpriteRenderer);
    }

    void Tell(string? message)
    {
        if (!string.IsNullOrEmpty(message))
            Object.SendMessage(message);
    }

    [Message]
    void ACTION() => onActionOrvAnimationClip?.Invoke();

    public void Tick(float dt)
    {
        if (!initialized)
            return;
        Age(dt);
        StepPalette(dt);
        if (!useCustomSortOrder)
            TakeOrder();
        Move(dt);
        Touch();
        EmitTrail(dt);
        orvSpriteMain.Apply();
    }

    void TakeOrder() => Sprite_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(GenEffect_T, instSortOrderOffset);

    void Age(float dt)
    {
        if (Game.NotPaused() && Game.DecrementTimer(ref curDeathTime, dt) && !dying)
            Kill();
    }

    // An effect that is itself a status effect, for actors that come too near.

    StatusEffect? _statusEffect;

    /// <summary>The hero's own reaches every monster around at once; all others wait for the hero.</summary>
    void Touch()
    {
        if (_statusEffect is null || dying)
            return;
        var (place, radius) = (GenEffect_T.Position.Vec2(), currentDef!.colliderRadius);
        if (_isPlayerBased)
            ActorFactory.AddStatusEffectToMonstersInRange(_statusEffect, place, radius);
        else if (Game.PlayerWithinRadius(place, radius))
            Game.player.AddStatusEffect(_statusEffect);
        else
            return;
        Kill();
    }
}
