using static System.MathF;

namespace Emberway.Forge;

/// <summary>Animated light: flames, beams and whirls. All of them repeat after a time of 1.</summary>
public sealed partial class Stage
{
    /// <summary>A flame that stands at the given position and flickers upwards.</summary>
    public Stage Flame(float x, float y, float width, float height, float t, int seed = 1, float hot = 1.5f)
    {
        var noise = new Noise(seed, 64);
        return Light(
            (i, j) =>
            {
                var up = (j - y) / height;
                if (up is < -0.12f or > 1)
                    return 0;
                var lean = Sin((up * 1.3f - t + seed * 0.37f) * 2 * PI) * width * 0.3f * Max(0, up);
                var half = width / 2 * Pow(1 - Max(0, up), 0.7f) * (up < 0 ? 1 + up * 6 : 1);
                var body = half <= 0.3f ? 0 : Max(0, 1 - Squared((i - x - lean) / half));
                return body <= 0 ? 0 : Max(0, hot * body * (0.9f - 0.75f * up) - 0.75f * up * noise.At(i + 640, j - t * 64 + 640, 9));
            }
        );
    }

    /// <summary>A vertical beam of light that streams upwards.</summary>
    public Stage Beam(float x, float low, float high, float width, float t = 0, float hot = 1.4f, float torn = 0.5f)
    {
        var noise = new Noise(7, 64);
        return width <= 0
            ? this
            : Light(
                (i, j) =>
                {
                    var up = (j - low) / (high - low);
                    // The beam's foot is round, like a circle on the ground, and its top thins out.
                    var foot = (low - j) / (width * 0.4f);
                    if (up > 1 || foot > 1)
                        return 0;
                    var half = width * (foot > 0 ? Sqrt(1 - foot * foot) : 1 - 0.35f * up * up);
                    var body = Max(0, 1 - Abs(i - x) / half);
                    var fade = Max(0, up - 0.5f) * 2;
                    return body <= 0
                        ? 0
                        : Max(0, hot * Sqrt(body) * (1 - 0.5f * fade) - (torn + 0.9f * fade * fade) * noise.At((i - x) * 2 + 640, j * 0.5f - t * 64 + 640, 8));
                }
            );
    }

    /// <summary>Arms that wind into the middle.</summary>
    /// <param name="turn">The rotation: 1 turns each arm to the position of the next one.</param>
    public Stage Whirl(float x, float y, float radius, int arms, float turn, float wind = 1.2f, float hot = 1.3f, float flat = 1, float inner = 0) =>
        Light(
            (i, j) =>
            {
                var (dx, dy) = (i - x, (j - y) / flat);
                var far = Sqrt(dx * dx + dy * dy) / radius;
                if (far > 1 || far < inner)
                    return 0;
                var arm = Atan2(dy, dx) / (2 * PI) * arms + far * wind * arms - turn;
                var ridge = 1 - Abs(arm - Round(arm)) * 2;
                return hot * ridge * ridge * Min(1, (1 - far) * 4) * (0.55f + 0.45f * (1 - far));
            }
        );

    /// <summary>Particles that are drawn into the middle, each with a tail.</summary>
    public Stage Gather(Ramp ramp, float t, int seed, int count, float reach, float length = 7, float flat = 1, float x = 0, float y = 0)
    {
        foreach (var bit in Bits(seed, count, late: 0.45f))
        {
            var age = Math.Clamp((t - bit.Late) / 0.55f, 0, 1);
            if (age is <= 0 or >= 1)
                continue;
            var far = reach * bit.Far * (1 - age * age);
            var tail = Min(reach, far + length * age);
            Line(x + bit.X * tail, y + bit.Y * tail * flat, x + bit.X * far, y + bit.Y * far * flat, ramp[3]);
            Dot(x + bit.X * far, y + bit.Y * far * flat, ramp[5], age > 0.3f && bit.Size > 0.8f ? 2 : 1);
        }
        return this;
    }

    /// <summary>Motes that climb past a body and go out.</summary>
    public Stage Motes(Ramp ramp, float t, int seed, int count, float width, float height, float size = 3, float y = 0)
    {
        foreach (var bit in Bits(seed, count, late: 0.6f))
        {
            var age = Math.Clamp((t - bit.Late) / 0.4f, 0, 1);
            if (age is > 0 and < 1)
                Glint(bit.X * width * bit.Far, y + bit.Y * 5 + height * age * bit.Far, size * bit.Size * Ease.Hop(age), ramp);
        }
        return this;
    }

    /// <summary>A small drawing made of letters, centred at the given position; the digits are tones of the ramp.</summary>
    public Stage Figure(float x, float y, string rows, Ramp ramp)
    {
        var lines = rows.Split('\n');
        var (left, top) = ((int)Floor(midX + x - lines.Max(line => line.Length) / 2f), (int)Floor(midY - y - lines.Length / 2f));
        for (var j = 0; j < lines.Length; j++)
        {
            for (var i = 0; i < lines[j].Length; i++)
            {
                if (char.IsAsciiDigit(lines[j][i]))
                    Picture[left + i, top + j] = ramp[lines[j][i] - '0'];
            }
        }
        return this;
    }

    /// <summary>Burnt ground: whole in the middle, every second pixel at its rim and where it fades.</summary>
    public Stage Char(Func<float, float, float> depth)
    {
        for (var j = 0; j < Picture.Height; j++)
        {
            for (var i = 0; i < Picture.Width; i++)
            {
                var deep = depth(i + 0.5f - midX, midY - j - 0.5f);
                if (deep > 0.3f || deep > 0 && (i + j) % 2 == 0)
                    Picture[i, j] = Ramps.Leather[deep > 0.6f ? 0 : 1];
            }
        }
        return this;
    }

    /// <summary>Erases everything below the ground.</summary>
    public Stage Bury(float below = 0)
    {
        Picture.Where((_, y) => midY - y < -below, Ink.None);
        return this;
    }
}
