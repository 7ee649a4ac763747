/*
 * Registers the sprites of a wood at night: sky, three rows of trunks, ground, a ray of light, an
 * animated ember, an owl and some tiny sparks. Plan pairs each name with a function that draws it.
 * The scenery is painted flat on a Picture, the ember goes through a Stage, and the owl is a solid
 * model that Figure renders and Lit tints. Random details come from fixed seeds, so changing a
 * seed or the order of the draws rearranges a layer.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The story's picture of a wood at night, with the one spark that escaped.</summary>
public sealed class StorySpark : StoryPicture
{
    protected override void Plan()
    {
        Sprite("sky", () => new Picture(Wide, High).Steps(0, 0, Wide, High, 0x1a2450, 0x1c2a58, 0x1e325e, 0x203a62, 0x1f3c5e, 0x1c3654, 0x182c48, 0x14233c));
        // From far to near the rows get wider pictures, fewer and thicker trunks and, in the last
        // one, the darkest colours. The near row has no leaves.
        Sprite("far", () => Trunks(240, 5, 15, 8, 0x1e3c60, 0x2a5070, 34));
        Sprite("middle", () => Trunks(280, 9, 9, 15, 0x16294a, 0x28466a, 60));
        Sprite("near", () => Trunks(420, 3, 4, 20, 0x0c1430, 0x1a2a4c, 0));
        Sprite("ground", Ground);
        Sprite("ray", () => new Picture(90, 260).Polygon(new Ink(0x8cc0dc, 26), (50, 0), (88, 0), (46, 260), (0, 260)));
        Fire("ember", 10, 44, 56, static (s, t) => Ember(s, t, 0));
        Sprite("glow", () => Glow(58, 0xffa04c, 104, 7));
        for (var i = 0; i < 6; i++)
        {
            // Looks 0 to 4 turn the head from one side to the other with open eyes. The sixth
            // repeats the look 1 with closed eyes, so the owl can blink or doze without moving its
            // head. Both values are locals of the loop body, so each drawing function keeps its
            // own.
            var look = new[] { -1f, -0.6f, 0, 0.6f, 1, 1 }[i];
            var awake = i < 5;
            Sprite($"owl_{i}", () => Owl(look, awake));
        }
        // Ramps must be named here, as a bare Fire would mean the inherited method.
        Sprite("spark_a", () => new Picture(2, 2).Rect(0, 0, 2, 2, Ramps.Fire[4]));
        Sprite("spark_b", () => new Picture(1, 1).Rect(0, 0, 1, 1, Ramps.Fire[5]));
        Sprite("fly", () => new Picture(2, 2).Rect(0, 0, 2, 2, 0xc8f07c));
    }

    /// <summary>The ember as on the road, but a little larger; its eyes look in the direction of its movement.</summary>
    internal static void Ember(Stage s, float t, int look)
    {
        s.Flame(0, -8, 25, 36, t, 3, 1.4f).Ball(0, 0, 11, 0.9f);
        // The two side flames bob out of step because side is added to the angle. One full turn
        // per unit of t makes the last frame lead back to the first.
        foreach (var side in (int[])[-1, 1])
            s.Ball(side * 13, 1 + 2 * Sin(t * 2 * PI + side), 3.4f, 1);
        s.Burn(Ramps.Fire)
            .Dot(-4 + look, 2, Ink.Black, 2)
            .Dot(-4 + look, 3, Ink.Black, 2)
            .Dot(3 + look, 2, Ink.Black, 2)
            .Dot(3 + look, 3, Ink.Black, 2)
            .Dot(look, -2, Red[2], 2);
    }

    static Picture Trunks(int width, int seed, int count, int thick, uint body, uint edge, int leaves)
    {
        var picture = new Picture(width, High);
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            // Each trunk stays between 0.2 and 0.8 of its own slot, which keeps the row irregular
            // without large gaps. With width 240 and count 15 a slot is 16 pixels, so the first x
            // is from 3 to 12.
            var x = (int)((i + 0.2f + 0.6f * chance.Throw()) * width / count);
            var wide = thick * chance.Between(0.7f, 1.25f);
            for (var y = 0; y < High - 30; y++)
            {
                // Below row 200 the trunk flares towards its roots and is about twice as wide at
                // the last row, 269. Max holds the cube at 0 above that, where a negative value
                // would thin the trunk.
                var half = wide / 2 * (1 + 1.6f * Pow(Max(0, (y - 200) / 80f), 3)) * (1 + 0.1f * Sin(y * 0.07f + i));
                var middle = x + 4 * Sin(y * 0.015f + i * 2);
                picture.Rect((int)(middle - half), y, Max(1, (int)(2 * half)), 1, body).Rect((int)(middle - half), y, Max(1, (int)(half * 0.4f)), 1, edge);
            }
            var (branch, side) = ((int)chance.Between(50, 130), chance.Throw() > 0.5f ? 1 : -1);
            // The branch rises two rows for every three columns and gets thinner by one pixel
            // every eight; Max keeps at least one.
            for (var j = 0; j < thick * 2; j++)
                picture.Rect(x + side * j, branch - j * 2 / 3, 2, Max(1, thick / 3 - j / 8), body);
        }
        for (var i = 0; i < leaves; i++)
        {
            // Multiplying two throws crowds the leaves towards the top: two throws of 0.5 give row
            // 21, not 42.
            var (x, y, size) = (chance.Between(0, width), chance.Throw() * chance.Throw() * 84, chance.Between(9, 17));
            picture.Oval(x, y, size, size * 0.75f, edge).Oval(x + 1, y + 2, size, size * 0.75f, body);
        }
        return picture;
    }

    /// <summary>
    /// Methods of the class hide those from a static using, so the int version below makes this
    /// float version necessary too.
    /// </summary>
    static float Max(float a, float b) => MathF.Max(a, b);

    static int Max(int a, int b) => Math.Max(a, b);

    static Picture Ground()
    {
        var picture = new Picture(300, 90);
        // The top of this ridge is never lower than row 19, so the tufts, which start at row 20 or
        // below, stand on filled ground.
        Ridge(picture, 16, 6, 0.06f, 2, 0x12203c, 0x2c4c68, 0x1a3050);
        var chance = new Chance(2);
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = ((int)chance.Between(0, 300), (int)chance.Between(20, 70));
            for (var leaf = -3; leaf <= 3; leaf++)
                picture.Line(x, y, x + leaf * 3, y - 9 + Math.Abs(leaf) * 2, leaf < 0 ? 0x2e5a64u : 0x1e3c50u);
            if (i % 5 == 0)
                picture.Rect(x + 8, y - 2, 2, 4, 0xd8d0c0).Oval(x + 9, y - 2, 4, 2.5f, 0xc05060).Rect(x + 7, y - 4, 1, 1, 0xffffff);
        }
        return picture;
    }

    static Picture Owl(float look, bool awake) => Lit(Figure(44, 56, figure =>
            {
                var s = figure.At(default, null, 1.4f);
                s.Part().Egg(V(0, 0.3f, 0), V(0.22f, 0.28f, 0.2f), BrownFur);
                s.Part().Egg(V(0, 0.28f, 0.12f), V(0.14f, 0.2f, 0.12f), Bone);
                foreach (var side in (int[])[-1, 1])
                {
                    s.Part().Egg(V(side * 0.2f, 0.3f, 0), V(0.07f, 0.22f, 0.14f), DarkLeather);
                    s.Part().Ball(V(side * 0.08f, 0.03f, 0.12f), 0.05f, Orange);
                }
                var head = s.Part().At(V(0, 0.66f, 0), Turn(0, look * 42));
                head.Egg(V(0, 0, 0), V(0.24f, 0.2f, 0.2f), BrownFur);
                foreach (var side in (int[])[-1, 1])
                {
                    head.Part().Cone(V(side * 0.15f, 0.12f, 0), V(side * 0.23f, 0.28f, 0), 0.06f, 0.01f, BrownFur);
                    head.Part().Egg(V(side * 0.1f, 0.01f, 0.15f), V(0.1f, 0.1f, 0.05f), Bone);
                    // A closed eye is the same egg pressed to a dark slit, 0.015 instead of 0.07.
                    // The pupil is left out then, as it would lie in front of the slit.
                    head.Part().Egg(V(side * 0.1f, 0.01f, 0.19f), V(0.07f, awake ? 0.07f : 0.015f, 0.03f), awake ? Yellow : Black).Glow(awake ? 5 : 1);
                    if (awake)
                        head.Pixels(V(side * 0.1f, 0.01f, 0.23f), Ink.Black, 2, 2, 0.2f);
                }
                head.Part().Cone(V(0, -0.03f, 0.19f), V(0, -0.1f, 0.22f), 0.035f, 0.01f, Orange);
            }), static (colour, _, _) => Mix(colour, 0x1a2c54, 0.3f));
}
