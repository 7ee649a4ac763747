namespace Emberway;

/// <summary>A petal, a firefly, a leaf: drifts with the wind, wanders, flees the hero and can be hit.</summary>
public sealed partial class EnviroParticle : Component
{
    readonly OrvSprite orvSpriteMain = new();

    Transform Sprite_T = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;
    PaletteRenderer Sprite_PaletteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;

    public EnviroParticleDef curDef = null!;
    public bool dead;
    public bool dying;

    float speedMultiplier;
    float curDeathTimer;
    bool playingIdlePaletteAnim;

    Vector2 Position => new(Transform.Position.X, Transform.Position.Y);

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    public void Init(EnviroParticleDef particleDef, EnviroParticleSpawnRequest request, float speedMultiplier)
    {
        playingIdlePaletteAnim = false;
        dead = false;
        dying = false;
        curDef = particleDef;
        curHeath = particleDef.maxHealth;
        orvSpriteMain.Init(Sprite_SpriteRenderer);
        this.speedMultiplier = speedMultiplier;
        curDeathTimer = Rng.Range(particleDef.deathTimeMin, particleDef.deathTimeMax);
        InitMovement(request);
        Dress();
        if (particleDef.startClip is null)
            PlayIdleAnim();
        else
            PlayAnims(EnviroParticleDef.ANIM_START, EnviroParticleDef.ANIM_IDLE, null, speedMultiplier);
        Flash(particleDef.onStartHighlight);
    }

    void Dress()
    {
        Sprite_SpriteRenderer.SortingLayer = curDef.sortingLayer.ToSortingLayer();
        Sprite_SpriteRenderer.SortingOrder = curDef.sortingOffset;
        Sprite_T.LocalPosition = new Vector3(curDef.positionOffset, 0);
        Sprite_SpriteRenderer.Color = Color.White;
        Sprite_SpriteRenderer.Sprite = null;
        Sprite_OrvAnimator.Stop();
        Sprite_OrvAnimator.onFinished = null;
        Sprite_OrvAnimator.ClearClips();
        Sprite_OrvAnimator.AddClipsIfNotNull(EnviroParticleDef.CLIPS, curDef.clips);
        Sprite_PaletteRenderer.SetPalette(curDef.paletteSprite, curDef.paletteVariation);
    }

    void Flash(OrvSprite.HighlightArgs? args)
    {
        if (args is { time: > 0 })
            orvSpriteMain.Highlight(args);
    }

    public void Tick(float dt)
    {
        TryPlayIdlePaletteAnim();
        orvSpriteMain.Apply();
        var force = Wind(dt) + Wander(dt);
        if (curDef.maxHealth > 0)
            TakeHits();
        force += Flee(dt);
        if (Game.DecrementTimer(ref curDeathTimer, dt))
            Kill();
        if (!dead && IsBelowScreen())
            dead = true;
        if (!(dying && curDef.dontMoveWhenDying))
            Transform.Position += new Vector3(force, 0);
    }

    bool IsBelowScreen()
    {
        var bounds = Sprite_SpriteRenderer.Bounds;
        return bounds.Extents.X > 0 && bounds.Max.Y < CameraController.Min.Y;
    }

    public void TryPlayIdlePaletteAnim()
    {
        if (playingIdlePaletteAnim || curDef.idlePaletteAnim?.animPaletteSprite is null || Sprite_OrvAnimator.CurrentAnimationKey != EnviroParticleDef.ANIM_IDLE)
            return;
        playingIdlePaletteAnim = true;
        Sprite_PaletteRenderer.PlayPaletteAnim(curDef.idlePaletteAnim);
    }

    public void PlayIdleAnim() => PlayAnim(EnviroParticleDef.ANIM_IDLE, null, speedMultiplier, false);

    public void PlayAnim(string animationKey, Action? callback, float speedMultiplier, bool forcePlay)
    {
        Sprite_OrvAnimator.onFinished = callback;
        Sprite_OrvAnimator.PlayAnimationName(animationKey, forcePlay, speedMultiplier);
    }

    public void PlayAnims(string animationKey1, string animationKey2, Action? callback, float speedMultiplier) =>
        PlayAnim(animationKey1, () => PlayAnim(animationKey2, callback, speedMultiplier, false), speedMultiplier, false);
}
