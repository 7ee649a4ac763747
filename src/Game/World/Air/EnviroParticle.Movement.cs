/*
 * Calculates how far a particle moves in a tick, as separate parts for wind, wandering and
 * fleeing. Each part is already multiplied by dt and is zero when the kind does not use it, so the
 * parts can simply be added up. InitMovement reads curDef, which has to be set before.
 */
namespace Emberway;

public sealed partial class EnviroParticle
{
    Vector2 currentWind;
    float curWeight;
    float accel;
    float currentAccel;
    float maxAccel;
    float curRandMoveTime;
    Vector2 curRandMoveDir;

    void InitMovement(EnviroParticleSpawnRequest request)
    {
        currentWind = request.windForce;
        accel = request.windAccel;
        currentAccel = 0;
        maxAccel = request.windMaxAccel;
        curWeight = Rng.Range(curDef.weightMin, curDef.weightMax);
        curRandMoveTime = 0;
        curRandMoveDir = Vector2.Zero;
    }

    Vector2 Wind(float dt)
    {
        if (curDef.windCantMove)
            return Vector2.Zero;
        if (currentAccel < maxAccel)
            currentAccel = MathF.Min(currentAccel + accel * dt, maxAccel);
        // The factor starts near 1 and rises to maxAccel + 1: a wind of 2 with weight 1.5 and a
        // limit of 3 goes from 3 to 12 units per second.
        return currentWind * curWeight * (currentAccel + 1) * dt;
    }

    Vector2 Wander(float dt)
    {
        if (curDef.randMoveTimeMin == 0 && curDef.randMoveTimeMax == 0)
            return Vector2.Zero;
        curRandMoveTime -= dt;
        if (curRandMoveTime <= 0)
        {
            curRandMoveTime = Rng.Range(curDef.randMoveTimeMin, curDef.randMoveTimeMax);
            curRandMoveDir = Rng.InsideUnitCircle * curDef.randomMoveForce;
        }
        return curRandMoveDir * dt;
    }

    /// <summary>Away from the hero, the more the closer he is; some kinds die of him.</summary>
    Vector2 Flee(float dt)
    {
        if (curDef.moveFromPlayerForce == 0 || !Game.player.Exists())
            return Vector2.Zero;
        var away = Position - Game.player.CenterPos;
        var distance = away.Length();
        if (distance >= curDef.moveFromPlayerDistStart)
            return Vector2.Zero;
        // Comes before the check for distance zero, so that a hero exactly on the particle kills
        // it too.
        if (curDef.diesOnPlayerEncounter && (curDef.dieOPEDistance <= 0 || distance <= curDef.dieOPEDistance))
            Kill();
        if (distance == 0)
            return Vector2.Zero;
        var direction = away / distance;
        if (!curDef.unlockYMovement)
            direction.Y = 0;
        // Fades linearly: force 4 with a start distance of 10 gives 3 at a distance of 2.5.
        return direction * float.Lerp(curDef.moveFromPlayerForce, 0, distance / curDef.moveFromPlayerDistStart) * dt;
    }
}
