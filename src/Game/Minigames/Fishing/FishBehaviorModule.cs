namespace Emberway;

/// <summary>One drive of a fish. Its value rises from a random start; when it reaches 1, the fish acts on it.</summary>
public sealed class FishBehaviorModule
{
    public readonly float rate;
    public readonly float minRange;
    public readonly float maxRange;

    /// <summary>The start value. The drive never falls below it.</summary>
    public float minValue;

    public float value;

    public FishBehaviorModule(float rate, float minRange, float maxRange)
    {
        (this.rate, this.minRange, this.maxRange) = (rate, minRange, maxRange);
        Reset();
    }

    public void Reset() => minValue = value = Rng.Range(minRange, maxRange);

    /// <summary>Returns true when the drive has reached 1; it is then reset.</summary>
    public bool Tick(float dt)
    {
        value += rate * dt;
        if (value < 1)
            return false;
        Reset();
        return true;
    }

    /// <param name="amount">The fraction that drains in a second.</param>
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
