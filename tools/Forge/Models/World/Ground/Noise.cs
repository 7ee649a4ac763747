using static System.MathF;

namespace Emberway.Forge;

/// <summary>Smooth random values that repeat seamlessly, so that ground tiles fit together.</summary>
public sealed class Noise(int seed, int size)
{
    /// <summary>A value from 0 to 1, from a field with this many waves on each side.</summary>
    public float At(float x, float y, int waves) => At(x, y, waves, waves);

    /// <summary>Noise stretched in one direction, for ruts, ripples and the grain of wood.</summary>
    public float At(float x, float y, int across, int down)
    {
        var (u, v) = (x * across / size, y * down / size);
        var (i, j) = ((int)Floor(u), (int)Floor(v));
        var (s, t) = (Ease.InOut(u - i), Ease.InOut(v - j));
        return Mix(Mix(Corner(i, j), Corner(i + 1, j), s), Mix(Corner(i, j + 1), Corner(i + 1, j + 1), s), t);

        float Corner(int a, int b) => Dot((a % across + across) % across, (b % down + down) % down, size + across);
    }

    /// <summary>Divides the tile into stones, so many across and down, in offset rows like brickwork, and returns the stone at this pixel.</summary>
    /// <param name="disorder">0 gives regular brickwork, 1 irregular stones.</param>
    public Plot PlotAt(float x, float y, int across, int down, float disorder)
    {
        var (wide, high) = ((float)size / across, (float)size / down);
        var (nearest, second) = (float.MaxValue, float.MaxValue);
        Plot found = default;
        for (var j = (int)Floor(y / high) - 1; j <= Floor(y / high) + 1; j++)
        {
            for (var i = (int)Floor(x / wide) - 2; i <= Floor(x / wide) + 1; i++)
            {
                var (a, b) = ((i % across + across) % across, (j % down + down) % down);
                var u = x - (i + 0.5f + b % 2 * 0.5f + (Dot(a, b, size) - 0.5f) * disorder) * wide;
                var v = y - (j + 0.5f + (Dot(a, b, size + 1) - 0.5f) * disorder) * high;
                var distance = Sqrt(u * u + v * v);
                second = Min(second, Max(nearest, distance));
                if (distance < nearest)
                    (nearest, found) = (distance, new Plot(u, v, 0, Dot(a, b, size + 2)));
            }
        }
        return found with { Gap = second - nearest };
    }

    /// <summary>A random value for one pixel, without smoothing between neighbours.</summary>
    public float Dot(int x, int y, int period)
    {
        var (i, j) = ((x % period + period) % period, (y % period + period) % period);
        var hash = (uint)(i * 374761393 + j * 668265263 + seed * 1442695041 + period * 97);
        hash = (hash ^ hash >> 13) * 1274126177u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        return ((hash ^ hash >> 16) & 0xffff) / 65535f;
    }

    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
