namespace Emberway;

/// <summary>A boss's walking. Every walk has a time limit, after which it counts as finished.</summary>
public partial class BossHandler
{
    const float Arrived = 0.2f;
    const float LongestWalk = 5;

    public Vector3 homePosition;

    /// <summary>Positions around the boss's home; none is further up the road than the home itself.</summary>
    public readonly List<Vector3> otherHomePositions = [];

    /// <summary>Called when the boss has arrived.</summary>
    public Action? finishedPathCallback;

    float walkTimeLeft;

    void FindHome()
    {
        homePosition = monster.Position;
        otherHomePositions.Clear();
        if (Game.focus == GameFocus.AdventureMode)
            otherHomePositions.AddRange(MasterGrid.NodePositionsInBlock(homePosition, 4, node => node.walkable && node.worldPosition.Y <= homePosition.Y));
        bounds = Bounds.FromSize(homePosition.ModY(bossDef.TiggerDiameterYOffset), new Vector3(bossDef.TriggerDiameter, bossDef.TriggerDiameter, 0));
    }

    public void TryGoToPos(Vector3 pos, Action? pathFinished, bool useAstar = false)
    {
        finishedPathCallback = pathFinished;
        walkTimeLeft = 0;
        if (IsAt(pos))
        {
            pathFinished?.Invoke();
            return;
        }
        walkTimeLeft = LongestWalk;
        monster.GoTo(pos, useAstar);
    }

    bool IsAt(Vector3 pos) => Vector2.Distance(monster.Position.Vec2(), pos.Vec2()) <= Arrived;

    void LimitWalk(float dt)
    {
        if (!Game.DecrementTimer(ref walkTimeLeft, dt))
            return;
        monster.StopPathing();
        OnPathFinished();
    }

    /// <summary>The clip for walking; null keeps the current one.</summary>
    protected virtual string? WalkClip => null;

    protected virtual void OnPathStarted()
    {
        if (!died && WalkClip is { } clip)
            PlayAnimationFromStart(clip);
    }

    protected virtual void OnPathSuccess(bool found)
    {
        if (!found)
            EndCurrentState();
    }

    protected virtual void OnPathFinished()
    {
        walkTimeLeft = 0;
        finishedPathCallback?.Invoke();
    }

    public void GoToHomePos(Action? pathFinished) => TryGoToPos(homePosition, pathFinished);

    public Vector2 GetRandomHomePos() =>
        otherHomePositions.Count == 0 ? homePosition.Vec2() : otherHomePositions.RandElement().Vec2().AddY(bossDef.randomHomePositionYOffset);

    public void GoToRandomHomePosition(Action? pathFinished) => TryGoToPos(new Vector3(GetRandomHomePos(), 0), pathFinished);

    /// <summary>The position half the boss's height in front of the hero.</summary>
    public Vector3 PlayerGoToPos() => new(Game.player.Position.AddY(spriteRenderer.Bounds.Extents.Y), monster.Position.Z);

    public void GoToPlayer(Action? pathFinished, float xOffset = 0, float yOffset = 0) =>
        SetCurrentStatePath(PlayerGoToPos(), pathFinished, xOffset, yOffset, false);

    public void GoToPlayerLane(LanePosition lane, Action? pathFinished, float xOffset = 0, float yOffset = 0)
    {
        Map.PlayerPathPosition(Game.player.onSection, lane, lane, Game.player.distanceOnSection, 0, out var place, out _);
        SetCurrentStatePath(PlayerGoToPos().SetX(place.X), pathFinished, xOffset, yOffset, true);
    }

    public void SetCurrentStatePath(Vector3 target, Action? pathFinished, float xOffset, float yOffset, bool useAstar)
    {
        var offset = new Vector2(xOffset, yOffset) + (currentState?.attackOffset ?? Vector2.Zero);
        TryGoToPos(target + new Vector3(offset, 0), pathFinished, useAstar);
    }

    public IEnumerator GoToHomePosCR() => WalkCR(GoToHomePos);

    public IEnumerator GoToPlayerPosCR() => WalkCR(arrived => GoToPlayer(arrived));

    public IEnumerator GoToPosCR(Vector3 pos, bool useAstar) => WalkCR(arrived => TryGoToPos(pos, arrived, useAstar));

    public IEnumerator GoToRandomHomePositionCR() => GoToPosCR(otherHomePositions.Count == 0 ? homePosition : otherHomePositions.RandElement(), true);

    static IEnumerator WalkCR(Action<Action> walk)
    {
        var there = false;
        walk(() => there = true);
        yield return Wait.Until(() => there);
    }
}
