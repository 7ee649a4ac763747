namespace Emberway;

/// <summary>A sprite effect that drifts along a wave until its time is over.</summary>
public sealed class SinWaveParticle : ITicklish
{
    public Living<GenEffect> particle;
    public SinFollower? pathing;

    /// <summary>Seconds left.</summary>
    public float lifeTime;

    public bool dead;

    public void Tick(float dt)
    {
        if (dead || Game.IsPaused())
            return;
        lifeTime -= dt;
        dead = lifeTime <= 0;
        if (particle.Value is { } shown && pathing is not null)
            shown.Transform.Position = new Vector3(pathing.Tick(dt), 0);
    }

    public bool IsDead() => dead;

    public void Kill()
    {
        dead = true;
        GenEffect.IfNotNullKill(ref particle);
    }
}
