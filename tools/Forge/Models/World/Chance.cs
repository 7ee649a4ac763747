namespace Emberway.Forge;

/// <summary>Chance that is the same at every build: one throw after the other.</summary>
public sealed class Chance(int seed)
{
    private uint state = (uint)seed * 2654435761u + 12345;

    /// <summary>0 to 1.</summary>
    public float Throw()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state & 0xffffff) / (float)0xffffff;
    }

    public float Between(float from, float to) => from + (to - from) * Throw();

    /// <summary>For whatever wants to throw by itself.</summary>
    public int Seed() => (int)(Throw() * 10_000);
}
