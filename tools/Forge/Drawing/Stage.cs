using static System.MathF;

namespace Emberway.Forge;

/// <summary>
/// The canvas for an effect: (0, 0) is its middle, y points up, and all sizes are in pixels. Light is added up first and then drawn into the picture
/// in the colours of a ramp, the strongest light brightest. Smoke and sparks are drawn over it.
/// </summary>
public sealed partial class Stage
{
    static readonly float[] warmth = [float.MaxValue, 0.12f, 0.3f, 0.5f, 0.75f, 1];

    readonly float[] heat;
    readonly int midX;
    readonly int midY;

    /// <param name="below">The number of pixels below the middle; half the height by default.</param>
    public Stage(int width, int height, int? below = null)
    {
        midX = width / 2;
        midY = height - (below ?? height / 2);
        Picture = new Picture(width, height) { PivotX = midX, PivotY = midY };
        heat = new float[width * height];
    }

    public Picture Picture { get; }

    /// <summary>Adds the function's value to the light of every pixel.</summary>
    public Stage Light(Func<float, float, float> rule)
    {
        for (var j = 0; j < Picture.Height; j++)
        {
            for (var i = 0; i < Picture.Width; i++)
                heat[j * Picture.Width + i] += rule(i + 0.5f - midX, midY - j - 0.5f);
        }
        return this;
    }

    /// <summary>A glowing ball, brightest in its middle; a negative heat makes a hole.</summary>
    public Stage Ball(float x, float y, float radius, float hot = 1.3f) =>
        radius <= 0 ? this : Light((i, j) => hot * Max(0, 1 - (Squared(i - x) + Squared(j - y)) / Squared(radius)));

    /// <param name="flat">1 for a ring seen from the front, less for one that lies on the ground.</param>
    public Stage Ring(float x, float y, float radius, float thick, float hot = 1.2f, float flat = 1) =>
        Light((i, j) => hot * Max(0, 1 - Squared((Sqrt(Squared(i - x) + Squared((j - y) / flat)) - radius) / thick)));

    /// <summary>A straight stroke that can taper.</summary>
    public Stage Stroke(float fromX, float fromY, float toX, float toY, float fromWidth, float toWidth, float hot = 1.3f)
    {
        var (dx, dy) = (toX - fromX, toY - fromY);
        var length = Max(0.01f, dx * dx + dy * dy);
        return Light(
            (i, j) =>
            {
                var along = Math.Clamp(((i - fromX) * dx + (j - fromY) * dy) / length, 0, 1);
                var away = Squared(i - fromX - along * dx) + Squared(j - fromY - along * dy);
                return hot * Max(0, 1 - away / Squared(Max(0.3f, fromWidth + (toWidth - fromWidth) * along)));
            }
        );
    }

    /// <summary>A cut, thickest in its middle and sharp at both ends.</summary>
    public Stage Cut(float x, float y, float angle, float reach, float thick, float hot = 1.5f)
    {
        var (sin, cos) = SinCos(angle * PI / 180);
        return Light(
            (i, j) =>
            {
                var (along, aside) = (((i - x) * cos + (j - y) * sin) / Max(1, reach), (j - y) * cos - (i - x) * sin);
                var width = thick * (1 - along * along);
                return Abs(along) > 1 || width < 0.2f ? 0 : hot * Max(0, 1 - Squared(aside / Max(0.75f, width)));
            }
        );
    }

    /// <summary>A jagged flash with the given number of spikes, every second one shorter.</summary>
    public Stage Star(float x, float y, int spikes, float outer, float inner, float turn = 0, float hot = 1.6f) =>
        outer <= 1 || inner <= 0.5f
            ? this
            : Light(
                (i, j) =>
                {
                    var (dx, dy) = (i - x, j - y);
                    var place = (Atan2(dy, dx) / (2 * PI) - turn / 360) * spikes;
                    var spike = Abs(place - Round(place)) * 2;
                    var reach = ((int)Round(place) & 1) == 0 ? outer : outer * 0.68f;
                    var edge = inner * reach / (reach * spike + inner * (1 - spike) + 0.001f);
                    return hot * Max(0, 1 - Squared(Sqrt(dx * dx + dy * dy) / Max(0.5f, edge)));
                }
            );

    /// <summary>
    /// The trail of a blade: a sickle between two angles, thickest before its leading end. Angles are in degrees, anticlockwise from the right.
    /// </summary>
    public Stage Sickle(float x, float y, float radius, float thick, float from, float to, float hot = 1.4f, float flat = 1) =>
        Light(
            (i, j) =>
            {
                var (dx, dy) = (i - x, (j - y) / flat);
                var turn = (to > from ? 1 : -1) * (Atan2(dy, dx) * 180 / PI - from);
                var part = (turn % 360 + 360) % 360 / Abs(to - from);
                if (part > 1)
                    return 0;
                var width = thick * Pow(Max(0, Sin(PI * Pow(part, 1.6f))), 0.8f);
                // The outer edge is sharp, and the inner edge fades.
                var inside = (radius - Sqrt(dx * dx + dy * dy)) / Max(0.4f, width);
                return inside is < 0 or > 1 ? 0 : hot * (1 - inside) * (0.45f + 0.55f * part);
            }
        );

    /// <summary>Lightning between two positions.</summary>
    public Stage Bolt(float fromX, float fromY, float toX, float toY, int seed, float jag = 6, float width = 2.2f, int joints = 7)
    {
        var chance = new Chance(seed);
        var (x, y) = (fromX, fromY);
        var (dx, dy) = (toX - fromX, toY - fromY);
        var length = Max(1, Sqrt(dx * dx + dy * dy));
        for (var i = 1; i <= joints; i++)
        {
            var aside = i == joints ? 0 : chance.Between(-jag, jag);
            var (nextX, nextY) = (fromX + dx * i / joints - dy / length * aside, fromY + dy * i / joints + dx / length * aside);
            Stroke(x, y, nextX, nextY, width, width, 1.4f);
            (x, y) = (nextX, nextY);
        }
        return this;
    }

    /// <summary>Cuts holes into the light with a noise pattern, which can be moved and repeats after 64 pixels.</summary>
    public Stage Tear(float strength, float size = 8, int seed = 1, float moveX = 0, float moveY = 0)
    {
        var noise = new Noise(seed, 64);
        var waves = Math.Max(1, (int)Round(64 / size));
        return Light((x, y) => -strength * noise.At(x + moveX + 640, y + moveY + 640, waves));
    }

    /// <summary>Removes the light wherever the test fails.</summary>
    public Stage Only(Func<float, float, bool> test) => Light((x, y) => test(x, y) ? 0 : -100);

    /// <summary>Draws the light into the picture and clears it. Light below the lowest tone isn't drawn.</summary>
    public Stage Burn(Ramp ramp, int coolest = 1, int hottest = Ramp.Tones - 1)
    {
        for (var i = 0; i < heat.Length; i++)
        {
            var tone = Ramp.Tones - 1;
            while (tone > 0 && heat[i] < warmth[tone])
                tone--;
            heat[i] = 0;
            if (tone >= coolest)
                Picture[i % Picture.Width, i / Picture.Width] = ramp[Math.Min(tone, hottest)];
        }
        return this;
    }

    static float Squared(float value) => value * value;
}
