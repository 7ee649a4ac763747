namespace Emberway;

/// <summary>The hero always runs in the middle of the road. Other classes get the lanes' positions here.</summary>
public sealed partial class Player
{
    const float LANE_TRANSITION_TIME = 0.15f;

    public LanePosition currentLane = LanePosition.CenterLane;
    LanePosition _targetLane = LanePosition.CenterLane;
    float _currentLaneTransitionTime;
    public bool laneSwappingDisabled;

    /// <summary>Projectiles that have stuck to the hero.</summary>
    public readonly List<Parasite> parasites = [];
    public Vector3 leftWorldPos;
    public Vector3 centerWorldPos;
    public Vector3 rightWorldPos;

    public bool IsSwitchingLanes => CustomIsSwitchingLanes?.Invoke() ?? state == PlayerState.SwitchingLanes;

    public Vector3 CenterLanePosition => LaneAt(LanePosition.CenterLane);

    /// <summary>Always false: the hero doesn't change lanes.</summary>
    public bool MoveLeftOneLane() => false;

    public bool MoveRightOneLane() => false;

    public bool SwapLane(LanePosition newLanePos, bool forced) => false;

    public void ForcePlayerOutOfCurrentLane() { }

    void SwappedLaneComplete()
    {
        if (GetAttributeValue(Attrib.SwitchLaneAOEDamage) is > 0 and var damage)
            Game.DamageMonstersInRadius(
                Position,
                new DamageData
                {
                    amount = damage,
                    attackType = AttackType.Other,
                    canBeBlocked = false,
                    canBeDodged = false,
                    damageCanBeReturned = false,
                    maximumRadius = 2 * Radius,
                    creditedTo = this,
                }
            );
        ShakeOffParasite();
    }

    void ShakeOffParasite()
    {
        parasites.RemoveAll(parasite => !parasite.IsOn);
        if (parasites.RandElement() is not { } loosened)
            return;
        loosened.dead = true;
        parasites.Remove(loosened);
    }

    /// <summary>Returns the hero's offset while changing lanes.</summary>
    float ChangeLane(float dt)
    {
        if (state != PlayerState.SwitchingLanes || currentLane == _targetLane || !IsAlive())
            return 0;
        _currentLaneTransitionTime += dt;
        if (_currentLaneTransitionTime > LANE_TRANSITION_TIME)
        {
            currentLane = _targetLane;
            _currentLaneTransitionTime = 0;
            state = PlayerState.Alive;
            OnFinishLaneSwap?.Invoke();
        }
        return _currentLaneTransitionTime / LANE_TRANSITION_TIME;
    }

    Vector3 LaneAt(LanePosition lane)
    {
        Map.PlayerPathPosition(onSection, lane, lane, distanceOnSection, 0, out var place, out _);
        return place;
    }

    public void GetPlayerLanePositions(out Vector3 left, out Vector3 center, out Vector3 right) =>
        (left, center, right) = (LaneAt(LanePosition.LeftLane), LaneAt(LanePosition.CenterLane), LaneAt(LanePosition.RightLane));

    public void GetPlayerMidLanes(out Vector2 left, out Vector2 right)
    {
        GetPlayerLanePositions(out var leftLane, out var center, out var rightLane);
        left = leftLane.MidPoint(center).Vec2();
        right = rightLane.MidPoint(center).Vec2();
    }

    public Vector3 RandomPlayerLanePos() => LaneAt((LanePosition)Rng.Range(0, (int)LanePosition.Count));

    public Vector3 RandomPlayerOutsideLanePos() => LaneAt(Utils.Random.Bool() ? LanePosition.LeftLane : LanePosition.RightLane);

    /// <summary>The middle of the road at that height; outside the road, the hero's own position.</summary>
    public float GetLaneXPositionFromCurrentY(float y)
    {
        if (!Map.currentSection.Exists() || !Map.nextSection.Exists())
            return CenterPos.X;
        var section =
            Reaches(Map.nextSection, y) ? Map.nextSection
            : Reaches(Map.currentSection, y) ? Map.currentSection
            : null;
        return section is null
            ? CenterPos.X
            : section.PosOnPathFromWorldPos(new Vector3(section.TilemapWorldBounds.Center.X, y, 0), LanePosition.CenterLane, out _).X;
    }

    static bool Reaches(MapSection section, float y) => y >= section.Min.Y && y <= section.Max.Y;
}
