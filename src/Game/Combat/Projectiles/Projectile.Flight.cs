namespace Emberway;

/// <summary>The ways in which a projectile of the hero flies.</summary>
public sealed partial class Projectile
{
    readonly WaypointFlight way = new();
    Vector2 currentDirection;
    Living<Monster> target;
    bool comingBack;
    float sinWaveProgress;
    Vector2 lastSinWavePos;
    float currentRotationTime;
    float currentRotationDir;

    /// <summary>The direction and size of the wave.</summary>
    public Vector2 currentSinWaveAxis;

    /// <summary>The monster that the projectile seeks. When it dies, the projectile seeks another one.</summary>
    public Monster? targetMonster
    {
        get => target.Value;
        set => target = value;
    }

    void PrepareFlight(ProjectileDef def, Vector2 direction)
    {
        way.Clear();
        target = default;
        comingBack = false;
        projectileAI = def.aiType;
        currentDirection = direction;
        sinWaveProgress = currentRotationTime = 0;
        currentRotationDir = Utils.Random.Bool() ? 1 : -1;
        var axis = def.sinWaveData.axis.Vec2();
        currentSinWaveAxis = def.sinWaveData.randFlipX ? axis.RandomFlipX() : axis;
        if (projectileAI == ProjectileAI.Boomerang)
            FlyOut(def.boomerangPathData);
    }

    void FlyOut(ProjectileBoomerangPath path)
    {
        var end = startPos.AddY(path.baseDistance);
        way.FollowCurve(startPos, end.AddX(path.controlPointOffset.X), end, 1, path.apexSpeedMod);
    }

    void Fly(float dt)
    {
        switch (projectileAI)
        {
            case ProjectileAI.NonHoming or ProjectileAI.StraightForward:
                MoveInCurrentDirection(dt);
                break;
            case ProjectileAI.Homing:
                Home(dt);
                break;
            case ProjectileAI.Boomerang:
                SetPositionFromWaypoints(dt);
                if (way.IsEnding && !comingBack)
                    MakeBoomerangComeBack();
                break;
            case ProjectileAI.SinWave or ProjectileAI.SinWaveThenHoming:
                Weave(dt);
                break;
            case ProjectileAI.FollowPath:
                FollowPath(dt);
                break;
        }
    }

    public void MoveInCurrentDirection(float dt) => Position += currentDirection * (_speed * dt);

    /// <summary>Without a target the projectile flies straight on.</summary>
    void Home(float dt)
    {
        if (targetMonster is { } victim && victim.IsAlive())
            Aim(victim.BodyPos.Vec2());
        else
            FindRandomTarget(null);
        MoveInCurrentDirection(dt);
    }

    void Aim(Vector2 place)
    {
        if (place != Position)
            currentDirection = Position.DirectionTo(place);
    }

    void Weave(float dt)
    {
        var (wave, from) = (currentDef.sinWaveData, Position);
        sinWaveProgress += _speed * dt;
        var swing = MathF.Sin(sinWaveProgress * wave.frequency) * wave.magnitude;
        var to = new Vector2(startPos.X, from.Y + _speed * dt) + currentSinWaveAxis * swing;
        currentDirection = lastSinWavePos.DirectionTo(to);
        lastSinWavePos = from;
        Position = to;
        if (projectileAI != ProjectileAI.SinWaveThenHoming)
            return;
        if (targetMonster is null)
            FindRandomTarget(null);
        if (targetMonster is not null)
            projectileAI = ProjectileAI.Homing;
    }

    void FollowPath(float dt)
    {
        if (currentDef.type == ProjectileType.AdventurerSuper)
            MoveAdventurerSuperProjectile(dt);
        else
            SetPositionFromWaypoints(dt);
        if (way.IsEnding)
            Destroy();
    }

    public void SetPositionFromWaypoints(float dt) => Position = way.Move(Position, _speed * dt, ref currentDirection);

    /// <summary>Moves exactly as far as the speed allows, however many points are passed in one step.</summary>
    public void MoveAdventurerSuperProjectile(float dt)
    {
        if (way.IsEnding)
        {
            MoveInCurrentDirection(dt);
            return;
        }
        var place = Position;
        for (var left = _speed * dt; left > 0 && !way.IsEnding; )
        {
            var next = way.pathWayPoints[way.curWaypointIndex];
            var distance = Vector2.Distance(place, next);
            if (place != next)
                currentDirection = place.DirectionTo(next);
            place = place.MoveTowards(next, left);
            left -= distance;
            if (left > 0)
                way.curWaypointIndex++;
        }
        Position = way.IsEnding ? way.pathWayPoints[^1] : place;
    }

    /// <summary>Creates points up the hero's lane, starting just in front of the hero, also beyond the end of the section.</summary>
    public void CreateWaypointsAlongPath(float totalDistance, int numSegments)
    {
        if (!playerSource.Exists())
            return;
        way.Clear();
        PathFollower.LayPath(playerSource, totalDistance, numSegments, way.pathWayPoints);
        way.Begin();
        Position = way.curWayPoint;
    }

    /// <summary>Pushes the projectile off its path; it returns to the path from there.</summary>
    public void AddPathKnockback(Vector2 direction, float amount) => way.Insert(Position + direction * amount);

    /// <summary>
    /// Starts the way back to the place of the throw, at the height of the hero's head. On the way back every monster can be hit again.
    /// </summary>
    public void MakeBoomerangComeBack()
    {
        var path = currentDef.boomerangPathData;
        if (!comingBack)
        {
            _boomerangHitsLeft = path.baseHitCount;
            _collidedObjects.Clear();
        }
        comingBack = true;
        var home = new Vector2(startPos.X, playerSource.Exists() ? playerSource.HeadPos.Y : startPos.Y);
        way.FollowCurve(Position, Position.AddX(-path.controlPointOffset.X), home, path.apexSpeedMod, 1);
    }

    void Turn(float dt)
    {
        if (currentDef.rotateProjectileWithDirection)
            Projectile_T.PointUp(currentDirection);
        if (currentDef.rotationTime <= 0)
            return;
        currentRotationTime += dt;
        var turned = Math.Clamp(currentRotationTime / currentDef.rotationTime, 0, 1);
        turned = currentDef.rotationCurve?.Evaluate(turned) ?? turned;
        Sprite_T.LocalRotation = turned * 360 * currentRotationDir;
        if (currentRotationTime > currentDef.rotationTime)
            currentRotationTime -= currentDef.rotationTime;
    }

    public void SetTarget(Monster? monster) => targetMonster = monster;

    /// <summary>A random monster on the screen, except the current target and those that can't be hit again.</summary>
    public void FindRandomTarget(Monster? currTarget) =>
        targetMonster =
            ActorFactory.currentOnScreenMonsters.Count == 0
                ? null
                : ActorFactory.RandomActiveMonsterOnScreen(monster => monster != currTarget && monster.IsAlive() && !HasStruck(monster));
}
