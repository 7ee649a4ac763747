namespace Emberway.Forge;

/// <summary>Random numbers that are the same in every build.</summary>
public struct Dice(int seed)
{
    ulong state = (ulong)seed * 0x9E3779B97F4A7C15 + 0x632BE59BD9B4E019;

    /// <summary>From 0 to 1.</summary>
    public double Roll()
    {
        state ^= state << 13;
        state ^= state >> 7;
        state ^= state << 17;
        return (state >> 11) * (1.0 / (1L << 53));
    }

    /// <summary>From -1 to 1.</summary>
    public double Swing() => Roll() * 2 - 1;

    public double Between(double low, double high) => low + (high - low) * Roll();
}
