namespace Emberway;

/// <summary>One drive of a fish. It rises from a start that is rolled anew each time, and has its way when it reaches 1.</summary>
public sealed class FishBehaviorModule
{
    public readonly float rate;
    public readonly float minRange;
    public readonly float maxRange;

    /// <summary>Where it started; it never drains below that.</summary>
    public float minValue;

    public float value;

    public FishBehaviorModule(float rate, float minRange, float maxRange)
    {
        (this.rate, this.minRange, this.maxRange) = (rate, minRange, maxRange);
        Reset();
    }

    public void Reset() => minValue = value = Rng.Range(minRange, maxRange);

    /// <summary>True when it is full; it has begun again then.</summary>
    public bool Tick(float dt)
    {
        value += rate * dt;
        if (value < 1)
            return false;
        Reset();
        return true;
    }

    /// <param name="amount">The part of it that drains in a second.</param>
    public void TickDown(float dt, float amount) => value = MathF.Max(minValue, value - value * amount * dt);
}

public enum BehaviorDrive
{
    Restlessness = 0,
    Lethargy = 1,
    Aggression = 2,
    Pacifism = 3,
    Hunger = 4,
    Curiosity = 5,
    Submerge = 6,
    Surface = 7,
}
