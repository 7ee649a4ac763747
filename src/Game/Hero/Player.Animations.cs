/*
 * Starts clips on the body and on each piece of gear that isn't empty, so that the layers stay in
 * step, or on the super form while one is active. While clips play, their frames trigger sounds
 * and messages to the hero's object. When a clip ends, OnFinishedAnimation settles the swing and
 * the attack chain and then sends him back to running, which makes Run the state that other clips
 * return to.
 */
namespace Emberway;

/// <summary>Plays the hero's clips: body and gear move together, and super forms have clips of their own.</summary>
public sealed partial class Player
{
    public const string ANIM_IDLE = "Idle";
    public const string ANIM_RUN = "Run";
    public const string ANIM_ATTACK = "Attack";
    public const string ANIM_ATTACK_2 = "attack_2";
    public const string ANIM_DEATH = "death";
    public const string ANIM_DEATH_LAUNCH = "deathLaunch";
    public const string ANIM_STUNNED = "stunned";
    public const string ANIM_SLEEP = "sleep";
    public const string ANIM_GUARD = "guard";
    public const string ANIM_DODGE = "dodge";
    public const string ANIM_CHEER = "cheer";

    /// <summary>The clips that a super form plays instead of the hero's own; all others are ignored.</summary>
    static readonly Dictionary<string, string> _regularAnimationToSuperAnimationMap = new()
    {
        [ANIM_IDLE] = SuperAnimationRefs.ANIM_IDLE,
        ["move_lanes"] = SuperAnimationRefs.ANIM_LANE_SWAP_LEFT,
        ["move_lanes_2"] = SuperAnimationRefs.ANIM_LANE_SWAP_RIGHT,
        [ANIM_RUN] = SuperAnimationRefs.ANIM_RUN,
        [ANIM_DODGE] = SuperAnimationRefs.ANIM_DODGE,
    };

    /// <summary>The clip that plays while the hero stands.</summary>
    public string currentIdleAnimName = ANIM_IDLE;

    public string CurrentAnimation => Body_OrvAnimator.CurrentAnimation;

    public bool InIdleAnimation => CurrentAnimation == currentIdleAnimName;

    public bool InRunAnimation => CurrentAnimation == ANIM_RUN;

    /// <summary>
    /// The share of top speed: 6 of 8 gives 0.75. A top speed of 0 gives 0 instead of a division by
    /// zero.
    /// </summary>
    public float CurrentRunSpeedAnimationMult => maxPlayerSpeed > 0 ? finalVelocity / maxPlayerSpeed : 0;

    /// <summary>
    /// Asking for Run is therefore right even when he stands still: the clip itself switches to a
    /// standing one. Both lambdas read the hero's state when they are called, not when they are
    /// set, and stun wins over sleep.
    /// </summary>
    void StandInsteadOfRunning(OrvAnimationClip? run)
    {
        if (run is null)
            return;
        run.alternateAnimationCheck = () => finalVelocity <= 0;
        run.alternateAnimation = () =>
            isStunned ? ANIM_STUNNED
            : isSleeping ? ANIM_SLEEP
            : currentIdleAnimName;
    }

    /// <summary>
    /// In a super form forcePlay and speedMultiplier have no effect, and a clip missing from the
    /// map returns null and plays nothing. Callers must expect null.
    /// </summary>
    public OrvAnimationClip? PlayAnimation(string anim, bool forcePlay = false, float speedMultiplier = 1)
    {
        if (!IsSuperActive())
            return PlayAnimation(_allGear, Body_OrvAnimator, anim, forcePlay, speedMultiplier, false);
        return _regularAnimationToSuperAnimationMap.TryGetValue(anim, out var ofSuper) ? PlaySuperAnimation(ofSuper, 1) : null;
    }

    /// <summary>
    /// Needs no Player, so any body and gear can be passed in. The clip returned is the body's;
    /// those of the gear are discarded.
    /// </summary>
    public static OrvAnimationClip? PlayAnimation(Gear[] allGear, OrvAnimator body, string animation, bool forcePlay, float speedMultiplier, bool ignoreAlt)
    {
        body.PlayAnimationName(animation, out var clip, forcePlay, speedMultiplier, ignoreAlternate: ignoreAlt);
        foreach (var gear in allGear)
        {
            if (!gear.IsEmpty())
                gear.orvAnimator.PlayAnimationName(animation, out _, forcePlay, speedMultiplier, ignoreAlternate: ignoreAlt);
        }
        return clip;
    }

    /// <summary>Shows one frame of a clip and stays on it. A layer without the clip isn't changed.</summary>
    public static void SetAnimationFrame(Gear[] allGear, OrvAnimator body, string animation, int frame, bool forcePlay, float speedMultiplier)
    {
        // The local function plays the clip first, since the frame number only has meaning within
        // that clip, and then stops it so that the frame stays.
        Hold(body);
        foreach (var gear in allGear)
        {
            if (!gear.IsEmpty())
                Hold(gear.orvAnimator);
        }

        void Hold(OrvAnimator animator)
        {
            if (!animator.PlayAnimationName(animation, forcePlay, speedMultiplier))
                return;
            animator.Stop();
            animator.SetFrame(frame);
        }
    }

    public void SetAnimationSpeed(float speed)
    {
        // The foot effect gets the same speed as the body, so that the two don't drift apart.
        Body_OrvAnimator.speed = FootEffectFG_OrvAnimator.speed = speed;
        foreach (var gear in _allGear)
        {
            if (!gear.IsEmpty())
                gear.orvAnimator.speed = speed;
        }
    }

    public void ClearQueueAnimation()
    {
        Body_OrvAnimator.ClearQueued();
        foreach (var gear in _allGear)
        {
            if (!gear.IsEmpty())
                gear.orvAnimator.ClearQueued();
        }
    }

    void OnAnimationEnterFrame(OrvAnimationClip clip, OrvAnimationFrame frame, int frameIndex)
    {
        // An animator that draws from a sheet, as the hero's body does, plays no sounds itself.
        Audio.PlaySound(frame.soundEffect);
        // The text in the frame's data is the name of a message, so renaming a method that
        // receives one breaks the clips that name it.
        Say(frame.enterData);
    }

    void OnAnimationExitFrame(OrvAnimationClip clip, OrvAnimationFrame frame, int frameIndex) => Say(frame.exitData);

    void Say(OrvAnimationFrameData data)
    {
        if (!string.IsNullOrEmpty(data.stringValue))
            Object.SendMessage(data.stringValue);
    }

    /// <summary>After any clip the hero continues to run.</summary>
    void OnFinishedAnimation(string animName, string animationKey)
    {
        // Read before the calls below, which may clear the state of the swing.
        var swung = _isNormalAttack || animName is ANIM_ATTACK or ANIM_ATTACK_2;
        var hit = ClearWeaponColliderInfo();
        // A chain goes on only while its swings hit. A chained swing that struck nothing starts
        // the chain over; a plain swing leaves it alone.
        if (!hit && curAttackChainPhase is not null)
            attackChain.Reset();
        curAttackChainPhase = null;
        // When FinishSwing returns true, neither the run clip nor a waiting free cast follows in
        // this call.
        if (swung && FinishSwing())
            return;
        // The death clips are left out so that a dead hero doesn't get up and run.
        if (animName is not (ANIM_RUN or ANIM_DEATH or ANIM_DEATH_LAUNCH))
            PlayAnimation(ANIM_RUN);
        // Comes after the return to Run, so that the run clip doesn't replace a clip started by
        // the cast.
        if (_freeCastWaits && IsAlive())
            CastRandomAbilityForFree();
    }

    /// <summary>Plays only when the hero isn't doing anything else.</summary>
    public OrvAnimationClip? PlayCheerAnimation() => IsSuperNotActive() && CurrentAnimation is ANIM_RUN or ANIM_IDLE ? PlayAnimation(ANIM_CHEER) : null;

    public void PlayForwardCheer(float time, Action? onFinished) => PlayAnimForTime(time, "loading_dance", onFinished);

    /// <summary>
    /// The routine is started on the hero's Object.
    /// </summary>
    public Routine PlayAnimForTime(float time, string animationName, Action? onFinished) =>
        Routines.Start(PlayAnimForTimeCR(time, animationName, onFinished), Object);

    /// <summary>If another clip interrupts it, the clip starts again until the time is over.</summary>
    public IEnumerator PlayAnimForTimeCR(float time, string animationName, Action? onFinished)
    {
        // With a time of 0 or less the loop is skipped and onFinished is called at once.
        for (var left = time; left > 0; left -= Game.dt)
        {
            if (Body_OrvAnimator.CurrentAnimationKey != animationName)
                PlayAnimation(animationName);
            // The routine waits here during a pause, so paused time isn't taken from what is left.
            yield return Wait.Until(Game.NotPaused);
        }
        onFinished?.Invoke();
    }
}
