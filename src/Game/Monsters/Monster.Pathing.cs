namespace Emberway;

/// <summary>Moving to a position, in a straight line or along the path finder's path.</summary>
public sealed partial class Monster
{
    const float FarthestTarget = 20;
    const float Arrived = 0.1f;

    public bool onPath;

    Routine? currentPathRoutine;
    Vector3[]? path;
    int pathIndex;
    Vector3 target;

    public void GoTo(Vector3 goTo, bool forceUseAstar)
    {
        if (Vector3.Distance(Position, goTo) > FarthestTarget)
            return;
        target = goTo with { Z = Transform.Position.Z };
        if (!forceUseAstar)
            OnPathFound([new Vector3(FirstWaypoint(goTo.Vec2()), 0)], true);
        else if (Game.Def.astarSettings is var settings && (!settings.multiThreaded || AStar.currentThreadCount < settings.coreCount))
            AStar.RequestPath(Position, target, Object, OnPathFound);
    }

    /// <summary>From far away the monster first moves towards the target's side, and only then directly to the target.</summary>
    Vector2 FirstWaypoint(Vector2 goTo)
    {
        var pathing = Game.Def.monsterPathing;
        var from = Position.Vec2();
        if (IsBoss || Vector2.Distance(from, goTo) <= pathing.fineTuneToPlayerDist || goTo.X == from.X)
            return goTo;
        if (goTo.X - pathing.fineTuneDistX > from.X)
            return new Vector2(goTo.X - pathing.fineTuneDistX, from.Y - pathing.fineTuneXCorrectDist);
        if (goTo.X + pathing.fineTuneDistX < from.X)
            return new Vector2(goTo.X + pathing.fineTuneDistX, from.Y - pathing.fineTuneXCorrectDist);
        return new Vector2(from.X, goTo.Y);
    }

    public void OnPathFound(Vector3[] newPath, bool pathSuccessful)
    {
        OnPathSuccess?.Invoke(pathSuccessful);
        if (!pathSuccessful || DoingAction)
        {
            StopPathing();
            path = null;
            return;
        }
        if (newPath.Length == 0)
        {
            OnFinishedPath?.Invoke();
            return;
        }
        if (!bossHandler.Exists())
            TryPlayAnimation(MonsterAnimations.WALK, null, moveLeftAnimFlipOnX);
        path = newPath;
        if (!Object.ActiveInTree)
            return;
        StopPathing();
        var started = Routines.Start(FollowPathCR(), Object);
        if (started.Running)
            currentPathRoutine = started;
    }

    IEnumerator FollowPathCR()
    {
        onPath = true;
        OnStartedPath?.Invoke();
        pathIndex = 0;
        var unpaused = Wait.Until(Game.NotPaused);
        while (targetPlayer.Exists() && targetPlayer.IsAlive() && path is { } way)
        {
            if (Vector2.Distance(Position.Vec2(), way[pathIndex].Vec2()) < Arrived && ++pathIndex >= way.Length)
            {
                onPath = false;
                currentPathRoutine = null;
                OnFinishedPath?.Invoke();
                yield break;
            }
            AddMoveToForce(way[pathIndex], GetMoveSpeed(_dt), 0);
            yield return unpaused;
        }
        currentPathRoutine = null;
    }

    /// <summary>The end of the current path; null when there is none.</summary>
    public Vector3? PathEnd => onPath && path is [.., var end] ? end : null;

    public void StopPathing()
    {
        onPath = false;
        Game.StopCR(ref currentPathRoutine);
    }

    public void StopRoutines() => StopPathing();

    public bool FinishPath()
    {
        OnFinishedPath?.Invoke();
        return OnFinishedPath is not null;
    }

    /// <summary>The returned routine runs until the monster has arrived.</summary>
    public Routine InstaGoTo(Vector3 goTo) => InstaGoTo([goTo]);

    public Routine InstaGoTo(Vector3[] goToPoints) => Routines.Start(InstaGoToCR(goToPoints), Object);

    IEnumerator InstaGoToCR(Vector3[] wayPoints)
    {
        OnPathFound(wayPoints, true);
        while (currentPathRoutine is not null)
            yield return null;
    }
}
