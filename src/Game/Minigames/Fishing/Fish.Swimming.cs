namespace Emberway;

/// <summary>Turning, swimming, and the pull of the line.</summary>
public sealed partial class Fish
{
    /// <summary>Units a second along the heading; negative values move the fish backwards.</summary>
    float _speed;

    /// <summary>Factor for the fish's acceleration.</summary>
    float _speedFactor = 1;

    /// <summary>Degrees a second, anticlockwise.</summary>
    float _rotationalSpeed;

    float _currentDistanceToGoal;
    float _realLength = 0.2f;

    /// <summary>The length of the line between the hero and the hooked fish.</summary>
    float _biteDistance;

    public float FishDistance => _biteDistance;

    bool IsHooked => state is FishBehavior.HookedReeling or FishBehavior.HookedFighting;

    void FaceTowardsGoal(float amount)
    {
        var (heading, way) = (Fish_T.Right, goalPoint.Vec2() - Place);
        _rotationalSpeed += MathF.Sign(heading.X * way.Y - heading.Y * way.X) * _data.fishRotationalAcceleration * amount;
    }

    void Accelerate(float dt) => _speed = Math.Clamp(_speed + _data.fishAcceleration * _speedFactor * dt, -_data.fishTopSpeed, _data.fishTopSpeed);

    /// <summary>The slower the fish swims, the faster its tail beats.</summary>
    void DynamicWanderSpeed() =>
        Sprite_OrvAnimator.speed = MathF.Max(_data.minimumWanderAnimSpeed, _data.fishEffortSpeed * Math.Clamp(1 - _speed / _data.fishTopSpeed, 0, 1));

    bool AtGoal() => DistanceToGoal() <= _data.goalPointDistanceThreshold + _realLength;

    /// <summary>True when the fish is far enough from the bait to approach it again.</summary>
    bool AtGoalDistance() => DistanceToGoal() >= _data.interestedLurkDistance + _realLength;

    float DistanceToGoal() => _currentDistanceToGoal = Vector2.Distance(Place, goalPoint.Vec2());

    void HoldBobberInMouth() => _bobber.Transform.Position = new Vector3(Place + Fish_T.Right * _realLength, 0);

    void Move(float dt)
    {
        Fish_T.Rotation += _rotationalSpeed * dt;
        _rotationalSpeed -= _rotationalSpeed * (IsHooked ? _data.fishFightRotationDrag : _data.fishRotationDrag) * dt;
        var place = Place + (Fish_T.Right * _speed + FishingManager.current * _data.fishCurrentReduction) * dt;
        _speed -= _speed * _data.fishDrag * dt;
        Fish_T.Position = new Vector3(IsHooked ? HoldOnLine(place, dt) : place, 0);
        Sprite_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(Fish_T, 0);
    }

    /// <summary>Keeps the hooked fish within the length of the line. A pulling fish can lengthen the line.</summary>
    Vector2 HoldOnLine(Vector2 place, float dt)
    {
        var hero = Game.player.Position;
        var distance = Vector2.Distance(place, hero);
        if (distance <= _biteDistance)
        {
            _biteDistance = distance;
            return place;
        }
        if (state == FishBehavior.HookedFighting && !Exhausted)
            _biteDistance += strengthCache * _def.strengthToEscapeDistance * dt;
        if (_biteDistance >= _data.reelDistanceMaximum)
        {
            FishingManager.ReturnMusicFromFight();
            Flee(FleeingReason.TooFar);
        }
        return hero + (place - hero) / distance * _biteDistance;
    }

    /// <summary>One step of reeling. Against a pulling fish that is stronger than the rod, the line shortens only a little.</summary>
    public void GetReeledIn(float amount)
    {
        _ignoredTimer = 0;
        var rod = FishingManager.GetRodUpgradeLevel().strength / strengthCache;
        _biteDistance -= state == FishBehavior.HookedFighting && !Exhausted ? MathF.Min(amount, rod * rod * amount) : amount;
        if (Exhausted)
            return;
        _health = MathF.Max(0, _health - amount);
        if (!Exhausted)
            return;
        ScreenHUD.instance.OrNone()?.SetFishFightControls(false);
        ShowOnFish(GenEffectType.FishExhausted);
    }

    /// <summary>A strike at the moment of the bite costs the fish part of its health.</summary>
    public void BonusBite() => _health -= _health * _data.firstBiteBonus;
}
