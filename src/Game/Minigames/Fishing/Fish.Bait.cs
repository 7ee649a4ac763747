namespace Emberway;

/// <summary>How a fish reacts to the bait: it notices it, comes closer, nibbles and finally bites.</summary>
public sealed partial class Fish
{
    float _biteChance;

    /// <summary>Seconds since the current approach to the bait began.</summary>
    float _nibbleTime;

    bool _baitSighted;

    /// <summary>True when the bait of this cast landed on the fish. Its interest then doesn't count as a good cast.</summary>
    bool _startledThisCast;

    /// <summary>How much the fish likes the lure at its current depth and with the current reeling.</summary>
    float CurrentPreference
    {
        get
        {
            var liking = _submerged ? _lurePreferenceUnderwater : _lurePreferenceSurface;
            return (_movementPreference & _bobber.CurrentMovementRate) != 0 ? liking : liking * _def.wrongActivityPenalty;
        }
    }

    /// <summary>Returns true when the fish has decided to go for the bait, which is then reserved for it.</summary>
    bool CheckForBait(float dt)
    {
        var curiosity = Drive(BehaviorDrive.Curiosity);
        if (!_bobber.CanSeeBobber(Place, Fish_T.Rotation))
        {
            curiosity.TickDown(dt, _def.curosityDepletionRate);
            _baitSighted = false;
            return false;
        }
        if (!_baitSighted)
        {
            curiosity.value += _data.noticeLureIntrigueBonus + _bobber.intrigueBonus;
            if (_bobber.intrigueBonus > 0 && !_startledThisCast && Vector2.Distance(Place, _bobber.Position.Vec2()) < _data.greatCastDistance)
                FishingManager.NiceCast();
        }
        _baitSighted = true;
        if (!curiosity.Tick(CurrentPreference * dt))
            return false;
        _bobber.CaughtInterestOf(this);
        BobberLockon();
        SetState(FishBehavior.Baited);
        return true;
    }

    void BobberLockon() => goalPoint = _bobber.Position;

    void Nibble()
    {
        if (!AtGoal())
        {
            if (_nibbleTime > _data.nibblingLoseInterestTime || _currentDistanceToGoal > _data.nibbleLoseInterestDistance)
                LoseInterest();
            return;
        }
        (_speed, _nibbleTime) = (0, 0);
        if (!PotentialBite())
        {
            _bobber.Nibbled();
            SetState(FishBehavior.BackingOff);
            return;
        }
        var curiosity = Drive(BehaviorDrive.Curiosity);
        if (Rng.Value * _data.loseInterestChanceThreshold < curiosity.minRange + CurrentPreference + curiosity.rate)
        {
            Bite();
            return;
        }
        (_biteChance, _speedFactor) = (0, _data.baseSpeedFactor);
        _bobber.Nibbled();
        LoseInterest();
    }

    /// <summary>Each nibble raises the chance of a bite.</summary>
    bool PotentialBite()
    {
        _biteChance += Rng.Value + _biteChance * _data.compoundingBiteChance;
        return _biteChance >= _data.biteThreshold;
    }

    void LoseInterest()
    {
        Drive(BehaviorDrive.Curiosity).Reset();
        goalPoint = FishingManager.RandomLocationWithinCurrentFishingNook();
        SetState(FishBehavior.Wander);
        _bobber.LostInterest();
    }

    void Bite()
    {
        _biteDistance = Vector2.Distance(Place, Game.player.Position);
        PlayClip(FishAnimations.ANIM_FIGHT);
        Audio.PlaySound(SoundFXType.FishingFightingSplashLoop, loopCondition: FightLoopContinue, worldSoundSource: Fish_T);
        var (aggression, pacifism) = (Drive(BehaviorDrive.Aggression).minRange, Drive(BehaviorDrive.Pacifism).minRange);
        var pulls = !Exhausted && aggression >= Rng.Value * (aggression + pacifism);
        SetState(pulls ? FishBehavior.HookedFighting : FishBehavior.HookedReeling);
        _bobber.Bitten();
    }

    bool FightLoopContinue(float time) => state is FishBehavior.HookedFighting or FishBehavior.HookedReeling && !_caught && Object.ActiveInTree;

    /// <summary>
    /// Called when the bait hits the water. Fish that are too close are startled, and lose some health, which makes them easier to land.
    /// </summary>
    public void StartleCheck()
    {
        _startledThisCast = false;
        if (_falling || state == FishBehavior.Fleeing || Vector2.Distance(Place, _bobber.Position.Vec2()) >= _data.bobberLandStartleRadius)
            return;
        Drive(BehaviorDrive.Restlessness).Reset();
        goalPoint = FishingManager.RandomLocationWithinCurrentFishingNook();
        SetState(FishBehavior.Wander);
        Drive(BehaviorDrive.Curiosity).value = Drive(BehaviorDrive.Lethargy).value = 0;
        (_startledThisCast, _speed) = (true, _data.fishTopSpeed);
        _health -= _maxHealth * _data.fishStartleHealthHit;
        if (++_hitCounter >= _data.fishFighterCount)
            PlayerManager.playerAchievements.ModProgress(Achieve.FishFighter, 1);
        Audio.PlaySound(SoundFXType.FishingGrumbleHit);
        ShowOnFish(GenEffectType.FishHit);
    }

    void ShowOnFish(GenEffectType type) => Game.CreateGenEffect(Place, type).SetParentAndOffset(Fish_T, Fish_T.Position);
}
