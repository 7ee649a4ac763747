/*
 * Moves the bobber out along the cast and back to the hero, one coroutine for each way.
 * CastToPoint resets the flags of the previous cast and starts CastCR, which ends in Land when the
 * arc's end lies within the pond, and otherwise in PullIn. PullIn ends a bite and starts PullInCR,
 * which flies the bobber back, clears the remaining flags, tells FishingManager and hides the
 * object. The reeling code reads the same flags in each tick to choose what the line does, so the
 * order in which they change matters.
 */
namespace Emberway;

/// <summary>The bobber's flight along the arc of the cast, and its way back to the hero.</summary>
public sealed partial class Bobber
{
    public void CastToPoint(Bezier2 castArc)
    {
        // The maximum is read again at each cast, so a rod of another level counts from the next
        // cast on.
        _rodTension = _rodTensionMax = FishingManager.GetRodUpgradeLevel().tensionRating;
        (niceCast, niceReel, _deployed, _fightsOn, _pulling, bite, _returning) = (false, false, false, false, false, false, false);
        occupier = default;
        // PullInCR deactivates the object at the end of each return.
        Object.SetActive(true);
        flight = Game.StartRunCR(CastCR(castArc));
    }

    IEnumerator CastCR(Bezier2 arc)
    {
        Bobber_TrailEmitter.EmitEnabled(false);
        _rod.SetLineVisibility(true);
        Play(ANIM_AIRBORNE);
        (_inTheAir, _bezierPercent) = (true, 0);
        Audio.PlaySound(SoundFXType.FishingCastingWhiz, loopCondition: ContinueCastWhizLoop, volumeFunc: CastVolume, pitchFunc: CastPitch);
        // At least one clock step, so that an arc without length doesn't lead to a division by
        // zero. An arc of length 6 at speed 3 takes 2 seconds.
        var duration = MathF.Max(arc.Length / _data.castSpeed, Clock.StepLength);
        // While the game is paused the time grows by 0: the coroutine goes on, but the bobber
        // stays where it is.
        for (var time = 0f; time < duration; time += Game.IsPaused() ? 0 : Game.dt)
        {
            _bezierPercent = time / duration;
            // The second point moves straight from start to end and serves as the ground below the
            // bobber, so the arc's rise above it sets the size of the shadow.
            Place(arc.Evaluate(_bezierPercent), Vector3.Lerp(arc.A, arc.C, _bezierPercent));
            yield return null;
        }
        // The loop stops before the fraction reaches 1, so the end point is set explicitly.
        _bezierPercent = 1;
        Place(arc.C, arc.C);
        Shadow_T.SetActive(false);
        // Cleared before the branch below, because PullIn does nothing while the bobber is in the
        // air. It also ends the whizzing sound.
        _inTheAir = false;
        Audio.PlaySound(SoundFXType.FishingBobberHitWater);
        if (FishingManager.PointWithinNook(arc.C))
            Land();
        else
            PullIn();
    }

    bool ContinueCastWhizLoop(float time) => _inTheAir;

    /// <summary>
    /// The fraction runs from 0 to 1 during the cast, so the sound goes from the high-arc value to
    /// the low-arc one.
    /// </summary>
    float CastVolume() => float.Lerp(_data.highCastArcVolume, _data.lowCastArcVolume, _bezierPercent);

    float CastPitch() => float.Lerp(_data.highCastArcPitch, _data.lowCastArcPitch, _bezierPercent);

    void Land()
    {
        PlayThen(ANIM_LAND, ANIM_FLOAT);
        (_deployed, inWater, intrigueBonus) = (true, true, _data.bobberLandIntrigueBonus);
        // Tick records touches during the flight too; without this they would count towards the
        // reeling rate in the water.
        ResetMovements();
        FishingManager.StartleCheck();
        Ripple(true);
        Hud?.SetFishControl(FishControlState.PullIn);
        // The calming down and the bite share this handle, so Bitten and PullIn can stop whichever
        // is running.
        striking = Game.StartRunCR(CalmDownCR());
    }

    IEnumerator CalmDownCR()
    {
        yield return Wait.SecondsWhile(_data.bobberLandIntrigueTime, Game.NotPaused);
        intrigueBonus = 0;
    }

    /// <summary>Pulls the bobber in. A fish at the bait gets away.</summary>
    public void PullIn()
    {
        // A second call during the return would start another flight back.
        if (_returning || _inTheAir)
            return;
        striking?.Stop();
        (_returning, _bonusIsOpen, _reelingIn, intrigueBonus) = (true, false, false, 0);
        Bobber_TrailEmitter.EmitEnabled(false);
        Hud?.SetFishFightControls(false);
        _rodTension = _rodTensionMax;
        // The bite flag stays set until the bobber is back, so it still tells here whether the
        // fight music was started.
        if (bite)
            FishingManager.ReturnMusicFromFight();
        currentOccupier?.Flee(FleeingReason.PulledOut);
        occupier = default;
        flight = Game.StartRunCR(PullInCR());
    }

    IEnumerator PullInCR()
    {
        inWater = false;
        Bobber_TrailEmitter.EmitPosition = Vector2.Zero;
        Ripple(true);
        Hud?.SetFishControl(FishControlState.Disabled);
        // A bobber that missed the pond was never deployed, so it flies back without the clip for
        // leaving the water.
        if (_deployed)
        {
            Play(ANIM_PULL_IN);
            yield return Wait.SecondsWhile(Sprite_OrvAnimator.CurrentClipTotalTime, Game.NotPaused);
            Play(ANIM_AIRBORNE);
        }
        (_pulling, _deployed, _fightsOn) = (false, false, false);
        // The hero's position is taken once, when the flight back begins.
        yield return CastPullIn(Position.Vec2(), Game.player.Position);
        bite = _returning = false;
        FishingManager.ReturnedBobber();
        Object.SetActive(false);
        _rod.UpdateDynamicVisual(0);
    }

    IEnumerator CastPullIn(Vector2 from, Vector2 to)
    {
        Audio.PlaySound(SoundFXType.FishingPullInBobber);
        var duration = MathF.Max(Vector2.Distance(from, to) / _data.castSpeed, Clock.StepLength);
        for (var time = 0f; time < duration; time += Game.IsPaused() ? 0 : Game.dt)
        {
            var ground = Vector2.Lerp(from, to, time / duration);
            // The curve gives the share of the peak height: 0.5 with a peak of 2 lifts the bobber
            // by 1. Without a curve the elapsed fraction is used.
            var height = (_data.bobberArcCurve is { Length: > 0 } arc ? arc.Evaluate(time / duration) : time / duration) * _data.bobberPullInPeakY;
            Place(new Vector3(ground.AddY(height), 0), new Vector3(ground, 0));
            yield return null;
        }
        Audio.PlaySound(SoundFXType.FishingBobberReturned);
        Shadow_T.SetActive(false);
        _rod.SetLineVisibility(false);
    }

    /// <summary>Places the bobber and its shadow. The higher the bobber is, the smaller is the shadow.</summary>
    void Place(Vector3 place, Vector3 ground)
    {
        Transform.Position = place;
        Shadow_T.SetActive(true);
        Shadow_T.Position = ground;
        SetShadowSizeFromHeight(place.Y - ground.Y);
    }

    /// <summary>
    /// A height equal to a limit gets the larger shadow. With limits 1 and 2, a height of 1 gives
    /// the large one, 1.5 the medium one and 2.5 the small one.
    /// </summary>
    void SetShadowSizeFromHeight(float height) =>
        Shadow_OrvAnimator.PlayAnimationName(
            height <= _data.bobberMidHeight ? ANIM_LARGE_SHADOW
            : height <= _data.bobberMaxHeight ? ANIM_MEDIUM_SHADOW
            : ANIM_SMALL_SHADOW
        );
}
