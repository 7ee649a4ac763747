namespace Emberway;

/// <summary>Its clips, and the actions that last as long as a clip.</summary>
public sealed partial class Monster
{
    MonsterAnimations? anims;
    bool _doingAction;

    public event Action? startedAction;
    public event Action? endedAction;

    /// <summary>It is in the middle of something that mustn't be interrupted: planning waits.</summary>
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
    /// False when there is no such clip; the callback is then called at once, else once at the clip's end. With its shield gone, a monster
    /// plays the damaged form of the clip where it has one.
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
        orvAnimator.onFinished = callBack is null
            ? null
            : () =>
            {
                orvAnimator.onFinished = null;
                callBack();
            };
        return true;
    }

    /// <summary>Written out, for this is asked for on every step.</summary>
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

    /// <summary>Stands or walks: nobody waits for that to end, so an action that it cuts off is over.</summary>
    void PlayLoop(string animation)
    {
        if (TryPlayAnimation(animation))
            DoneDoingAction();
    }

    public void ApplyColorOffset(Vector4 offset) => paletteRenderer.ApplyColorOffset(offset);

    /// <param name="playCount">-1 has no end.</param>
    public void PlayPaletteAnim(AnimPaletteData data, int playCount) => paletteRenderer.PlayPaletteAnim(data, playCount, FinishedPaletteAnim);

    public void PlayPaletteAnim(AnimPaletteData data, float playTime) => paletteRenderer.PlayPaletteAnim(data, playTime, FinishedPaletteAnim);

    public void PlayPaletteAnim(AnimPaletteData data) => paletteRenderer.PlayPaletteAnim(data, FinishedPaletteAnim);

    /// <summary>After every other tint an elite glows again.</summary>
    void FinishedPaletteAnim()
    {
        if (isElite)
            PlayPaletteAnim(Game.Def.animPaletteDefs.lightPurpleAnim, -1);
    }
}
