namespace Emberway;

/// <summary>The monster's clips, and the actions that last as long as a clip.</summary>
public sealed partial class Monster
{
    MonsterAnimations? anims;
    bool _doingAction;

    public event Action? startedAction;
    public event Action? endedAction;

    /// <summary>True during an action that mustn't be interrupted; the AI waits meanwhile.</summary>
    public bool DoingAction
    {
        get => _doingAction;
        set
        {
            if (_doingAction == value)
                return;
            (value ? startedAction : endedAction)?.Invoke();
            _doingAction = value;
        }
    }

    public void DoneDoingAction() => DoingAction = false;

    /// <summary>
    /// Returns false when there is no such clip, and calls the callback at once; otherwise the callback is called when the clip ends. A monster whose
    /// shield is broken plays the damaged version of the clip if there is one.
    /// </summary>
    public bool TryPlayAnimation(string animationKey, Action? callBack = null, bool flipOnX = false, bool forcePlay = false)
    {
        if (IsShieldBroken && anims is { hasBlock: true } && DamagedKey(animationKey) is { } damaged && orvAnimator.HasClip(damaged))
            animationKey = damaged;
        if (!orvAnimator.PlayAnimationName(animationKey, forcePlay, 1, flipOnX))
        {
            callBack?.Invoke();
            return false;
        }
        orvAnimator.onFinished = callBack is null ? null : Once(callBack);
        return true;
    }

    /// <summary>A method of its own, because a lambda would make garbage at every call above, also without a callback.</summary>
    Action Once(Action callBack) =>
        () =>
        {
            orvAnimator.onFinished = null;
            callBack();
        };

    /// <summary>A switch instead of string operations, because this is called every step.</summary>
    static string? DamagedKey(string key) =>
        key switch
        {
            MonsterAnimations.IDLE => MonsterAnimations.IDLE_DAMAGED,
            MonsterAnimations.WALK => MonsterAnimations.WALK_DAMAGED,
            MonsterAnimations.MELEEATTACK => MonsterAnimations.MELEEATTACK_DAMAGED,
            MonsterAnimations.MELEEATTACK2 => MonsterAnimations.MELEEATTACK2_DAMAGED,
            MonsterAnimations.RANGEATTACK => MonsterAnimations.RANGEATTACK_DAMAGED,
            _ => null,
        };

    public bool TryPlayAnimations(string animation1, string animation2, Action? callback = null) =>
        TryPlayAnimation(animation1, () => TryPlayAnimation(animation2, callback));

    public bool TryPlayAnimations(string animation1, string animation2, string animation3, Action? callback = null) =>
        TryPlayAnimation(animation1, () => TryPlayAnimations(animation2, animation3, callback));

    /// <summary>Plays a looping clip for standing or walking. Nothing waits for its end, so an interrupted action counts as finished.</summary>
    void PlayLoop(string animation)
    {
        if (TryPlayAnimation(animation))
            DoneDoingAction();
    }

    public void ApplyColorOffset(Vector4 offset) => paletteRenderer.ApplyColorOffset(offset);

    /// <param name="playCount">-1 repeats the animation until it is stopped.</param>
    public void PlayPaletteAnim(AnimPaletteData data, int playCount) => paletteRenderer.PlayPaletteAnim(data, playCount, FinishedPaletteAnim);

    public void PlayPaletteAnim(AnimPaletteData data, float playTime) => paletteRenderer.PlayPaletteAnim(data, playTime, FinishedPaletteAnim);

    public void PlayPaletteAnim(AnimPaletteData data) => paletteRenderer.PlayPaletteAnim(data, FinishedPaletteAnim);

    /// <summary>After any other tint has ended, an elite's glow starts again.</summary>
    void FinishedPaletteAnim()
    {
        if (isElite)
            PlayPaletteAnim(Game.Def.animPaletteDefs.lightPurpleAnim, -1);
    }
}
