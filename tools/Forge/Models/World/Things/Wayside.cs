/*
 * Draws a waving banner and a burning campfire as two loops of eight frames. Plan registers the
 * colour pair and then both loops, and each static method builds its whole scene from t alone.
 * Movement comes from Ease.Wave with a different offset for each strip of cloth or tongue of fire,
 * so neighbours follow one another instead of moving as one.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Small details beside the road: a banner and a campfire.</summary>
public sealed class Wayside : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 84;

    protected override void Plan()
    {
        // Banner draws its cloth in Red, and Blue enters through this pair alone. Cloth drawn in
        // another ramp would no longer match the pair.
        Variation((Red, Blue));
        Loop("banner_idle", 8, 6, Banner);
        Loop("campfire_idle", 8, 5, Campfire);
    }

    static void Banner(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 1.15f, 0), 0.035f, 0.03f, Bark);
        s.Ball(V(0, 1.18f, 0), 0.05f, Gold);
        for (var i = 0; i < 6; i++)
        {
            // The swing grows with the distance from the pole: the first strip gets a sixth of
            // 0.05 and the last gets all of it. The offset of -0.16 per strip makes the ripple run
            // along the cloth.
            var wave = 0.05f * Ease.Wave(t, -i * 0.16f) * (i + 1) / 6;
            s.Part().Box(V(0.08f + i * 0.075f, 0.92f + wave, wave), V(0.045f, 0.19f - i * 0.006f, 0.02f), Red, 0.01f).Lit(0.12f * Ease.Wave(t, -i * 0.16f));
        }
        s.Pixels(V(0.22f, 0.94f, 0.1f), Gold[4], 4, 4, 0.3f);
    }

    static void Campfire(Solids s, float t)
    {
        // Seven steps of 0.9 radians make about one full circle, and the turn of 50 degrees per
        // stone hides that they share one shape.
        for (var i = 0; i < 7; i++)
            s.Part().Box(V(Cos(i * 0.9f) * 0.28f, 0.05f, Sin(i * 0.9f) * 0.22f), V(0.07f, 0.06f, 0.06f), Stone, 0.03f, Turn(0, i * 50, 0));
        s.Part().Cone(V(-0.16f, 0.05f, 0.05f), V(0.14f, 0.1f, -0.06f), 0.045f, 0.04f, Bark);
        s.Cone(V(0.16f, 0.05f, 0.06f), V(-0.12f, 0.1f, -0.05f), 0.045f, 0.04f, Bark);
        for (var i = 0; i < 4; i++)
        {
            var lean = 0.04f * Ease.Wave(t, i * 0.27f);
            // The first tongue is 0.14 taller than the rest and has the strongest glow, 4, while
            // the others alternate between 3 and 2.
            var high = 0.2f + 0.1f * Ease.Wave(t, i * 0.4f) + (i == 0 ? 0.14f : 0);
            s.Part()
                .Cone(V(-0.09f + i * 0.06f, 0.1f, 0.02f * i), V(-0.09f + i * 0.06f + lean, 0.1f + high, 0.02f * i), 0.07f, 0.012f, Fire)
                .Glow(i == 0 ? 4 : 2 + i % 2);
        }
    }
}
