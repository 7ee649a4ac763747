using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Spirits and solid projectiles, and the shapes that all projectiles are made of.</summary>
public sealed partial class Projectiles
{
    void Spirits()
    {
        Flies("urn_spirit", 40, (s, t) => Spirit(s, t, Ice));
        Flies("fire_spirit", 40, (s, t) => Spirit(s, t, Fire));
        Flies("vengeful_spirit", 40, (s, t) => Spirit(s, t, Gloom));
        Flies("ghostly_armour", 48, (s, t) =>
        {
            s.Stroke(0, -18, 0, 0, 0.5f, 9, 0.9f).Tear(0.5f, 6, 3, 0, 64 * t).Burn(Ice, 1, 4);
            s.Figure(0, 6, "...44444...\n..4555554..\n.445555544.\n44455555444\n44.45554.44\n4..44444..4\n...44444...\n...44.44...", Steel);
        });
        Flies("soul", 32, (s, t) => Comet(s, t, Ice, 5.5f));
        Flies("wraith_ball", 40, (s, t) =>
        {
            s.Flame(0, -4, 16, 20, t, 3).Ball(0, 0, 8.5f, 1.1f).Burn(Gloom);
            s.Dot(-3, 1, White[5], 2).Dot(3, 1, White[5], 2).Dot(0, -3, Ink.Black, 3);
        });
        Flies("doom", 56, (s, t) =>
        {
            s.Flame(0, -10, 28, 34, t, 4).Ball(0, 0, 15, 1).Burn(Gloom);
            s.Figure(0, 1, ".444444.\n45555554\n40055004\n40055004\n45500554\n.455554.\n.4.44.4.", White);
        });
        Flies("raven", 48, (s, t) =>
        {
            foreach (var side in (int[])[-1, 1])
                s.Polygon(Gloom[1], (side * 2, 7), (side * 12, 10 + 4 * Sin(t * 2 * PI)), (side * 20, 1 + 4 * Sin(t * 2 * PI)), (side * 9, -5), (side * 2, -5))
                    .Line(side * 3, 6, side * 18, 2 + 4 * Sin(t * 2 * PI), Gloom[3]);
            s.Polygon(Gloom[2], (-3, -12), (-3, 5), (0, 14), (3, 5), (3, -12)).Dot(-1, 9, Fire[4]).Dot(2, 9, Fire[4]);
        });
        Flies("magic_orb", 36, (s, t) =>
        {
            s.Whirl(0, 0, 13, 3, t, 0.8f).Ball(0, 0, 7, 1.4f).Burn(Gloom, 1);
        });
        Flies("ice_orb", 36, (s, t) =>
        {
            s.Star(0, 0, 12, 14, 7, 30 * t).Ball(0, 0, 8, 1).Burn(Ice, 2);
        });
        Flies("page", 32, (s, t) => Page(s, t));
        Flies("storm_page", 40, (s, t) =>
        {
            Page(s, t);
            s.Bolt(-12, -8, 12, 8, 4 + (int)(t * 6), 5, 1.6f, 5).Burn(Shock, 2);
        });
        Flies("shaman_blast", 36, (s, t) => Comet(s, t, Venom, 7));
        Flies("spark", 28, (s, t) =>
        {
            s.Bolt(0, -9, 0, 9, 2 + (int)(t * 6), 5, 2.2f, 4).Ball(0, 2, 5, 1.3f).Burn(Shock, 2);
        });
    }

    void Lumps()
    {
        Flies("lava_ball", 48, (s, t) =>
        {
            s.Stroke(0, -20, 0, 0, 1, 11, 1).Tear(0.7f, 6, 3, 0, 64 * t).Burn(Fire);
            s.Smoke(Stone, [(0, 0, 10, 0)], 1).Bolt(-7, 2, 7, -3, 5, 4, 1.4f, 4).Bolt(-2, 8, 3, -8, 9, 3, 1.3f, 4).Burn(Fire, 2);
        });
        Flies("debris", 32, (s, t) => s.Splinters(Stone, 0.15f + 0.1f * Sin(t * 2 * PI), 4, 3, 2, 8, 9));
        Flies("sling_stone", 20, (s, _) => s.Smoke(Stone, [(0, 0, 5, 0)]));
        Flies("snowball", 36, (s, t) =>
        {
            s.Smoke(White, [(0, 0, 11, 0)]);
            s.Dot(5 * Cos(t * 2 * PI), 5 * Sin(t * 2 * PI), White[3], 3);
        });
        Flies("small_bomb", 36, (s, t) => Bomb(s, t, Steel));
        Flies("ice_bomb", 40, (s, t) =>
        {
            Bomb(s, t, Ice);
            s.Glint(-4, 3, 3 + 2 * Sin(t * 2 * PI), Ice);
        });
        Flies("bloom_bomb", 40, (s, t) =>
        {
            Bomb(s, t, Venom);
            s.Figure(0, 0, ".4.4.\n44544\n.454.\n44544\n.4.4.", Holy);
        });
        Flies("slime_spit", 32, (s, t) => s.Ball(0, 0, 8 + Sin(t * 2 * PI), 1.1f).Ball(4 * Cos(t * 2 * PI), -5, 5, 0.8f).Burn(Venom));
        Flies("bile", 40, (s, t) =>
        {
            s.Ball(0, 0, 12, 1).Ball(5 * Cos(t * 2 * PI), 5 * Sin(t * 2 * PI), 6, 0.5f).Ball(-5, -6, 6, 0.6f).Burn(Venom);
            s.Dot(-3, 4, Venom[1], 2).Dot(4, -2, Venom[1], 2);
        });
        Flies("poison_cloud", 56, (s, t) =>
            s.Smoke(Venom, Stage.Bits(5, 8).Select(bit => (bit.X * 11 * bit.Far + 2 * Sin(t * 2 * PI + bit.Number), bit.Y * 8 * bit.Far, 9 * bit.Size, 0f)), 1)
        );
        Flies("sleep_dust", 40, (s, t) =>
        {
            s.Smoke(Gloom, Stage.Bits(4, 5).Select(bit => (bit.X * 7, bit.Y * 5, 6.5f * bit.Size, 0f)), 3);
            s.Figure(5, 7 + 3 * t, "5555\n..5.\n.5..\n5555", White);
        });
        Flies("web", 40, (s, t) =>
        {
            for (var i = 0; i < 8; i++)
                s.Line(0, 0, Cos(i * PI / 4 + t) * 14, Sin(i * PI / 4 + t) * 14, White[4]);
            s.Ring(0, 0, 6, 0.8f, 1).Ring(0, 0, 11, 0.8f, 1).Burn(White, 3, 5);
        });
    }

    /// <summary>A glowing ball with a tail of flames.</summary>
    static void Comet(Stage s, float t, Ramp ramp, float size)
    {
        for (var i = -1; i <= 1; i++)
            s.Flame(i * size * 0.55f, 1, size * 1.3f, (Abs(i) * 1.1f - 3.4f) * size, t + i * 0.31f, i + 3, 1.25f);
        s.Ball(0, 0, size * 1.05f, 1.1f).Ball(0, size * 0.15f, size * 0.6f, 1.3f).Burn(ramp);
    }

    /// <summary>A sickle of light that flies edge first.</summary>
    static void Moon(Stage s, float t, Ramp ramp, float radius, float thick, float y = 0)
    {
        var middle = y - radius * 0.45f;
        s.Light(
                (i, j) =>
                {
                    var outside = radius - Sqrt(i * i + (j - middle) * (j - middle));
                    var width = thick * (1 - i * i / (radius * radius)) * (0.92f + 0.08f * Sin(t * 2 * PI));
                    return outside < 0 || outside > width || j < middle ? 0 : 1.45f * (1 - outside / Max(0.5f, width)) + 0.25f;
                }
            )
            .Burn(ramp, 2);
    }

    /// <summary>A ball of magic with spiral arms, and smaller balls around it.</summary>
    static void Orb(Stage s, float t, Ramp ramp, float radius, int moons)
    {
        s.Whirl(0, 0, radius, 3, t, 0.9f, 1.25f).Ball(0, 0, radius * 0.62f, 1.1f).Ball(0, 0, radius * 0.36f, 1.5f).Burn(ramp);
        for (var i = 0; i < moons; i++)
        {
            var (sin, cos) = SinCos((t + i / (float)moons) * 2 * PI);
            s.Ball(sin * radius * 1.1f, cos * radius * 0.5f, 3.4f, 1.7f);
        }
        s.Burn(ramp, 2);
    }

    /// <summary>Two crossed cuts with sparks behind them.</summary>
    static void Cross(Stage s, float t, Ramp ramp, float reach)
    {
        var spread = 33 + 4 * Sin(t * 2 * PI);
        s.Cut(0, 0, 90 - spread, reach * 1.15f, reach * 0.17f, 1.7f)
            .Cut(0, 0, 90 + spread, reach * 1.15f, reach * 0.17f, 1.7f)
            .Ball(0, 0, reach * 0.3f, 0.9f)
            .Burn(ramp, 2);
        for (var i = 0; i < 4; i++)
        {
            var part = (t + i * 0.25f) % 1;
            s.Dot((i - 1.5f) * reach * 0.4f, -reach * (0.3f + 0.7f * part), ramp[part < 0.5f ? 5 : 3], part < 0.6f ? 2 : 1);
        }
    }

    static void Arrow(Stage s, Ramp head)
    {
        s.Line(0, -13, 0, 10, Wood[0]).Line(-1, -13, -1, 10, Wood[4]);
        s.Polygon(head[0], (-5, 8), (0, 18), (4, 8)).Polygon(head[4], (-4, 9), (0, 17), (3, 9));
        s.Figure(0, -12, "5.0.5\n45054\n.404.\n5.0.5", White);
    }

    static void Needle(Stage s, Ramp ramp, float length) =>
        s.Polygon(ramp[0], (-3, -length), (0, length + 1), (3, -length)).Polygon(ramp[4], (-2, -length + 1), (0, length), (1, -length + 1));

    static void Spear(Stage s, Ramp ramp, float length)
    {
        s.Stroke(0, -length, 0, length * 0.4f, 1.4f, 1.4f, 1).Burn(ramp == Steel ? Wood : ramp, 1, 4);
        s.Polygon(ramp[0], (-6, length * 0.3f), (0, length + 2), (6, length * 0.3f), (0, length * 0.15f))
            .Polygon(ramp[3], (0, length + 1), (5, length * 0.3f), (0, length * 0.2f))
            .Polygon(ramp[5], (-5, length * 0.3f), (0, length + 1), (0, length * 0.2f));
    }

    static void Knife(Stage s, Ramp ramp, float length)
    {
        s.Polygon(ramp[0], (-4, -1), (0, length + 1), (4, -1)).Polygon(ramp[5], (-3, 0), (0, length), (0, 0)).Polygon(ramp[3], (0, 0), (0, length), (3, 0));
        s.Figure(0, -2, "0000000\n0444440\n0000000", Holy).Figure(0, -6, "040\n040\n040\n000", Wood);
    }

    static void Star(Stage s, Ramp ramp, float reach, int points)
    {
        for (var i = 0; i < points; i++)
        {
            var (sin, cos) = SinCos(i * 2 * PI / points);
            s.Polygon(ramp[2], (-sin * 4, cos * 4), (cos * reach, sin * reach), (sin * 4, -cos * 4))
                .Polygon(ramp[5], (0, 0), (cos * reach, sin * reach), (sin * 4, -cos * 4));
        }
        s.Dot(0, 0, ramp[0], 2);
    }

    static void Axe(Stage s, Ramp ramp)
    {
        s.Stroke(0, -17, 0, 16, 1.5f, 1.5f, 1).Burn(ramp == Steel ? Wood : ramp, 1, 4);
        foreach (var side in (int[])[-1, 1])
            s.Polygon(ramp[0], (side, 4), (side * 13, -1), (side * 15, 8), (side * 13, 18), (side, 13))
                .Polygon(ramp[3], (side, 5), (side * 12, 1), (side * 13, 8), (side * 12, 16), (side, 12))
                .Line(side * 12, 1, side * 13, 8, ramp[5])
                .Line(side * 13, 8, side * 12, 16, ramp[5]);
    }

    static void Boomerang(Stage s, Ramp ramp) =>
        s.Model(
            solids =>
            {
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    solids.Cone(V(side * 0.46f, -0.26f, 0), V(side * 0.22f, 0.1f, 0), 0.07f, 0.1f, ramp);
                    solids.Cone(V(side * 0.22f, 0.1f, 0), V(0, 0.24f, 0), 0.1f, 0.13f, ramp);
                    solids.Part().Ball(V(side * 0.45f, -0.24f, 0), 0.085f, White).Lit(-0.1f);
                }
            },
            0
        );

    /// <summary>A face of light with a tail instead of a body.</summary>
    static void Spirit(Stage s, float t, Ramp ramp)
    {
        s.Stroke(4 * Sin(t * 2 * PI), -18, 0, 2, 0.6f, 7.5f, 1.1f).Ball(0, 4, 9, 0.9f).Tear(0.3f, 7, 4, 0, 64 * t).Burn(ramp);
        s.Dot(-3, 5, Ink.Black, 2).Dot(3, 5, Ink.Black, 2).Dot(0, 1, Ink.Black, 2);
    }

    /// <summary>A leaf of a book with one burning sign on it.</summary>
    static void Page(Stage s, float t)
    {
        s.Stroke(0, -15, 0, -2, 1, 9, 1).Ball(0, 1, 12, 0.9f).Tear(0.5f, 5, 3, 0, 64 * t).Burn(Gloom, 3);
        var (wide, bend) = (5 + 1.5f * Cos(t * 2 * PI), 1.5f * Sin(t * 2 * PI));
        s.Polygon(Gloom[1], (-wide - 1, -7 - bend), (-wide - 1, 8 - bend), (wide + 1, 8 + bend), (wide + 1, -7 + bend));
        s.Polygon(Holy[4], (-wide, -6 - bend), (-wide, 7 - bend), (wide, 7 + bend), (wide, -6 + bend));
        s.Figure(0, 0.5f, "..3..\n.333.\n3.3.3\n..3..\n.3.3.\n3...3", Gloom);
    }

    /// <summary>The adventurer's projectile: a bird of light with its wings swept back.</summary>
    static void Firebird(Stage s, float t)
    {
        s.Stroke(0, -42, 0, 4, 1, 13, 1.2f).Tear(0.6f, 6, 3, 0, 64 * t).Burn(Fire, 2);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 3; i >= 0; i--)
                s.Stroke(side * 3, 10 - 4 * i, side * (36 - 7 * i), -4 - 7 * i + 4 * Sin(t * 2 * PI + i), 6.5f - i, 0.8f, 1.05f - 0.12f * i)
                    .Burn(i < 2 ? Holy : Fire, 2);
        }
        s.Stroke(0, -12, 0, 14, 3, 6, 1.3f).Stroke(0, 14, 0, 28, 6, 0.5f, 1.3f).Burn(Holy, 2);
    }

    static void Bomb(Stage s, float t, Ramp ramp)
    {
        s.Smoke(ramp, [(0, -1, 9, 0)], 1).Line(0, 8, 3, 12, Wood[4]);
        s.Star(4, 13, 6, 4 + Sin(t * 4 * PI), 2, 50 * t).Burn(Fire, 3);
    }
}
