/*
 * Runs the fish as a state machine: Act does the work of the current state for one time step, and
 * SetState switches state and applies the speed, clip and goal that the new one starts with. Bait
 * leads from Wander or Still to Baited, then Nibbling, with BackingOff between nibbles. Once
 * hooked, the fish alternates between HookedReeling and HookedFighting as its Aggression and
 * Pacifism drives fill, and the bobber is told of each switch made here. Fleeing is left only by
 * despawning after the dive.
 */
namespace Emberway;

/// <summary>What the fish does in each state, and when it changes to another.</summary>
public sealed partial class Fish
{
    /// <summary>The distance at which a fighting fish chooses the next point to pull towards.</summary>
    const float FightReach = 30;

    /// <summary>Seconds that the fish has fought without being reeled in.</summary>
    float _ignoredTimer;

    /// <summary>Counts up until the fish chooses a new point to pull towards.</summary>
    float _struggleToPointTime;

    void Act(float dt)
    {
        switch (state)
        {
            case FishBehavior.Wander:
                Swim(dt);
                // CheckForBait has already set the goal and the Baited state. Going on could
                // overwrite that goal with a random one, or put the fish into Still while the
                // bobber is reserved for it.
                if (CheckForBait(dt))
                    return;
                if (AtGoal())
                    goalPoint = FishingManager.RandomLocationWithinCurrentFishingNook();
                if (Drive(BehaviorDrive.Lethargy).Tick(dt))
                    SetState(FishBehavior.Still);
                break;
            case FishBehavior.Still:
                if (!CheckForBait(dt) && Drive(BehaviorDrive.Restlessness).Tick(dt))
                    SetState(FishBehavior.Wander);
                break;
            case FishBehavior.Baited:
                FaceTowardsGoal(dt);
                if (Drive(BehaviorDrive.Hunger).Tick(dt))
                    SetState(FishBehavior.Nibbling);
                break;
            case FishBehavior.Nibbling:
                _nibbleTime += dt;
                // The goal is refreshed before swimming because the bobber can move, and Nibble
                // measures its distance to this same goal.
                BobberLockon();
                Swim(dt);
                Nibble();
                break;
            case FishBehavior.BackingOff:
                FaceTowardsGoal(dt);
                Accelerate(dt);
                // Whichever comes first decides: a filled Hunger drive starts the next nibble at
                // once, while enough distance sends the fish back to Baited to wait for it.
                if (Drive(BehaviorDrive.Hunger).Tick(dt))
                    SetState(FishBehavior.Nibbling);
                else if (AtGoalDistance())
                    SetState(FishBehavior.Baited);
                break;
            case FishBehavior.HookedReeling:
                BeDragged(dt);
                if (!Exhausted && Drive(BehaviorDrive.Aggression).Tick(dt))
                {
                    _bobber.Wrangle(true);
                    SetState(FishBehavior.HookedFighting);
                }
                break;
            case FishBehavior.HookedFighting:
                Fight(dt);
                break;
            case FishBehavior.Fleeing:
                FaceTowardsGoal(dt);
                break;
        }
    }

    void Swim(float dt)
    {
        FaceTowardsGoal(dt);
        Accelerate(dt);
        DynamicWanderSpeed();
    }

    void BeDragged(float dt)
    {
        if (Exhausted)
            PlayClip(FishAnimations.ANIM_COAST);
        FaceTowardsGoal(_data.fightRotationBonus * dt);
        HoldBobberInMouth();
        Accelerate(dt);
    }

    void Fight(float dt)
    {
        // GetReeledIn sets this timer back to 0, so only an unbroken stretch without reeling
        // reaches the tolerance.
        if (_ignoredTimer >= _def.hookedIgnoredTolerance)
        {
            FishingManager.ReturnMusicFromFight();
            Flee(FleeingReason.Ignored);
            return;
        }
        _ignoredTimer += dt;
        BeDragged(dt);
        // Pacifism stands first so that it ticks even in the step where exhaustion ends the fight.
        if (Drive(BehaviorDrive.Pacifism).Tick(dt) || Exhausted)
        {
            // Half of the ignored time carries over into the next fight: after 4 seconds without
            // reeling, the fish resumes with 2 already counted.
            _ignoredTimer /= 2;
            _bobber.Wrangle(false);
            SetState(FishBehavior.HookedReeling);
            return;
        }
        // Added per step, not per second, like the interval.
        _struggleToPointTime += Drive(BehaviorDrive.Aggression).rate;
        if (_struggleToPointTime < _data.fightingPointChangeInterval)
            return;
        // Subtracting keeps the overshoot. With an interval of 10 and a total of 10.5, the next
        // count starts at 0.5.
        _struggleToPointTime -= _data.fightingPointChangeInterval;
        GetFightPoint();
    }

    /// <summary>Chooses a point away from the hero, at a random angle.</summary>
    void GetFightPoint()
    {
        var away = Place - Game.player.Position;
        // For a fish 40 units straight above the hero, the goal lies 70 units above, shifted
        // sideways by up to 30 either way.
        goalPoint = new Vector3(Place + Vector2.Normalize(away) * FightReach + new Vector2(Rng.Range(-FightReach, FightReach), 0), 0);
    }

    void SetState(FishBehavior next)
    {
        // An exhausted fish no longer pulls.
        if (next == state || next == FishBehavior.HookedFighting && Exhausted)
            return;
        // Must be set before the switch, because DashOff calls BeginSubmerge, which reads the
        // state to decide whether the fish fades out completely.
        state = next;
        switch (next)
        {
            case FishBehavior.Wander:
                _speedFactor = _data.baseSpeedFactor;
                PlayClip(FishAnimations.ANIM_WANDER);
                break;
            case FishBehavior.Still:
                PlayClip(FishAnimations.ANIM_COAST, 1);
                break;
            case FishBehavior.Baited:
                // Surfacing also makes CurrentPreference use the surface liking, which then counts
                // in the bite roll of Nibble.
                PlayClip(FishAnimations.ANIM_WANDER, 1);
                if (_submerged)
                    Surface();
                break;
            case FishBehavior.Nibbling:
                _nibbleTime = 0;
                _speedFactor = _data.nibblingSpeedFactor;
                PlayClip(FishAnimations.ANIM_WANDER);
                break;
            case FishBehavior.BackingOff:
                (_speed, _speedFactor) = (0, _data.backAwaySpeedFactor);
                PlayClip(FishAnimations.ANIM_COAST, 1);
                break;
            case FishBehavior.HookedReeling:
                _speedFactor = _data.reelInSpeedFactor;
                // Only the speed changes here, so the clip already playing goes on until BeDragged
                // finds the fish exhausted.
                Sprite_OrvAnimator.speed = _data.hookedNotFightingAnimSpeed;
                goalPoint = Game.player.Transform.Position;
                break;
            case FishBehavior.HookedFighting:
                (_speedFactor, _struggleToPointTime) = (_data.baseSpeedFactor, 0);
                PlayClip(FishAnimations.ANIM_FIGHT, _data.fightingAnimSpeed);
                GetFightPoint();
                break;
            case FishBehavior.Fleeing:
                DashOff();
                break;
        }
    }

    /// <summary>The fish turns round on the spot and flees.</summary>
    void DashOff()
    {
        if (fledReason != FleeingReason.FishGod)
            Audio.PlaySound(SoundFXType.FishingFishFlee);
        PlayClip(FishAnimations.ANIM_FIGHT, 1);
        // The turn comes first because the goal is taken from the new heading, which puts it 1000
        // units straight ahead.
        Fish_T.Rotation += 180;
        goalPoint = Fish_T.Position + new Vector3(Fish_T.Right * 1000, 0);
        _speed = _data.fishTopSpeed;
        BeginSubmerge();
    }

    void PlayClip(string clip, float speed = 0)
    {
        Sprite_OrvAnimator.PlayAnimationName(clip);
        // A speed of 0, the default, leaves the animator's speed as it was.
        if (speed > 0)
            Sprite_OrvAnimator.speed = speed;
    }
}
