namespace Emberway;

/// <summary>
/// A sprite effect in the world. Its definition says what it shows, how it moves and how it ends. All effects share one pool, so a reference that
/// outlives the present step is kept as a <see cref="Living{T}"/>.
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

    /// <summary>The effect has ended: the next update returns it to the pool.</summary>
    public bool dead;

    /// <summary>The end clip or the fading is running.</summary>
    public bool dying;

    public bool initialized;

    /// <summary>Called once, when the effect returns to the pool.</summary>
    public Action? finishedCallback;

    /// <summary>Called at frames of the clip that are marked ACTION.</summary>
    public Action? onActionOrvAnimationClip;

    /// <summary>Called when the start clip changes to the idle clip, and after every loop of the idle clip until it is cleared.</summary>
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

    // Created once, so that a new effect allocates nothing.
    readonly Action killThis;
    readonly Action die;
    readonly Action startIdle;

    public GenEffect()
    {
        killThis = Kill;
        die = () => dead = true;
        startIdle = StartIdle;
    }

    /// <summary>The transform that the effect follows. When that is destroyed, the effect stays where it is.</summary>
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

    // The status effect that the effect gives to actors who touch it.

    StatusEffect? _statusEffect;

    /// <summary>The hero's effects reach all nearby monsters at once; all others wait for the hero.</summary>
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
