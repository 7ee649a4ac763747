namespace Emberway;

/// <summary>A sprite effect of the world: its definition says what it shows and how it ends.</summary>
public sealed partial class GenEffect : Component
{
    const string Start = "startAnim";
    const string Idle = "idleAnim";
    const string End = "endAnim";

    static readonly string[] keys = [Start, Idle, End];

    Transform Sprite_T = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;
    PaletteRenderer Sprite_PaletteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;

    public bool dead;
    public bool dying;
    public bool flipOnX;
    public bool flipOnY;
    public bool autoDisposeWhenFinished;
    public GenEffectDef? currentDef;
    public Transform? followTransform;
    public Action? onKill;

    float speedMultiplier;
    float curDeathTime;
    Vector2 velocity;
    float deceleration;

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    public void Init(GenEffectType type, int paletteVariationOverride, Transform? followTransform, float speedMultiplier, bool flipOnX, bool flipOnY)
    {
        dying = false;
        onKill = null;
        velocity = Vector2.Zero;
        currentDef = Game.Def.genericEffectDefs.genEffectDefs.GetValueOrDefault(type);
        dead = currentDef is null;
        if (currentDef is not { } def)
            return;
        this.followTransform = followTransform;
        this.speedMultiplier = speedMultiplier;
        (this.flipOnX, this.flipOnY) = (flipOnX, flipOnY);
        autoDisposeWhenFinished = def.autoDisposeWhenFinished;
        curDeathTime = def.deathTime;
        Transform.LocalScale = def.scale.X > 0 || def.scale.Y > 0 ? new Vector3(def.scale, 1) : Vector3.One;
        Sprite_T.LocalPosition = Vector3.Zero;
        Sprite_SpriteRenderer.Sprite = null;
        Sprite_SpriteRenderer.Color = Color.White;
        Sprite_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        Sprite_OrvAnimator.Stop();
        Sprite_OrvAnimator.onFinished = null;
        Sprite_OrvAnimator.ClearClips();
        Sprite_OrvAnimator.AddClipsIfNotNull(keys, [def.startClip, def.idleClip, def.endClip]);
        Sprite_PaletteRenderer.SetPalette(def.palette, paletteVariationOverride >= 0 ? paletteVariationOverride : def.paletteVariation);
        Audio.PlaySound(def.onStartSound, worldSoundSource: Transform);
        if (def.startClip is null)
            PlayIdle();
        else
            Play(Start, PlayIdle);
        Place();
    }

    void PlayIdle() => Play(Idle, autoDisposeWhenFinished ? () => Kill() : null);

    void Play(string key, Action? next)
    {
        Sprite_OrvAnimator.onFinished = next;
        Sprite_OrvAnimator.PlayAnimationName(key, false, speedMultiplier, flipOnX, flipOnY);
    }

    public void Tick(float dt)
    {
        if (dead)
            return;
        if (Game.DecrementTimer(ref curDeathTime, dt))
            Kill();
        // The speed falls by the step, not by the second.
        velocity *= deceleration;
        Transform.Position += new Vector3(velocity * dt, 0);
        Place();
    }

    public void SetVelocity(Vector2 velocity, float deceleration) => (this.velocity, this.deceleration) = (velocity, deceleration);

    void Place()
    {
        if (followTransform.Exists())
            Transform.Position = followTransform.Position + new Vector3(currentDef!.positionOffset, 0);
        Sprite_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(Transform) + currentDef!.sortOrderOffset;
    }

    /// <summary>Ends it as its definition says: by its last clip, by fading, or at once.</summary>
    public void Kill()
    {
        if (dying || dead)
            return;
        dying = true;
        Audio.PlaySound(currentDef!.onDeathSound, worldSoundSource: Transform);
        onKill?.Invoke();
        if (currentDef.endClip is not null)
            Play(End, Die);
        else if (currentDef is { fadesOut: true, fadeTime: > 0 } && Object.ActiveInTree)
            Routines.Start(Utils.TweenRoutines.Fade(Sprite_SpriteRenderer, 1, 0, currentDef.fadeTime, currentDef.fadesOutCurve, finishedAction: Die), Object);
        else
            Die();
    }

    void Die() => dead = true;
}
