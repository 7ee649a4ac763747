using static System.MathF;

namespace Emberway.Forge;

/// <summary>Soft chance that repeats itself seamlessly, so that grounds can be laid side by side.</summary>
public sealed class Noise(int seed, int size)
{
    /// <summary>0 to 1. The field holds that many waves a side.</summary>
    public float At(float x, float y, int waves)
    {
        var (u, v) = (x * waves / size, y * waves / size);
        var (i, j) = ((int)Floor(u), (int)Floor(v));
        var (s, t) = (Ease.InOut(u - i), Ease.InOut(v - j));
        var top = Mix(Dot(i, j, waves), Dot(i + 1, j, waves), s);
        var bottom = Mix(Dot(i, j + 1, waves), Dot(i + 1, j + 1, waves), s);
        return Mix(top, bottom, t);
    }

    /// <summary>The same for a single place: no softness between neighbours.</summary>
    public float Dot(int x, int y, int period)
    {
        var (i, j) = ((x % period + period) % period, (y % period + period) % period);
        var hash = (uint)(i * 374761393 + j * 668265263 + seed * 1442695041 + period * 97);
        hash = (hash ^ hash >> 13) * 1274126177u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        return ((hash ^ hash >> 16) & 0xffff) / 65535f;
    }

    private static float Mix(float a, float b, float t) => a + (b - a) * t;
}
