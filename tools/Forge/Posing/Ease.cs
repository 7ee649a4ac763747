using static System.MathF;

namespace Emberway.Forge;

/// <summary>Easing curves: each takes a time from 0 to 1 and returns the progress of a movement, which ends at 1.</summary>
public static class Ease
{
    public static float In(float t) => t * t;

    public static float Out(float t) => 1 - (1 - t) * (1 - t);

    public static float InOut(float t) => t * t * (3 - 2 * t);

    /// <summary>Overshoots the end and comes back.</summary>
    public static float Over(float t) => 1 + 2.7f * Pow(t - 1, 3) + 1.7f * Pow(t - 1, 2);

    /// <summary>Up and down again, like a hop.</summary>
    public static float Hop(float t) => 4 * t * (1 - t);

    /// <summary>A full wave, from -1 to 1.</summary>
    public static float Wave(float t, float phase = 0) => Sin((t + phase) * 2 * PI);

    /// <summary>Interpolates between values that are given at certain times, with easing from each to the next.</summary>
    public static float Keys(float t, params ReadOnlySpan<(float Time, float Value)> keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            if (t < keys[i].Time)
                return keys[i - 1].Value
                    + (keys[i].Value - keys[i - 1].Value) * InOut(Math.Clamp((t - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time), 0, 1));
        }
        return keys[^1].Value;
    }
}
