namespace Emberway;

/// <summary>Leaves small effects behind a moving object at regular intervals. Its owner ticks it.</summary>
public sealed class TrailEmitter : Component
{
    readonly List<(CmpParticle Particle, Living<UISprite> Life)> _particles = [];
    ParticleTrail trailData = new();
    float emitRate;
    float _emitterTimer;
    float _emitDelayTime;
    bool _emit = true;
    Transform? uiParent;

    /// <summary>The offset from the emitter to the middle of the line on which particles appear.</summary>
    public Vector2 EmitPosition { get; set; }

    /// <param name="parent">The parent of a trail in the interface; null uses its camera.</param>
    /// <param name="rateFactor">Factor for the time between two particles, so that several trails don't emit in step.</param>
    public void Init(ParticleTrail data, Transform? parent = null, float rateFactor = 1)
    {
        (trailData, EmitPosition, emitRate) = (data, data.emitPosition, data.emitRate * rateFactor);
        uiParent = data.isUITrail && parent is null ? UI.camera.Transform : parent;
        _emitterTimer = emitRate;
        _emitDelayTime = data.emitDelay;
    }

    /// <summary>The timer continues while emitting is switched off, unless it is reset.</summary>
    public void EmitEnabled(bool enabled, bool reset = false)
    {
        _emit = enabled;
        if (reset)
            _emitterTimer = emitRate;
    }

    public void Tick(float dt)
    {
        if (_emitDelayTime > 0)
        {
            _emitDelayTime = Math.Max(_emitDelayTime - dt, 0);
            if (_emitDelayTime > 0)
                return;
        }
        // A rate of 0 emits nothing.
        if (_emitterTimer <= 0)
            return;
        _emitterTimer = Math.Max(_emitterTimer - dt, 0);
        if (_emitterTimer > 0)
            return;
        Dispense();
        _emitterTimer = emitRate;
    }

    /// <param name="force">Emits even while emitting is switched off.</param>
    public void Dispense(bool force = false)
    {
        if (!_emit && !force)
            return;
        if (!trailData.isUITrail)
            DispenseInWorld();
        else if (trailData.uiParticleTypes.Length > 0)
            DispenseInInterface();
    }

    void DispenseInWorld()
    {
        if (trailData.particleTypes.Count == 0)
            return;
        var variation = trailData.useParticleVariant ? trailData.particlePalletVariation : -1;
        Game.CreateGenEffect(PointOnLine(Transform.Position.Vec2()), trailData.particleTypes.RandElement(), variation);
    }

    void DispenseInInterface()
    {
        if (CmpParticle.Spawn(uiParent!, trailData.depth) is not { } particle)
            return;
        particle.transform.LocalPosition = new Vector3(PointOnLine(Transform.Parent?.LocalPosition.Vec2() ?? Vector2.Zero), 0);
        _particles.RemoveAll(static made => !made.Life.Exists);
        _particles.Add((particle, particle.gameObject.Get<UISprite>()));
        particle.PlayRandomAnimation(trailData.uiParticleTypes);
    }

    /// <summary>A particle that has ended may already be in use elsewhere.</summary>
    protected override void OnDisable()
    {
        foreach (var (particle, life) in _particles)
        {
            if (life.Exists)
                particle.Destroy();
        }
        _particles.Clear();
    }

    /// <summary>A random point on a line across the direction of movement.</summary>
    Vector2 PointOnLine(Vector2 center) => center + EmitPosition + Transform.Right * (trailData.emitWidth * Rng.Range(-1f, 1f));
}
