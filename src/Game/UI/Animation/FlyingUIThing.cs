namespace Emberway;

/// <summary>Throws an interface element up and lets it fall, in interface pixels.</summary>
public sealed class FlyingUIThing(Transform t)
{
    /// <summary>Speeds are given for sixty steps a second.</summary>
    const float StepsPerSecond = 60;

    FlyingUIThingData data = new();
    float currentFallingDeathTime;
    float curYVelocity;
    float curXVelocity;
    Vector2 dir;
    bool dead;

    /// <summary>Called once, when the element has fallen for long enough. It keeps moving until it is removed.</summary>
    public Action? onDeath;

    public void Init(FlyingUIThingData flyingData, Action? atDeath)
    {
        (data, onDeath, dead) = (flyingData, atDeath, false);
        RandDirection();
        currentFallingDeathTime = Rng.Range(data.fallingDeathMin, data.fallingDeathMax);
        curYVelocity = Rng.Range(data.startYVelocityMin, data.startYVelocityMax);
        curXVelocity = Rng.Range(data.speedXShiftMin, data.speedXShiftMax);
    }

    public void RandDirection() => dir = new Vector2(Rng.Range(-1f, 1), Rng.Range(-1f, 1));

    public void Tick(float dt)
    {
        curYVelocity += data.gravity * dt;
        t.LocalPosition = new Vector3(t.LocalPosition.X + dir.X * curXVelocity * dt, t.LocalPosition.Y + curYVelocity * StepsPerSecond * dt, 0);
        if (curYVelocity >= 0 || dead)
            return;
        currentFallingDeathTime -= dt;
        if (currentFallingDeathTime > 0)
            return;
        dead = true;
        onDeath?.Invoke();
    }
}
