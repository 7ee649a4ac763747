namespace Emberway;

/// <summary>Something the hero can smash. What is left of it lies there until it has left the screen.</summary>
public sealed partial class Breakable : WorldThing
{
    const float OffScreenMargin = 2;

    const string Idle = "idle";
    const string Damaged = "takeDamage";
    const string Death = "death";

    static readonly string[] CLIPS = [Idle, Damaged, Death];

    readonly OrvSprite orvSprite = new();
    readonly GridBlock block = new();

    TrailEmitter ParticleEmitter_TrailEmitter = null!;
    Transform ParticleEmitter_T = null!;

    public BreakableDef? curDef;
    public float curHeath;
    public State state;
    public bool hasTrail;
    public int lastSlashId;
    public Bounds unwalkableBounds;
    public BreakableNC nodeCmp = null!;

    public enum State
    {
        Alive = 0,

        /// <summary>Broken: its pieces lie there and do nothing.</summary>
        Dying = 1,

        /// <summary>To be pooled.</summary>
        Dead = 2,
    }

    public override bool IsGone => state == State.Dead;

    public Vector2 ColliderCenter => Position + curDef!.colliderOffset;

    protected override void OnDisable() => Game.onGlobalColorChange -= ChangeBreakableColor;

    public void Init(BreakableType type, BreakableNC nodeCmp)
    {
        state = State.Alive;
        _notifiedPlayerOfCollision = false;
        this.nodeCmp = nodeCmp;
        curDef = Game.Def.breakableDefs.GetDef(type);
        if (curDef is not { } def)
        {
            state = State.Dead;
            return;
        }
        Bind();
        curHeath = def.health;
        Position += def.positionOffset;
        orvSprite.Init(Renderer_SpriteRenderer);
        Renderer_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        ShowWhole(def);
        CastShadow();
        unwalkableBounds = default;
        if (def.unWalkable)
            Block(def);
        Game.onGlobalColorChange += ChangeBreakableColor;
        ChangeBreakableColor(Game.globalColor);
        StartTrail(def);
    }

    /// <summary>Without an idle clip it wears the sprites of its life cycle and no clip at all.</summary>
    void ShowWhole(BreakableDef def)
    {
        var clips = def.idleClip is null ? new OrvAnimationClip?[CLIPS.Length] : [def.idleClip, def.damageClip, def.deathClip];
        Dress(CLIPS, clips, def.normalPalette, def.palleteVariation);
        if (def.idleClip is not null)
            PlayIdleAnim();
        else if (def.lifeCycle.Length > 0)
            Renderer_SpriteRenderer.Sprite = def.lifeCycle[0];
    }

    void Block(BreakableDef def)
    {
        var center = Position + def.unWalkableOffset;
        unwalkableBounds = Bounds.FromSize(new Vector3(center, 0), new Vector3(def.unWalkableSize, 0));
        if (def.makeAstarUnwalkable)
            block.Stand(center, def.unWalkableSize);
    }

    void StartTrail(BreakableDef def)
    {
        hasTrail = def.idleTrail is { useTrail: true };
        ParticleEmitter_T.Object.SetActive(hasTrail);
        if (hasTrail)
            ParticleEmitter_TrailEmitter.Init(def.idleTrail!);
    }

    [Message]
    public void PlayIdleAnim()
    {
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(Idle);
    }

    public void ChangeBreakableColor(Color color) => Renderer_SpriteRenderer.Color = color;

    public override void Tick(float dt)
    {
        if (IsBelowScreen(OffScreenMargin))
            state = State.Dead;
        // The flash of the last blow must end on its pieces too.
        orvSprite.Apply();
        if (state != State.Alive)
            return;
        if (hasTrail)
            ParticleEmitter_TrailEmitter.Tick(dt);
        TakeHits();
        TellHero();
        SortByHeight(curDef!.sortingYOffset);
    }

    public override void DeathCleanup() => block.Clear();
}
