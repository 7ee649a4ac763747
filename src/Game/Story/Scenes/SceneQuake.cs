namespace Emberway;

/// <summary>Shakes its object for a moment whenever the object is activated.</summary>
public sealed class SceneQuake : UIMotion
{
    public float delay;
    public float length = 0.5f;

    /// <summary>The strength in pixels.</summary>
    public float amount = 3;

    float time;
    Vector3 rest;

    protected override void OnEnable()
    {
        base.OnEnable();
        (time, rest) = (-delay, Transform.LocalPosition);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Transform.LocalPosition = rest;
    }

    protected override void Advance(float dt)
    {
        time += dt;
        var strength = time < 0 ? 0 : amount * Math.Max(0, 1 - time / length);
        Transform.LocalPosition = rest + new Vector3(Rng.Range(-strength, strength), Rng.Range(-strength, strength), 0);
    }
}
