namespace Emberway;

/// <summary>Plays interface animations by type on the sprite of the same object.</summary>
public sealed class OrvUIAnim : Component
{
    readonly Queue<UIAnimationType> _queuedAnimations = [];

    UIAnimation? anim;

    /// <summary>Starts whenever the object is activated; NONE starts nothing.</summary>
    public UIAnimationType animationType = UIAnimationType.NONE;

    public Action? onAnimationFinished;

    public bool makePixelPerfect = true;

    public UISprite? sprite;

    public UIAnimationType AnimationType
    {
        set => PlayAnimation(value);
    }

    public bool HasQueuedAnimation => _queuedAnimations.Count > 0;

    protected override void OnCreate() => CacheSprite();

    protected override void OnEnable()
    {
        if (animationType != UIAnimationType.NONE && anim is null)
            Begin();
    }

    protected override void OnDisable() => Stop();

    void Begin()
    {
        anim = UIAnimationManager.RegisterAnimation(animationType, this);
        if (anim is not null)
            anim.onFinishCallback = onAnimationFinished;
    }

    /// <summary>Replaces the current animation, and activates the object when it is inactive.</summary>
    public void PlayAnimation(UIAnimationType type)
    {
        StopAnimation();
        animationType = type;
        if (Object.ActiveInTree)
            Begin();
        else
            Object.SetActive(true);
    }

    /// <summary>Stops the animation and hides the sprite.</summary>
    public void StopAnimation()
    {
        if (anim is null)
            return;
        UIAnimationManager.RemoveAniamtion(anim);
        anim = null;
        SetSprite("");
    }

    /// <summary>Stops the animation; the current frame stays visible.</summary>
    public void Stop()
    {
        if (anim is not null)
            anim.state = UIAnimation.State.Dead;
        anim = null;
    }

    public void SetSprite(string spriteName)
    {
        CacheSprite();
        if (sprite is null)
            return;
        sprite.Sprite = spriteName;
        if (makePixelPerfect)
            sprite.MakePixelPerfect();
        sprite.UpdateAnchors();
    }

    /// <summary>Applies the atlas, the colour and the first frame of a definition.</summary>
    internal void Wear(UIAnimationDef def, string first)
    {
        CacheSprite();
        if (sprite is null)
            return;
        if (def.Atlas is { } atlas && sprite.Atlas != atlas)
        {
            sprite.Sprite = "";
            sprite.Atlas = atlas;
        }
        SetSprite(first);
        if (def.makePixelPerfect)
            sprite.MakePixelPerfect();
        sprite.Color = def.colorTint;
    }

    public void ChangeAnimationSwitchRate(float switchRate) => anim?.SetSwitchRate(switchRate);

    public void QueueAnimation(UIAnimationType type) => _queuedAnimations.Enqueue(type);

    public UIAnimationType GetQueuedAnimationType() => _queuedAnimations.Dequeue();

    public void Pause(bool paused) => anim?.Pause(paused);

    public void SetFrame(int frame) => anim?.SetFrame(frame);

    public void CacheSprite() => sprite ??= Object.Get<UISprite>();
}
