namespace Emberway;

/// <summary>Moves a projectile along an arc and back to the place where it was thrown. The hero's boomerangs return to the hand instead.</summary>
public sealed class BoomerangAction
{
    readonly WaypointFlight way = new();
    ProjectileBoomerangPath data = new();
    Transform transform = null!;
    Vector2 startPos;
    Vector2 currentDirection;
    float speed;
    bool comingBack;
    Action? onPathFinished;

    /// <param name="onPathFinished">Called when it is back; until it is ended, it flies on.</param>
    public void Init(Transform projectileT, float speed, ProjectileBoomerangPath data, Action onPathFinished)
    {
        (transform, this.speed, this.data, this.onPathFinished) = (projectileT, speed, data, onPathFinished);
        startPos = transform.Position.Vec2();
        currentDirection = Vector2.UnitY;
        comingBack = false;
        var end = startPos.AddY(data.baseDistance);
        way.FollowCurve(startPos, end.AddX(data.controlPointOffset.X), end, 1, data.apexSpeedMod);
    }

    public void SetPositionFromWaypoints(float dt)
    {
        var wasEnding = way.IsEnding;
        transform.Position = new Vector3(way.Move(transform.Position.Vec2(), speed * dt, ref currentDirection), 0);
        if (wasEnding || !way.IsEnding)
            return;
        if (comingBack)
            onPathFinished?.Invoke();
        else
            MakeBoomerangComeBack();
    }

    /// <summary>Starts the way back, with the arc bent to the other side.</summary>
    public void MakeBoomerangComeBack()
    {
        comingBack = true;
        var from = transform.Position.Vec2();
        way.FollowCurve(from, from.AddX(-data.controlPointOffset.X), startPos, data.apexSpeedMod, 1);
    }
}
