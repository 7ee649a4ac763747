using System.Numerics;

namespace Emberway.Engine;

/// <summary>The only source of random numbers. With the same seed, a run repeats itself.</summary>
public static class Rng
{
    static Random random = new();

    public static void Seed(int seed) => random = new Random(seed);

    /// <summary>The seed for every new start; without one, every start is different.</summary>
    public static int? FirstSeed { get; set; }

    public static void Reset() => random = FirstSeed is { } seed ? new Random(seed) : new Random();

    /// <summary>A whole number from min up to, but not including, max; min when the range is empty.</summary>
    public static int Range(int min, int max) => max > min ? random.Next(min, max) : min;

    /// <summary>A number between min and max, both included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A number from 0 to 1, both included.</summary>
    public static float Value => random.Next(0, (1 << 24) + 1) / (float)(1 << 24);

    public static Vector2 InsideUnitCircle
    {
        get
        {
            var angle = Range(0, MathF.Tau);
            return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(Value);
        }
    }
}
