namespace Emberway;

/// <summary>
/// The bobber on the line. It flies out, drifts, is reeled in and is taken by a fish. It also runs the fight: the player's reeling, the tension of
/// the line, and when it breaks. There is a single bobber, which is hidden between casts.
/// </summary>
public sealed partial class Bobber : Component
{
    const string ANIM_AIRBORNE = "bobber_airborne";
    const string ANIM_BITE = "bobber_bite";
    const string ANIM_FLOAT = "bobber_float";
    const string ANIM_FIGHT = "bobber_hooked_fight";
    const string ANIM_NOFIGHT = "bobber_hooked_nofight";
    const string ANIM_LAND = "bobber_land";
    const string ANIM_NIBBLE = "bobber_nibble";
    const string ANIM_PULL_IN = "bobber_pullIn";
    const string ANIM_REELINSTART = "bobber_reelInStart";
    const string ANIM_REELINLOOP = "bobber_reelInLoop";
    const string ANIM_REELINEND = "bobber_reelInEnd";
    const string ANIM_SMALL_SHADOW = "bobber_shadow_small";
    const string ANIM_MEDIUM_SHADOW = "bobber_shadow_medium";
    const string ANIM_LARGE_SHADOW = "bobber_shadow_large";

    /// <summary>The tension shown on the rod while the line is reeled in without a fish.</summary>
    const float TrollingTension = 0.11f;

    /// <summary>The volume of the tension sound when the line is about to break.</summary>
    const float TensionLoudness = 0.4f;

    SpriteRenderer Sprite_SpriteRenderer = null!;
    SpriteRenderer Shadow_SpriteRenderer = null!;
    OrvAnimator Sprite_OrvAnimator = null!;
    OrvAnimator Shadow_OrvAnimator = null!;
    TrailEmitter Bobber_TrailEmitter = null!;
    Transform Shadow_T = null!;

    FishingBehaviorData _data = null!;
    FishingRod _rod = null!;
    Living<Fish> occupier;

    /// <summary>True after a fish has bitten.</summary>
    public bool bite;

    /// <summary>True while the bobber floats in the pond, where fish can see it.</summary>
    public bool inWater;

    /// <summary>True when this cast has already been praised, so that it happens once a cast.</summary>
    public bool niceCast;

    /// <summary>True when the well-timed strike of this cast has already been praised.</summary>
    public bool niceReel;

    /// <summary>Added to a fish's curiosity just after the bobber has splashed down.</summary>
    public float intrigueBonus;

    bool _deployed;
    bool _fightsOn;
    bool _pulling;
    bool _bonusIsOpen;
    bool _reelingIn;
    bool _inTheAir;
    bool _returning;
    float _bezierPercent;

    /// <summary>The line's remaining strength; the line breaks at 0. It only falls while the player reels against a pulling fish.</summary>
    float _rodTension;

    float _rodTensionMax;
    Routine? flight;
    Routine? striking;

    /// <summary>The fish that is interested in the bait, nibbles at it or is hooked. All other fish stay away meanwhile.</summary>
    public Fish? currentOccupier => occupier.Value;

    public Vector3 Position => Transform.Position;

    /// <summary>The tension of the line: 0 is slack, 1 is about to break.</summary>
    public float TensionPercent => _rodTensionMax <= 0 ? 0 : 1 - _rodTension / _rodTensionMax * (_rodTension / _rodTensionMax);

    static ScreenHUD? Hud => ScreenHUD.instance.OrNone();

    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    /// <summary>Prepares the bobber for a new stay at a pond.</summary>
    public void SetContent(FishingRod rod)
    {
        (_data, _rod) = (Game.Def.fishingBehavior, rod);
        rod.SyncWithBobber(Transform);
        Shadow_SpriteRenderer.Color = Color.White.WithAlpha(_data.bobberShadowAlpha);
        Bobber_TrailEmitter.EmitEnabled(false);
        Bobber_TrailEmitter.Init(_data.rippleData);
        FinishWithoutPullin();
    }

    public void CaughtInterestOf(Fish fish) => occupier = fish;

    public void LostInterest() => occupier = default;

    /// <summary>True when a fish at that position, with that heading, can see the bobber.</summary>
    public bool CanSeeBobber(Vector2 position, float headingAngle)
    {
        if (!inWater || occupier.Exists)
            return false;
        var way = Position.Vec2() - position;
        if (way.Length() > _data.bobberIntrigueRadius)
            return false;
        var off = MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) * (180 / MathF.PI) - headingAngle, 360);
        return MathF.Abs(off) <= _data.bobberAngleThreshold;
    }

    public void Nibbled()
    {
        Audio.PlaySound(SoundFXType.FishingNibble);
        PlayThen(ANIM_NIBBLE, ANIM_FLOAT);
        Game.DelayedInRun(
            () =>
            {
                Ripple(true);
                CameraController.CameraShake(_data.nibbleShakeAmnt, _data.nibbleShakeTime);
            },
            _data.nibbleShakeDelay
        );
    }

    void Ripple(bool force) => Bobber_TrailEmitter.Dispense(force);

    void Play(string clip)
    {
        Sprite_OrvAnimator.ClearQueued();
        Sprite_OrvAnimator.PlayAnimationName(clip, true);
    }

    void PlayThen(string clip, string next)
    {
        Play(clip);
        Sprite_OrvAnimator.PlayQueuedAnimationName(next);
    }

    /// <summary>Hides the bobber at once, whatever state it is in.</summary>
    public void FinishWithoutPullin()
    {
        flight?.Stop();
        striking?.Stop();
        _rod.UpdateDynamicVisual(0);
        _rod.SetLineVisibility(false);
        occupier = default;
        (_fightsOn, _deployed, bite, _pulling, inWater, _inTheAir, _returning, _reelingIn, _bonusIsOpen) = (
            false,
            false,
            false,
            false,
            false,
            false,
            false,
            false,
            false
        );
        Bobber_TrailEmitter.EmitEnabled(false);
        Object.SetActive(false);
    }
}

/// <summary>How much of the last few seconds the player has spent reeling.</summary>
[Flags]
public enum BobberMovementRates
{
    Indifferent = 0,
    Still = 1,
    Low = 2,
    Mid = 4,
    High = 8,
    Constant = 16,
}
