using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Winged light effects: for reviving and crowning the hero, and for striking monsters.</summary>
public sealed class Angels : Effect
{
    const string Crown = """
        4...4...4
        44.444.44
        4544544.4
        455555544
        433333334
        .2222222.
        """;

    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Ice, Gloom, Fire])
            Variation((Holy, ramp));
        Endless("cherub", 8, 4, 56, 48, 16, Cherub);
        Burst("cherub_end", 10, 3, 72, (s, t) =>
            s.Star(0, 0, 12, 44 * (1 - t), 9 * (1 - t), 60 * t).Ring(0, 0, 6 + 26 * t, 2.4f, 1.3f - t).Burn(Holy, 2).Sparks(Holy, t, 5, 12, 10, 34, 6, 10)
        );
        Burst("feather", 26, 3, 36, 48, 10, (s, t) => Feather(s, t, Ice));
        Burst("gold_feather", 26, 3, 36, 48, 10, (s, t) => Feather(s, t, Gold));
        Burst("wings", 26, 3, 136, 88, 14, Wings);
        Burst("glint", 9, 3, 24, (s, t) => s.Glint(0, 0, 8 * Ease.Hop(t), Holy).Dot(0, 0, Ink.White, t is > 0.3f and < 0.7f ? 3 : 1));
        Burst("virtue", 13, 3, 128, Virtue);
        Burst("radiance", 7, 3, 20, (s, t) => s.Star(0, 0, 8, 9 * Ease.Hop(t), 3, 45 * t).Burn(Holy, 2));
        Endless("crystal", 8, 5, 20, 28, 12, RadiantCrystal);
        Burst("flare", 9, 3, 80, LightFlare);
        Burst("down_thrust", 16, 3, 72, 176, 16, DownThrust);
        Burst("mantle", 18, 3, 88, 96, 16, Mantle);
        Endless("crown", 10, 5, 32, (s, t) => s.Figure(0, Round(Sin(t * 2 * PI)), Crown, Gold).Glint(-4 + 9 * t, 3, 3 * Ease.Hop(t), Holy));
        Endless("crown_shield", 12, 4, 64, 72, 14, CrownShield);
        Endless("sun", 12, 4, 48, Sun);
        Endless("solar_flare", 12, 3, 56, SolarFlare);
        Burst("highlight", 14, 3, 56, 96, 14, Highlight);
        Burst("last_stand", 14, 3, 96, 96, 30, LastStand);
        Burst("willpower", 12, 3, 56, 72, 12, (s, t) =>
            s.Beam(0, 0, 58, 17 * (1 - t * t), t, 1.2f - 0.4f * t, 0.8f).Burn(Holy, 2).Motes(Holy, t, 4, 9, 20, 44, 4)
        );
    }

    /// <summary>A round child with small wings, seen from the front.</summary>
    static void Cherub(Stage s, float t)
    {
        var flap = Ease.Wave(t);
        s.Model(
            solids =>
            {
                solids = solids.At(V(0, 0.05f + 0.04f * Ease.Wave(t, 0.25f), 0));
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    solids.Part().Egg(V(side * 0.34f, 0.46f + 0.1f * flap, -0.12f), V(0.22f, 0.1f, 0.05f), White, Turn(0, 0, side * (20 + 30 * flap)));
                    solids.Egg(V(side * 0.26f, 0.34f + 0.05f * flap, -0.12f), V(0.15f, 0.07f, 0.05f), White, Turn(0, 0, side * (10 + 20 * flap)));
                }
                solids.Part().Egg(V(0, 0.24f, 0), V(0.14f, 0.17f, 0.12f), Skin);
                solids.Part().Ball(V(0, 0.55f, 0), 0.17f, Skin);
                solids.Part().Egg(V(0, 0.64f, -0.04f), V(0.18f, 0.12f, 0.16f), BlondHair);
                solids.Pixels(V(-0.06f, 0.54f, 0.17f), Ink.Black, 1, 2);
                solids.Pixels(V(0.06f, 0.54f, 0.17f), Ink.Black, 1, 2);
            },
            15
        );
        s.Ring(0, 28 + Sin(t * 2 * PI), 6, 1.2f, 1.2f, 0.35f).Burn(Holy, 3);
    }

    /// <summary>A feather that sways as it sinks, and fades from its tip.</summary>
    static void Feather(Stage s, float t, Ramp ramp)
    {
        var (x, y) = (10 * Sin(t * 3.2f * PI), 26 - 32 * t);
        var lean = 40 * Cos(t * 3.2f * PI);
        var (sin, cos) = SinCos((lean + 100) * PI / 180);
        var length = 7 * Min(1, (1 - t) * 4);
        for (var i = -length; i <= length; i += 0.5f)
        {
            var wide = 2.2f * Sqrt(Max(0, 1 - i * i / 49)) * (i > 0 ? 1 : 0.7f);
            s.Line(x + cos * i - sin * wide, y + sin * i + cos * wide, x + cos * i + sin * wide, y + sin * i - cos * wide, ramp[i > 3 ? 5 : 4]);
        }
        s.Line(x - cos * length, y - sin * length, x + cos * length * 0.6f, y + sin * length * 0.6f, ramp[2]);
    }

    /// <summary>Wings of light that open behind the hero, beat once and dissolve.</summary>
    static void Wings(Stage s, float t)
    {
        var open = Ease.Over(Min(1, t * 3.5f)) + 0.08f * Sin(t * 4 * PI);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 9; i >= 0; i--)
            {
                // Long feathers at the tip point outwards; short ones hang near the body.
                var along = i / 9f;
                var (x, y) = (4 + 24 * along * open, 32 + 17 * Sin(along * 2) * open);
                var angle = (82 - 62 * along * open) * PI / 180;
                var length = (13 + 19 * along) * Min(1, open);
                s.Stroke(side * x, y, side * (x + Cos(angle) * length), y - Sin(angle) * length + 9 * along, 3.7f, 1, 1.2f);
                s.Tear(Max(0, t - 0.55f) * 3, 6, 4, 0, -30 * t).Burn(Holy, 2);
            }
            s.Sickle(side * 4, 18, 35 * open, 4.5f, side > 0 ? 95 : 85, side > 0 ? 28 : 152, 1.6f - Max(0, t - 0.6f) * 3).Burn(Holy, 3);
        }
    }

    static void Virtue(Stage s, float t)
    {
        s.Ring(0, 0, 8 + 50 * Ease.Out(t), 8 * (1 - t) + 1, 1.5f - 0.5f * t).Ring(0, 0, 4 + 36 * Ease.Out(t), 3 * (1 - t) + 1, 1.2f - 0.5f * t).Tear(t, 10, 3);
        for (var i = 0; i < 8; i++)
            s.Cut(Cos(i * PI / 4) * 40 * t, Sin(i * PI / 4) * 40 * t, i * 45, 21 * (1 - t) + 4, 3.4f * (1 - t), 1.6f - t);
        s.Burn(Holy, 2);
    }

    /// <summary>Books and stars open in a fan over the mage.</summary>
    static void RadiantCrystal(Stage s, float t)
    {
        s.Polygon(Holy[1], (-5, 0), (0, 11), (5, 0), (0, -9)).Polygon(Holy[3], (0, 10), (4, 0), (0, -8)).Polygon(Holy[5], (-4, 0), (0, 10), (0, -8));
        s.Glint(-2 + 4 * t, 5 - 8 * t, 3.5f * Ease.Hop(t), Holy);
    }

    static void LightFlare(Stage s, float t)
    {
        s.Cut(0, 0, 90, 38 * Ease.Out(Min(1, 0.4f + t)), 6 * (1 - t), 1.9f - t).Cut(0, 0, 0, 30 * Ease.Out(Min(1, 0.3f + t)), 4.5f * (1 - t), 1.9f - t);
        s.Ring(0, 0, 6 + 17 * t, 2, 1.1f - 0.7f * t).Ball(0, 0, 15 * (1 - 1.4f * t)).Burn(Holy, 2);
    }

    /// <summary>A great sword falls from the sky; the hit comes when it stands in the ground.</summary>
    static void DownThrust(Stage s, float t)
    {
        var low = 118 * (1 - Ease.In(Min(1, t / 0.42f)));
        var fade = Max(0, t - 0.62f) / 0.38f;
        s.Beam(0, 0, 160, 13 * (1 - fade) * Min(1, t * 3), t, 0.75f, 0.6f).Burn(Holy, 1, 3);
        s.Stroke(0, low, 0, low + 12, 0.8f, 6, 1.5f - fade)
            .Stroke(0, low + 12, 0, low + 44, 6, 6, 1.5f - fade)
            .Cut(0, low + 46, 0, 17, 4.5f, 1.6f - fade)
            .Stroke(0, low + 46, 0, low + 57, 2.6f, 2.6f, 1.4f - fade)
            .Burn(Holy, 2);
        if (t > 0.42f)
            s.Ring(0, 0, 8 + 46 * (t - 0.42f), 4 * (1 - t) + 1, 1.4f - fade, 0.42f).Burn(Holy, 2);
    }

    /// <summary>A cloak of light falls from the shoulders and stirs.</summary>
    static void Mantle(Stage s, float t)
    {
        var (fall, fade) = (Ease.Out(Min(1, t * 2.2f)), Max(0, t - 0.6f) * 2.5f);
        s.Light(
                (x, y) =>
                {
                    var down = (40 - y) / (44 * fall);
                    var half = 9 + 13 * down;
                    if (down is < 0 or > 1 || Abs(x) > half)
                        return 0;
                    var fold = Cos(x / half * 3.5f * PI + Sin(t * 6) * down);
                    return 0.62f + 0.32f * fold + (down > 0.92f || Abs(x) > half - 1.5f ? 0.3f : 0) - fade;
                }
            )
            .Tear(0.5f * fade, 6, 4)
            .Burn(Holy, 2);
        s.Ring(0, 40, 10, 2.4f, 1.4f - fade, 0.4f).Burn(Holy, 3).Motes(Holy, t, 4, 11, 28, 50, 4);
    }

    static void CrownShield(Stage s, float t)
    {
        s.Ring(0, 24, 25, 1.5f, 1).Ring(0, 24, 22, 1.2f, 0.7f);
        for (var i = 0; i < 6; i++)
            s.Ball(Cos((t / 6 + i / 6f) * 2 * PI) * 25, 24 + Sin((t / 6 + i / 6f) * 2 * PI) * 25, 3.2f, 1.4f);
        s.Burn(Holy, 2);
    }

    static void Sun(Stage s, float t)
    {
        s.Star(0, 0, 16, 20 + 2 * Sin(t * 2 * PI), 13, 45 * t).Ball(0, 0, 12, 1.2f).Burn(Fire, 2);
    }

    static void SolarFlare(Stage s, float t)
    {
        for (var i = 0; i < 8; i++)
        {
            var angle = (i + t) * PI / 4;
            s.Stroke(Cos(angle) * 13, Sin(angle) * 13, Cos(angle + 0.5f) * 24, Sin(angle + 0.5f) * 24, 4.5f, 0.6f, 1.1f);
        }
        s.Ring(0, 0, 14, 4, 1.4f).Tear(0.4f, 7, 3, 64 * t).Burn(Fire, 1);
    }

    static void Highlight(Stage s, float t)
    {
        s.Beam(0, 0, 82, 15 * Ease.Hop(0.06f + 0.94f * t), t, 1.3f, 0.35f).Ring(0, 0, 6 + 17 * Ease.Out(t), 2, 1.3f - 0.7f * t, 0.4f).Burn(Holy, 2);
    }

    /// <summary>A heart of light beats once and throws everything back.</summary>
    static void LastStand(Stage s, float t)
    {
        var size = 15 * Ease.Hop(Min(1, 0.2f + t * 1.1f));
        s.Ball(-size * 0.5f, 24 + size * 0.3f, size * 0.72f).Ball(size * 0.5f, 24 + size * 0.3f, size * 0.72f).Ball(0, 24 - size * 0.35f, size * 0.66f);
        s.Ring(0, 22, 10 + 34 * Ease.Out(t), 5 * (1 - t) + 1, 1.4f - 0.6f * t)
            .Tear(t, 9, 2)
            .Burn(Blood, 2)
            .Sparks(Blood, t, 4, 12, 16, 44, 10, 0, 0, 360, 0, 22);
    }
}
