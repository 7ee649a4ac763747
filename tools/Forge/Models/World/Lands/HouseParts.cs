/*
 * Adds house parts and related fittings to a Solids that the caller owns. House builds the walls
 * and roof, and the other methods place one fitting each at a point the caller picks, so callers
 * must put doors and windows on the wall's front themselves. Larger z is nearer to the viewer, and
 * small steps in z keep details in front of what they sit on. Nothing is kept between calls.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Parts that all houses share. Houses turn their gable to the viewer.</summary>
public static class HouseParts
{
    const float Pitch = 45;

    /// <param name="half">Half the width, the height of the eaves, and half the depth.</param>
    public static void House(Solids s, Vector3 half, Ramp wall, Ramp roof)
    {
        s.Part().Box(V(0, half.Y / 2, 0), V(half.X, half.Y / 2, half.Z), wall, 0.01f).Lit(0.1f);
        // The gable is a box turned on its corner. Half sides of 0.7 times half.X give a half
        // diagonal of about 0.99 times half.X, so its corners meet the eaves and the ridge. The
        // lower half hides in the walls as long as half.Y is not less than half.X.
        s.Box(V(0, half.Y, 0), V(half.X * 0.7f, half.X * 0.7f, half.Z), wall, 0.01f, Turn(0, 0, Pitch)).Lit(0.1f);
        const int rows = 5;
        var reach = half.X + 0.12f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var row = 0; row < rows; row++)
            {
                // Distance from the ridge, used both outwards and downwards, which makes the slope
                // 45 degrees. With half.X 0.68 the reach is 0.8 and the rows lie at 0.08, 0.24,
                // 0.40, 0.56 and 0.72.
                var down = (row + 0.5f) / rows * reach;
                // Each row lies 9 degrees flatter than the slope and is longer than its step, so
                // the rows overlap like shingles. Alternating light sets them apart.
                s.Part()
                    .Box(
                        V(side * down, half.Y + half.X + 0.06f - down, 0),
                        V(reach / rows * 0.8f, 0.035f, half.Z + 0.1f),
                        roof,
                        0.015f,
                        Turn(0, 0, -side * (Pitch - 9))
                    )
                    .Lit(row % 2 * -0.1f + side * 0.1f)
                    .NoShadow();
            }
        }
        s.Part().Cone(V(0, half.Y + half.X + 0.09f, -half.Z - 0.08f), V(0, half.Y + half.X + 0.09f, half.Z + 0.1f), 0.045f, 0.045f, roof).Lit(0.1f).NoShadow();
    }

    public static void Door(Solids s, Vector3 foot)
    {
        s.Part().Box(foot + V(0, 0.2f, 0), V(0.13f, 0.24f, 0.03f), Bark, 0.03f).Lit(-0.1f);
        s.Pixels(foot + V(0.06f, 0.2f, 0.04f), Fire[4]);
    }

    /// <summary>A window with a light behind it.</summary>
    public static void Window(Solids s, Vector3 middle)
    {
        s.Part().Box(middle, V(0.125f, 0.135f, 0.02f), Bark, 0.005f).Lit(-0.1f);
        // The upper two panes take the ramp's index 5 and the lower two index 4.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
            s.Pixels(middle + V(x * 0.048f, y * 0.06f, 0.03f), Fire[y > 0 ? 5 : 4], 2, 2);
    }

    public static void Beam(Solids s, Vector3 from, Vector3 to) => s.Cone(from, to, 0.03f, 0.03f, Bark).NoShadow();

    /// <summary>A wheel that faces the viewer.</summary>
    public static void Wheel(Solids s, Vector3 hub, float radius)
    {
        s.Part().Hoop(hub, radius, 0.035f, Bark, Turn(90));
        // Each spoke runs through the hub from rim to rim, so three of them make six arms 60
        // degrees apart.
        for (var i = 0; i < 3; i++)
        {
            var spoke = V(Cos(i * PI / 3), Sin(i * PI / 3), 0) * radius;
            s.Cone(hub - spoke, hub + spoke, 0.018f, 0.018f, Wood);
        }
    }

    /// <summary>A cloth that hangs from a crossbar and swings at its lower end.</summary>
    public static void Banner(Solids s, Vector3 top, float length, Ramp cloth, float t)
    {
        s.Part().Cone(top - V(0.22f, 0, 0), top + V(0.22f, 0, 0), 0.025f, 0.025f, Gold);
        var swing = 0.05f * Ease.Wave(t);
        // The swing is multiplied by 0, 0.4, 1 and 1.5 from top to bottom, so the cloth stays
        // fixed at the bar. The last width of 0.03 closes it to a point.
        s.Part()
            .Cloth(
                V(0, 0, 1),
                cloth,
                (top + V(0, -0.03f, 0.03f), 0.17f),
                (top + V(swing * 0.4f, -length * 0.5f, 0.05f), 0.17f),
                (top + V(swing, -length * 0.8f, 0.03f), 0.16f),
                (top + V(swing * 1.5f, -length, 0.05f), 0.03f)
            );
        // The crest follows 0.3 of the swing, close to what the cloth does at that height, and
        // lies in front of it at z 0.1. Change it along with the cloth's points, or it will slide
        // over the fabric.
        var crest = top + V(swing * 0.3f, -length * 0.42f, 0.1f);
        s.Pixels(crest, Gold[4], 5, 2, 0.2f);
        for (var i = -1; i <= 1; i++)
            s.Pixels(crest + V(i * 0.0625f, 0.07f, 0), Gold[5], 1, 2, 0.2f);
    }
}
