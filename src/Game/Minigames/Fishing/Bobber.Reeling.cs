/*
 * Runs the line from the water to the catch, the snap or the return. Tick reads the touch, records
 * it, and then lets at most one of Fight, Strike and Drift act, depending on the shared flags;
 * after that it updates the tension and draws the line. Bitten switches from drifting to the bite,
 * and BiteCR opens the moment for the hook and then starts the fight. A fight ends when the fish
 * flees, when Catch is reached or when BreakLine snaps the line.
 */
namespace Emberway;

/// <summary>The steps of a line that is in the water.</summary>
public sealed partial class Bobber
{
    /// <summary>
    /// One tick: its length in seconds, when it was recorded, and whether the player was reeling.
    /// </summary>
    readonly record struct BobberMovement(float Amount, double TimeStamp, bool Active);

    /// <summary>
    /// Oldest first, so that expired entries can be taken from the front.
    /// </summary>
    readonly Queue<BobberMovement> _bobberMovements = new();

    /// <summary>Seconds of reeling within the recorded time.</summary>
    float _activeTotal;

    /// <summary>
    /// Seconds covered by the queue, with or without reeling. With 1.5 seconds of reeling in 2
    /// recorded seconds, the share is 0.75.
    /// </summary>
    float _actualTotal;

    /// <summary>How much the player has been reeling lately. Each kind of fish likes some of these rates and dislikes others.</summary>
    public BobberMovementRates CurrentMovementRate =>
        _actualTotal <= 0 || _activeTotal <= 0 ? BobberMovementRates.Still
        : _activeTotal / _actualTotal is var part && part <= _data.lowMovement ? BobberMovementRates.Low
        : part < _data.highMovement ? BobberMovementRates.Mid
        : part < 0.999f ? BobberMovementRates.High
        : BobberMovementRates.Constant;

    public void Tick(float dt)
    {
        // Read before Remember, which stores the result for this tick.
        ReadReel();
        Remember(dt);
        if (_returning || _inTheAir)
            _reelingIn = false;
        else if (_fightsOn && currentOccupier is { } fish)
            Fight(fish, dt);
        else if (bite)
            Strike();
        else if (_deployed)
            Drift(dt);
        // The tension counts down: full means a relaxed line, and Fight breaks it at 0. It
        // recovers only in ticks without reeling.
        if (!_deployed)
            _rodTension = _rodTensionMax;
        else if (!_reelingIn)
            _rodTension = MathF.Min(_rodTensionMax, _rodTension + _data.rodRecoveryRate * dt);
        Bobber_TrailEmitter.Tick(dt);
        Sprite_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(Transform, 0);
        // The first case that holds wins, so a bite shows the fight's tension even while the
        // player isn't reeling.
        _rod.DrawAndUpdateFishingLine(
            _inTheAir ? Math.Clamp(1 - _bezierPercent, 0, 1)
            : bite ? TensionPercent
            : _reelingIn ? TrollingTension
            : 0
        );
        FishingManager.UpdateRodTension(TensionPercent);
    }

    /// <summary>Reels in while the screen is touched. An exhausted fish is reeled in automatically.</summary>
    void ReadReel()
    {
        // The previous value lets the sound start only when reeling begins, not in each tick.
        var reeled = _reelingIn;
        // A popup blocks both ways of reeling. The automatic one needs a bite, a running fight and
        // an exhausted fish all at once, and ignores the touch.
        _reelingIn = !UI.IsShowingPopup() && (PrimaryTouch.IsHeld && !UIPointer.IsOnInterface || bite && _fightsOn && currentOccupier is { Exhausted: true });
        if (_reelingIn && !reeled && _deployed && !_returning)
            Audio.PlaySound(SoundFXType.FishingReelInLoop, loopCondition: ReelingLoopContinue);
    }

    bool ReelingLoopContinue(float time) => _reelingIn && _deployed;

    void ResetMovements()
    {
        _bobberMovements.Clear();
        _activeTotal = _actualTotal = 0;
    }

    void Remember(float dt)
    {
        _bobberMovements.Enqueue(new BobberMovement(dt, Clock.Time, _reelingIn));
        _actualTotal += dt;
        _activeTotal += _reelingIn ? dt : 0;
        // With a duration of 2, an entry recorded at 5.0 is dropped once the clock has passed 7.0.
        // Both totals shrink along with the queue, so they needn't be summed again.
        while (_bobberMovements.TryPeek(out var oldest) && oldest.TimeStamp + _data.bobberMoveRecordDuration < Clock.Time)
        {
            _bobberMovements.Dequeue();
            _actualTotal -= oldest.Amount;
            // Repeated adding and subtracting of floats can end slightly below zero, hence the
            // limit.
            _activeTotal = MathF.Max(0, _activeTotal - (oldest.Active ? oldest.Amount : 0));
        }
    }

    void Fight(Fish fish, float dt)
    {
        ShowFishInfo(fish);
        // The fish may have got away by itself since the last tick. This is checked before the
        // reeling, so the bobber comes back even when the screen isn't touched.
        if (fish.state == FishBehavior.Fleeing)
        {
            occupier = default;
            PullIn();
            return;
        }
        // Without reeling the fish gets no closer and the line isn't strained; Tick restores the
        // tension instead.
        if (!_reelingIn)
            return;
        if (_pulling)
        {
            // Only reeling against a pulling fish costs tension. With 10 left and a strength of 4,
            // the line breaks after 2.5 seconds of it.
            _rodTension -= fish.strengthCache * dt;
            if (_rodTension <= 0)
            {
                fish.Flee(FleeingReason.LineBroke);
                BreakLine();
                // Leaves before the fish could still be reeled in or caught in the same tick.
                return;
            }
        }
        fish.GetReeledIn(dt);
        if (fish.FishDistance <= _data.reelDistanceMinimum)
            Catch(fish);
    }

    void ShowFishInfo(Fish fish)
    {
        Hud?.SetFishInfoPosition(FishingManager.UnderTheButtons(fish.HpBarPosition));
        // Counted from the point of the catch, so it reaches 0 there: a distance of 3 with a
        // minimum of 1 is shown as 2.
        Hud?.SetFishDistance(MathF.Max(0, fish.FishDistance - _data.reelDistanceMinimum));
    }

    void Catch(Fish fish)
    {
        PopupCaughtAFish.admiringCatch = true;
        Audio.PlaySound(SoundFXType.FishingPullFish);
        _reelingIn = false;
        // The fish is settled and occupier cleared before PullIn, which makes a fish that it still
        // finds at the bait flee.
        fish.GetCaught();
        occupier = default;
        PullIn();
    }

    /// <summary>A new touch while the bobber is being pulled under sets the hook.</summary>
    void Strike()
    {
        // Holding the screen isn't enough: the touch must begin while the bonus is open, and not
        // on a button. Once niceReel is set, more touches have no effect.
        if (!_bonusIsOpen || niceReel || !PrimaryTouch.WentDown || ScreenHUD.DidClickUiElement() || currentOccupier is not { } fish)
            return;
        FishingManager.NiceReel();
        fish.BonusBite();
    }

    void Drift(float dt)
    {
        // The current moves the bobber whether or not the player reels, and the distance to the
        // hero is measured after that.
        var place = Position.Vec2() + FishingManager.current * dt;
        if (_reelingIn)
        {
            var way = Game.player.Position - place;
            // Close enough to the hero, the empty line comes back. Leaving here also keeps a
            // zero-length vector from being normalized, as long as the minimum isn't negative.
            if (way.Length() <= _data.reelDistanceMinimum)
            {
                PullIn();
                return;
            }
            var direction = Vector2.Normalize(way);
            place += direction * _data.bobberReelInSpeed * dt;
            Bobber_TrailEmitter.EmitPosition = direction * _data.trollingBobberRippleDistance;
        }
        // The current and the reeling can both push the bobber past the edge, so the sum of the
        // two is limited.
        Transform.Position = new Vector3(FishingManager.worldBounds.ClampedPositionInBounds(place), 0);
        // Only the tick in which the touch begins or ends changes the clip; otherwise it would
        // start again in each tick.
        if (_reelingIn && PrimaryTouch.WentDown)
        {
            Bobber_TrailEmitter.EmitEnabled(enabled: true, reset: true);
            Ripple(false);
            Audio.PlaySound(SoundFXType.FishingBobberBloop);
            PlayThen(ANIM_REELINSTART, ANIM_REELINLOOP);
        }
        else if (!_reelingIn && PrimaryTouch.WasReleased)
        {
            Bobber_TrailEmitter.EmitEnabled(false);
            PlayThen(ANIM_REELINEND, ANIM_FLOAT);
        }
    }

    public void Bitten()
    {
        // From now on Tick calls Strike instead of Drift, so the bobber stays in place until the
        // fight begins.
        bite = true;
        Audio.PlaySound(SoundFXType.FishingBite);
        Audio.PlaySound(SoundFXType.FishingTensionLoop, loopCondition: TensionLoopContinue, volumeFunc: TensionVolume, pitchFunc: TensionPitch);
        Bobber_TrailEmitter.EmitEnabled(enabled: true, reset: true);
        Hud?.SetFishControl(FishControlState.Release);
        if (currentOccupier is { } fish)
            ShowFishInfo(fish);
        Hud?.SetFishFightControls(true);
        CameraController.CameraShake(_data.biteShakeAmnt, _data.biteShakeTime);
        // This may stop the calming down before it has reset the intrigue bonus, so the bonus is
        // cleared here.
        striking?.Stop();
        intrigueBonus = 0;
        striking = Game.StartRunCR(BiteCR());
    }

    bool TensionLoopContinue(float time) => _deployed;

    /// <summary>
    /// Silent during a pause, while the loop itself goes on until the bobber is no longer deployed.
    /// </summary>
    float TensionVolume() => Game.IsPaused() ? 0 : TensionPercent * TensionLoudness;

    float TensionPitch() => float.Lerp(_data.lowTensionPitch, _data.highTensionPitch, TensionPercent);

    IEnumerator BiteCR()
    {
        _rodTension = _rodTensionMax;
        Audio.PlayMusic(MusicType.FishingFightsOn, crossFadeTime: 0.001f);
        Play(ANIM_BITE);
        _bonusIsOpen = true;
        // The bonus stays open for as long as the bite clip lasts. The clip must already be
        // playing, because its length is read from the animator.
        yield return Wait.SecondsWhile(Sprite_OrvAnimator.CurrentClipTotalTime, Game.NotPaused);
        (_bonusIsOpen, _fightsOn) = (false, true);
        // A pull that began during the clip only set the flag in Wrangle, so the fish's present
        // state is applied again, now with clip and shake.
        Wrangle(currentOccupier is { state: FishBehavior.HookedFighting });
    }

    /// <summary>Called when the hooked fish begins or stops pulling.</summary>
    public void Wrangle(bool pulling)
    {
        // Stored even before the fight begins; Fight reads it to decide whether reeling costs
        // tension.
        _pulling = pulling;
        // While the bobber is still being pulled under, its own clip keeps playing.
        if (!_fightsOn)
            return;
        Play(pulling ? ANIM_FIGHT : ANIM_NOFIGHT);
        if (pulling)
            CameraController.CameraShake(_data.fightShakeAmnt, _data.fightShakeTime);
    }

    /// <summary>
    /// Does by itself what PullIn and its coroutine would do for the music, the controls and the
    /// report to FishingManager, because a snapped line has no flight back. The rod is damaged and
    /// the lure is lost as well.
    /// </summary>
    void BreakLine()
    {
        FishingManager.ReturnMusicFromFight();
        Audio.PlaySound(SoundFXType.FishingLineSnap);
        FishingManager.DamageRod(_data.lineBreakDurabilityPenalty, true);
        FishingManager.LostLure();
        Hud?.SetFishFightControls(false);
        FinishWithoutPullin();
        FishingManager.ReturnedBobber();
    }
}
