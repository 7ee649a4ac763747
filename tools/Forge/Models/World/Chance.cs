namespace Emberway.Forge;

/// <summary>Random numbers that are the same in every build.</summary>
public sealed class Chance(int seed)
{
    uint state = (uint)seed * 2654435761u + 12345;

    /// <summary>The next random number, from 0 to 1.</summary>
    public float Throw()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state & 0xffffff) / (float)0xffffff;
    }

    public float Between(float from, float to) => from + (to - from) * Throw();

    /// <summary>A seed for another random generator.</summary>
    public int Seed() => (int)(Throw() * 10_000);
}
