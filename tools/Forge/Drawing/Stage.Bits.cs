using static System.MathF;

namespace Emberway.Forge;

/// <summary>Small flying particles: sparks, smoke, splinters and glints.</summary>
public sealed partial class Stage
{
    /// <summary>One particle of a burst, with its own direction, reach, size and delay.</summary>
    public readonly record struct Bit(float X, float Y, float Far, float Size, float Late, int Number)
    {
        /// <summary>The particle's own time from 0 to 1; it starts after the particle's delay.</summary>
        public float Age(float t) => Math.Clamp((t - Late) / (1 - Late), 0, 1);
    }

    /// <summary>Creates particles that are spread about evenly over a sector, given in degrees.</summary>
    public static IEnumerable<Bit> Bits(int seed, int count, float from = 0, float to = 360, float late = 0)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var angle = (from + (to - from) * (i + chance.Between(0.1f, 0.9f)) / count) * PI / 180;
            yield return new Bit(Cos(angle), Sin(angle), chance.Between(0.55f, 1), chance.Between(0.6f, 1), late * chance.Throw(), i);
        }
    }

    public Stage Dot(float x, float y, Ink ink, int size = 1)
    {
        Picture.Rect((int)Floor(midX + x - (size - 1) / 2f), (int)Floor(midY - y - (size - 1) / 2f), size, size, ink);
        return this;
    }

    public Stage Line(float fromX, float fromY, float toX, float toY, Ink ink)
    {
        Picture.Line((int)Floor(midX + fromX), (int)Floor(midY - fromY), (int)Floor(midX + toX), (int)Floor(midY - toY), ink);
        return this;
    }

    /// <summary>Sparks that fly outwards: long and white at first, then short and coloured.</summary>
    public Stage Sparks(
        Ramp ramp,
        float t,
        int seed,
        int count,
        float start,
        float reach,
        float length = 8,
        float fall = 0,
        float from = 0,
        float to = 360,
        float x = 0,
        float y = 0
    )
    {
        foreach (var bit in Bits(seed, count, from, to, 0.25f))
        {
            var age = bit.Age(t);
            if (age >= 1)
                continue;
            var far = start + (reach - start) * bit.Far * Ease.Out(age);
            var tail = Max(start * 0.5f, far - length * bit.Size * (1 - age));
            var drop = fall * age * age;
            var tone =
                age < 0.35f ? 5
                : age < 0.65f ? 4
                : 3;
            Line(x + bit.X * tail, y + bit.Y * tail - drop * 0.8f, x + bit.X * far, y + bit.Y * far - drop, ramp[tone - 1]);
            Dot(x + bit.X * far, y + bit.Y * far - drop, ramp[tone]);
        }
        return this;
    }

    /// <summary>A flat polygon with sharp corners.</summary>
    public Stage Polygon(Ink ink, params (float X, float Y)[] corners)
    {
        Picture.Polygon(ink, Array.ConvertAll(corners, corner => (midX + corner.X, midY - corner.Y)));
        return this;
    }

    /// <summary>A four-pointed gleam.</summary>
    public Stage Glint(float x, float y, float reach, Ramp ramp)
    {
        var far = (int)Round(reach);
        for (var i = 1; i <= far; i++)
        {
            var tone =
                i * 2 <= far ? 5
                : i < far ? 4
                : 3;
            Dot(x + i, y, ramp[tone]).Dot(x - i, y, ramp[tone]).Dot(x, y + i, ramp[tone]).Dot(x, y - i, ramp[tone]);
        }
        if (far > 2)
            Dot(x + 1, y + 1, ramp[4]).Dot(x - 1, y + 1, ramp[4]).Dot(x + 1, y - 1, ramp[4]).Dot(x - 1, y - 1, ramp[4]);
        return far < 0 ? this : Dot(x, y, ramp[5]);
    }

    /// <summary>
    /// Rounded smoke, lit from the upper left. Each puff has a position, a radius, and a value for how far it has opened from the inside.
    /// </summary>
    public Stage Smoke(Ramp ramp, IEnumerable<(float X, float Y, float Radius, float Open)> puffs, int darkest = 2)
    {
        var all = puffs.Where(puff => puff.Radius >= 0.8f && puff.Open < 1).ToArray();
        for (var j = 0; j < Picture.Height; j++)
        {
            for (var i = 0; i < Picture.Width; i++)
            {
                if (Shade(all, i + 0.5f - midX, midY - j - 0.5f) is { } light)
                    Picture[i, j] = ramp[Math.Clamp((int)(darkest + (Ramp.Tones - darkest) * light), darkest, Ramp.Tones - 1)];
            }
        }
        return this;
    }

    /// <summary>The brightness of the foremost puff at this pixel.</summary>
    static float? Shade((float X, float Y, float Radius, float Open)[] puffs, float x, float y)
    {
        var (nearest, light) = (0f, (float?)null);
        foreach (var (left, low, radius, open) in puffs)
        {
            var (dx, dy) = ((x - left) / radius, (y - low) / radius);
            var around = dx * dx + dy * dy;
            // The hole opens away from the light, so that the lit rim stays longest.
            if (around > 1 || Squared(dx - 0.45f) + Squared(dy + 0.45f) < Squared(open * 1.64f))
                continue;
            var height = Sqrt(1 - around);
            if (height * radius <= nearest)
                continue;
            nearest = height * radius;
            light = Math.Clamp(0.42f - 0.5f * dx + 0.62f * dy + 0.25f * height, 0, 0.999f);
        }
        return light;
    }

    /// <summary>Smoke that spreads from the middle, curls up and thins out.</summary>
    public Stage Puffs(
        Ramp ramp,
        float t,
        int seed,
        int count,
        float start,
        float reach,
        float size,
        float rise = 0,
        float flat = 1,
        float from = 0,
        float to = 360,
        float x = 0,
        float y = 0,
        int darkest = 2
    ) =>
        Smoke(
            ramp,
            Bits(seed, count, from, to, 0.2f)
                .Select(bit =>
                {
                    var age = bit.Age(t);
                    // Every third puff stays near the middle and fills it.
                    var far = start + (reach - start) * (bit.Number % 3 == 2 ? 0.3f : bit.Far) * Ease.Out(age);
                    return (
                        x + bit.X * far,
                        y + bit.Y * far * flat + rise * age * bit.Size,
                        size * bit.Size * (0.55f + 0.45f * Ease.Out(Min(1, age * 2.5f))),
                        Max(0, (age - 0.35f) / 0.65f)
                    );
                }),
            darkest
        );

    /// <summary>Triangular splinters that tumble.</summary>
    public Stage Splinters(
        Ramp ramp,
        float t,
        int seed,
        int count,
        float start,
        float reach,
        float size,
        float fall = 0,
        float from = 0,
        float to = 360,
        float x = 0,
        float y = 0
    )
    {
        foreach (var bit in Bits(seed, count, from, to))
        {
            var far = start + (reach - start) * bit.Far * Ease.Out(t);
            var (left, low) = (midX + x + bit.X * far, midY - y - bit.Y * far + fall * t * t);
            var large = size * bit.Size * (1 - 0.7f * t * t);
            var spin = bit.Number + t * (bit.Number % 2 == 0 ? 5 : -5);
            (float, float) Corner(float turn, float part) => (left + Cos(spin + turn) * large * part, low + Sin(spin + turn) * large * part);
            Picture.Polygon(ramp[2], Corner(0, 1), Corner(2.4f, 0.7f), Corner(-2.2f, 0.8f));
            Picture.Polygon(ramp[t < 0.5f ? 5 : 4], Corner(0, 1), Corner(2.4f, 0.7f), Corner(0.4f, 0.1f));
        }
        return this;
    }

    /// <summary>Draws a solid model, 32 pixels a unit, with its ground at the stage's middle.</summary>
    public Stage Model(Action<Solids> build, float tilt = 38)
    {
        var solids = new Solids(0, tilt);
        build(solids);
        Picture.Stamp(Camera.Draw(solids, Picture.Width, Picture.Height, midX, midY), 0, 0);
        return this;
    }
}
