namespace Emberway;

/// <summary>The projectile's trail.</summary>
public sealed partial class Projectile
{
    const float FlameWaveTrailTime = 0.05f;
    static readonly Vector2 scorchOffset = new(0, -0.01f);

    float curTrailEmitTime;
    float curTrailEmitDelayTime;

    void LeaveTrail(float dt)
    {
        if (currentDef.type == ProjectileType.FlameWave && Game.DecrementTimer(ref curTrailEmitTime, dt))
            Burn();
        if (currentDef.type == ProjectileType.AdventurerSuper && Game.DecrementTimer(ref curTrailEmitTime, dt))
            Blaze();
        if (currentDef.trailData.useTrail)
            Emit(currentDef.trailData, dt);
    }

    void Burn()
    {
        Game.CreateGenEffect(Position, GenEffectType.FlameWaveTrail);
        Game.CreateGenEffect(Position + scorchOffset, GenEffectType.FlameWaveScorch);
        curTrailEmitTime = FlameWaveTrailTime;
    }

    void Blaze()
    {
        var beside = currentDef.trailData.emitPosition;
        Game.CreateGenEffect(Position + beside.FlipX(), GenEffectType.AdventurerSuperTrail).SetDirection(GenEffectDirection.Left);
        Game.CreateGenEffect(Position + beside, GenEffectType.AdventurerSuperTrail).SetDirection(GenEffectDirection.Right);
        curTrailEmitTime = currentDef.trailData.emitRate;
    }

    void Emit(ParticleTrail trail, float dt)
    {
        if (curTrailEmitDelayTime > 0)
        {
            curTrailEmitDelayTime -= dt;
            return;
        }
        curTrailEmitTime -= dt;
        if (curTrailEmitTime > 0 || trail.particleTypes.Count == 0)
            return;
        var beside = TrailEmitPos_T.Right * (trail.emitWidth * Rng.Range(-1f, 1f));
        Game.CreateGenEffect(TrailEmitPos_T.Position.Vec2() + beside, trail.particleTypes.RandElement());
        curTrailEmitTime = trail.emitRate;
    }
}
