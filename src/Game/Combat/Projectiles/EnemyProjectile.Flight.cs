namespace Emberway;

/// <summary>The ways in which an enemy's projectile flies. The road leads up, so it flies down.</summary>
public sealed partial class EnemyProjectile
{
    readonly WaypointFlight way = new();
    readonly BoomerangAction boomerangAction = new();
    float sinWaveProgress;
    Vector2 currentSinWaveAxis;
    Vector2 startPos;
    Vector2 lastPos;
    float _distanceTraveled;
    float? _deathDistance;

    void PrepareFlight(EnemyProjectileDef def, Monster? monster)
    {
        way.Clear();
        sinWaveProgress = _distanceTraveled = 0;
        _deathDistance = null;
        startPos = lastPos = Position;
        var axis = def.sinWavePath.axis.Vec2();
        currentSinWaveAxis = def.sinWavePath.randFlipX ? axis.RandomFlipX() : axis;
        direction = currentAI == ProjectileAI.NonHoming && curPlayerTarget.Value is { } hero ? Position.DirectionTo(hero.Position) : -Vector2.UnitY;
        if (currentAI == ProjectileAI.Boomerang)
            boomerangAction.Init(EnemyProjectile_T, def.speed, def.boomerangData, Kill);
    }

    public void SetDirection(Vector2 direction)
    {
        this.direction = direction;
        ProjSprite_T.PointUp(-direction);
    }

    /// <summary>The projectile ends after that distance.</summary>
    public void SetDeathDistance(float distance) => _deathDistance = distance;

    /// <summary>Follows an arc from now on, and flies straight on from the arc's end.</summary>
    public void FollowBezierPath(Vector2 start, Vector2 mid, Vector2 end, int pointCount)
    {
        currentAI = ProjectileAI.FollowPath;
        way.FollowCurve(start, mid, end, pointCount: pointCount);
        ProjSprite_OrvAnimator.onFinished = null;
        Play(currentDef.flyingClip);
    }

    void Fly(float dt)
    {
        var step = currentDef.speed * dt;
        switch (currentAI)
        {
            case ProjectileAI.NonHoming:
                Position = Position.MoveTowards(Position + direction, step);
                break;
            case ProjectileAI.StraightForward:
                Position = Position.MoveTowards(Position.AddY(direction.Y), step);
                break;
            case ProjectileAI.Homing:
                Home(step);
                break;
            case ProjectileAI.Boomerang:
                boomerangAction.SetPositionFromWaypoints(dt);
                break;
            case ProjectileAI.SinWave:
                Weave(step);
                break;
            case ProjectileAI.FollowPath:
                Position = way.Move(Position, step, ref direction);
                break;
            case ProjectileAI.Parasite:
                TickParasite(dt);
                break;
        }
    }

    void Home(float step)
    {
        if (curPlayerTarget.Value is { } hero)
        {
            direction = Position.DirectionTo(hero.Position);
            Position = Position.MoveTowards(hero.Position, step);
        }
        else
        {
            Position += direction * step;
        }
    }

    void Weave(float step)
    {
        var wave = currentDef.sinWavePath;
        sinWaveProgress += step;
        var to = new Vector2(startPos.X, Position.Y - step) + currentSinWaveAxis * (MathF.Sin(sinWaveProgress * wave.frequency) * wave.magnitude);
        direction = lastPos.DirectionTo(to);
        Position = to;
    }

    void CountDistance()
    {
        _distanceTraveled += Vector2.Distance(lastPos, Position);
        lastPos = Position;
        if (_deathDistance <= _distanceTraveled)
            Kill();
    }
}
