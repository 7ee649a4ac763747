namespace Emberway;

/// <summary>Running up the road by himself, from section to section.</summary>
public sealed partial class Player
{
    public static float maxPlayerSpeed = 2.4f;

    public MapSection? onSection;
    public float distanceOnSection;
    public LanePosition currentLane = LanePosition.CenterLane;
    public bool laneSwappingDisabled;
    public bool playFootStepSFX = true;

    /// <summary>0 lets him run, 1 holds him.</summary>
    float _sceneStoppingForce;

    public MapAreaDef? currentArea => Map.CurrentArea;

    public Vector3 CenterLanePosition
    {
        get
        {
            Map.PlayerPathPosition(onSection, LanePosition.CenterLane, LanePosition.CenterLane, distanceOnSection, 0, out var place, out _);
            return place;
        }
    }

    public float PlayerDistanceLeftOnSection() => onSection.Exists() ? Math.Clamp(onSection.totalDistance - distanceOnSection, 0, onSection.totalDistance) : 0;

    public void MovePlayer(float dt)
    {
        if (!onSection.Exists())
            return;
        onSection.GetTilesFromWorldPos(Transform.Position, out var ground, out _, out _, out _);
        var held = _sceneStoppingForce + Game.ObstacleSpeedModifier(NeckPos) + Game.BreakableSpeedModifier(NeckPos) + MapSection.GetSpeedModifierFromTile(ground);
        var travelled = maxPlayerSpeed * Math.Max(0, 1 - held) * dt;
        distanceOnSection += travelled;
        Game.currentStats!.distance += travelled;
        Map.PlayerPathPosition(onSection, currentLane, currentLane, distanceOnSection, 0, out var place, out var progress);
        Transform.Position = place;
        if (progress < 1 || !Map.nextSection.Exists())
            return;
        onSection = Map.nextSection;
        distanceOnSection = 0;
    }

    public void StopWalking(float stopDist, Action? onFullyStopped)
    {
        _sceneStoppingForce = 1;
        onFullyStopped?.Invoke();
    }

    public void ContinueWalking() => _sceneStoppingForce = 0;

    /// <summary>Whoever asks is refused: he keeps to the middle.</summary>
    public bool SwapLane(LanePosition newLanePos, bool forced) => false;

    public void ForcePlayerOutOfCurrentLane() { }
}
