using static System.MathF;
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A brook: slow bands of light that wander with the stream, and a glint here and there.</summary>
public sealed class ClearWater : Ground
{
    protected override int Seed => 37;

    protected override int Frames => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var time = (float)frame / Frames;
        var sway = 3 * Sin((y / (float)Size * 6 + time) * Tau);
        var depth = Noise.At(x, y, 5) * 0.6f + Noise.At(x, y, 14) * 0.4f;
        var ripple = Noise.At(x + sway, y * 2 + time * Size / 8, 16);
        var tone = depth < 0.42f ? 2 : 3;
        if (ripple is > 0.60f and < 0.66f)
            tone = 4;
        return Brook[Glint(x, y, time) ? 5 : tone];
    }

    private bool Glint(int x, int y, float time)
    {
        const int cell = 16;
        var chance = Noise.Dot(x / cell, y / cell, Size / cell);
        var life = (time + chance * 7) % 1;
        if (chance < 0.45f || life > 0.5f)
            return false;
        var (u, v) = (x % cell - 3 - (int)(chance * 983) % 8, y % cell - 4 - (int)(chance * 571) % 8);
        var width = life is > 0.12f and < 0.38f ? 4 : 2;
        return v == 0 && u >= 0 && u < width;
    }

    protected override Ink Side(int depth, int x, int y) => Brook[1];
}
