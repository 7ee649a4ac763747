namespace Emberway;

/// <summary>Plays animations of the interface by their type, on the sprite beside it.</summary>
public sealed class OrvUIAnim : Component
{
    readonly Queue<UIAnimationType> _queuedAnimations = [];

    UIAnimation? anim;

    /// <summary>Begins whenever the object is switched on; NONE begins nothing.</summary>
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

    /// <summary>In place of what plays now. An object that is switched off is switched on for it.</summary>
    public void PlayAnimation(UIAnimationType type)
    {
        StopAnimation();
        animationType = type;
        if (Object.ActiveInTree)
            Begin();
        else
            Object.SetActive(true);
    }

    /// <summary>Ends it and shows nothing.</summary>
    public void StopAnimation()
    {
        if (anim is null)
            return;
        UIAnimationManager.RemoveAniamtion(anim);
        anim = null;
        SetSprite("");
    }

    /// <summary>Ends it; the picture stays.</summary>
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

    /// <summary>Takes the atlas, the colour and the first frame of a row.</summary>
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
