/*
 * Paints a dragon behind a tower at night, as layers and animation frames. Plan registers the
 * still layers, a looping wing, seven head frames with an ever wider mouth, and the flames, smoke
 * and sparks. The landscape and the wing are drawn flat on a Picture, while the head is built from
 * solids in nested frames and then drawn by Camera. No method changes shared state; Scales is the
 * one colour ramp that neck, jaw and head have in common.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The story's picture of the dragon, which breathes in.</summary>
public sealed class StoryDragon : StoryPicture
{
    static readonly Ramp Scales = new("scales", 0x1c1440, 0x33246a, 0x54388e, 0x8054b0, 0xb888d8);

    protected override void Plan()
    {
        Sprite("sky", Sky);
        Sprite("clouds", Clouds);
        Sprite("tower", Tower);
        Run("wing", 6, Wing);
        for (var i = 0; i < 7; i++)
        {
            // Runs from 0 to 1 in sixths, both ends included, so the first head is closed and the
            // last fully open. The local also gives each lambda its own value.
            var open = i / 6f;
            Sprite($"head_{i}", () => Head(open));
        }
        Fire("breath", 8, 60, 118, static (s, t) => s.Flame(0, -44, 30, 98, t, 4, 1.5f).Flame(5, -42, 18, 88, t, 9, 1).Burn(Ramps.Fire));
        Fire("fire", 8, 40, 56, static (s, t) =>
            s.Flame(0, -26, 34, 54, t, 3, 1.6f).Flame(-8, -26, 18, 36, t, 5, 1.1f).Flame(8, -26, 18, 34, t, 8, 1.1f).Burn(Ramps.Fire)
        );
        Sprite("halo", () => Glow(44, 0xff9a3c, 100, 5));
        Run("smoke", 8, static t => new Stage(40, 60, 12).Puffs(Black, 0.12f + 0.8f * t, 5, 9, 3, 34, 8, 22, 0.4f).Picture);
        Sprite("spark_a", () => new Picture(3, 2).Rect(0, 0, 3, 2, Ramps.Fire[4]));
        Sprite("spark_b", () => new Picture(2, 1).Rect(0, 0, 2, 1, Ramps.Fire[5]));
        Sprite("spark_c", () => new Picture(2, 2).Rect(0, 0, 2, 2, Ramps.Fire[3]));
    }

    static Picture Sky()
    {
        var sky = new Picture(Wide, High);
        sky.Steps(0, 0, Wide, High, 0x0f0e26, 0x141230, 0x1a1739, 0x221c44, 0x2c224e, 0x382a58, 0x46325f, 0x563a62);
        Stars(sky, 21, 60, 150);
        return sky;
    }

    static Picture Clouds()
    {
        var picture = new Picture(300, 120);
        var chance = new Chance(8);
        // Each layer is 26 rows lower and darker than the one before and is painted over it. In
        // each puff the shade oval sits 2 rows below the edge oval, which leaves a light rim on
        // top; the rectangle then fills the layer below its puffs.
        for (var layer = 0; layer < 3; layer++)
        {
            var (shade, edge) = new[] { (0x2a2250u, 0x4a3a70u), (0x221b46u, 0x3c2f62u), (0x19153au, 0x2e2552u) }[layer];
            for (var i = 0; i < 26; i++)
            {
                var (x, y, size) = (chance.Between(0, 300), 46 + layer * 26 + chance.Between(-8, 8), chance.Between(10, 22));
                picture.Oval(x, y, size, size * 0.7f, edge).Oval(x, y + 2, size, size * 0.7f, shade);
            }
            picture.Rect(0, 56 + layer * 26, 300, 64, shade);
        }
        return picture;
    }

    /// <summary>The top of the tower, close to the viewer.</summary>
    static Picture Tower()
    {
        var picture = new Picture(80, 190);
        picture.Rect(18, 26, 44, 164, 0x33264c).Rect(18, 26, 12, 164, 0x4c3558).Rect(18, 26, 3, 164, 0xb0604c).Rect(52, 26, 10, 164, 0x251c3c);
        var chance = new Chance(4);
        for (var y = 32; y < 190; y += 9)
        {
            picture.Rect(18, y, 44, 1, 0x251c3c);
            // Courses are 9 rows apart, an odd step, so y % 2 alternates and every second course
            // moves by 6, half a brick.
            for (var x = 22 + y % 2 * 6; x < 60; x += 12)
                picture.Rect(x, y, 1, 9, 0x251c3c).Rect(x + 2, y + 2, 4, 1, chance.Throw() > 0.5f ? 0x6a4a68u : 0x3e2e56u);
        }
        picture.Rect(34, 60, 10, 16, 0xffc850).Rect(34, 60, 10, 2, 0x251c3c).Rect(38, 60, 1, 16, 0x5a3450).Rect(34, 67, 10, 1, 0x5a3450);
        picture.Polygon(0x3a2a50, (4, 10), (76, 10), (64, 28), (16, 28)).Rect(2, 6, 76, 6, 0xc8704c).Rect(2, 6, 76, 1, 0xffd47c).Rect(2, 11, 76, 1, 0x5a2c48);
        // Six battlements, 14 pixels apart; the last covers columns 72 to 79 and ends at the
        // picture's edge.
        for (var x = 2; x < 74; x += 14)
            picture.Rect(x, 0, 8, 7, 0x8a4c50).Rect(x, 0, 8, 1, 0xf0a060).Rect(x + 6, 1, 2, 6, 0x5a3450);
        return picture;
    }

    static Picture Wing(float t)
    {
        var beat = MathF.Sin(t * 2 * MathF.PI);
        var picture = new Picture(190, 170);
        // Height of a point on the wing: rows count downwards, so a positive beat lifts it, and a
        // larger reach swings further. The tip moves between rows 14 and 162 around 88, the bend
        // only between 18 and 98, and the root doesn't move.
        float Tip(float reach) => 84 - reach * beat;
        (float X, float Y) root = (166, 120),
            bend = (104, Tip(40) - 26),
            tip = (8, Tip(74) + 4);
        var fingers = new[] { tip, (34, Tip(48) + 46), (74, Tip(30) + 60), (118, Tip(10) + 58), (168, 146f) };
        picture.Polygon(0x2c2158, [root, bend, .. fingers]);
        // Takes the fingers in pairs, so the last one, fixed near the root, gets no line of its
        // own. The skin must be filled before this loop, as the ovals cut pieces out of it.
        for (var i = 0; i < fingers.Length - 1; i++)
        {
            var (a, b) = (fingers[i], fingers[i + 1]);
            // The wing's skin hangs in curves between the fingers.
            picture.Oval((a.Item1 + b.Item1) / 2, (a.Item2 + b.Item2) / 2 + 8, 17, 13, Ink.None);
            for (var wide = 0; wide < 3; wide++)
                picture.Line((int)bend.X + wide, (int)bend.Y, (int)a.Item1 + wide, (int)a.Item2, wide == 0 ? 0x6a4a9cu : 0x46337cu);
        }
        // The arm goes on after the cuts so that they can't eat into it. It is 5 pixels thick at
        // the bend and, as wide / 2 gives 0, 0, 1, 1, 2, thins to 3 at the tip. The outline
        // follows last, to trace the finished shape.
        for (var wide = 0; wide < 5; wide++)
        {
            picture.Line((int)root.X, (int)root.Y + wide, (int)bend.X, (int)bend.Y + wide, wide == 0 ? 0x9a74c4u : 0x46337cu);
            picture.Line((int)bend.X, (int)bend.Y + wide, (int)tip.X, (int)tip.Y + wide / 2, wide == 0 ? 0x9a74c4u : 0x46337cu);
        }
        return picture.Outline(0x140f2c);
    }

    /// <summary>The dragon's head from the side; it is never visible as a whole.</summary>
    static Picture Head(float open)
    {
        var solids = new Solids(0, 0);
        var s = solids.At(V(0, 0, 0), null, 1.25f);
        Vector3[] neck = [V(0.3f, -0.02f, 0), V(0.85f, -0.28f, 0), V(1.45f, -0.36f, 0), V(2.1f, -0.12f, 0), V(2.8f, 0.35f, 0)];
        for (var i = 1; i < neck.Length; i++)
        {
            // One segment's end radius equals the next one's start, 0.42 between the first two for
            // example, so the neck widens without steps.
            s.Part().Cone(neck[i - 1], neck[i], 0.3f + 0.06f * i, 0.36f + 0.06f * i, Scales).Melt(0.05f);
            for (var j = 0; j < 3; j++)
            {
                // Thirds of 0, 1 and 2 leave out the segment's end, where the next segment sets
                // its own first spike. Space.Mix blends points; the bare Mix in this class blends
                // colours.
                var at = Space.Mix(neck[i - 1], neck[i], j / 3f) + V(0, 0.3f + 0.06f * i, 0);
                s.Part().Cone(at, at + V(0.14f, 0.22f, 0), 0.08f, 0.01f, Copper);
            }
        }
        var head = s.At(default, Turn(0, 0, -9 * open));
        // The jaw is placed inside the head's frame, so it takes on the head's tilt and adds its
        // own angle, from 3 degrees when closed to 39 when open. The tongue and lower teeth hang
        // on the jaw and move with it.
        var jaw = head.At(V(0.06f, -0.16f, 0), Turn(0, 0, 36 * open + 3));
        jaw.Part().Cone(V(0, 0, 0), V(-0.98f, -0.04f, 0), 0.17f, 0.1f, Scales);
        jaw.Part().Cone(V(-0.1f, 0.07f, 0.05f), V(-0.85f, 0.03f, 0.05f), 0.09f, 0.05f, Red);
        for (var i = 0; i < 5; i++)
            jaw.Part().Cone(V(-0.35f - 0.14f * i, 0.06f, 0.1f), V(-0.37f - 0.14f * i, 0.19f, 0.1f), 0.04f, 0.01f, Bone);
        head.Part().Egg(V(0.1f, 0.08f, 0), V(0.42f, 0.32f, 0.3f), Scales);
        head.Cone(V(-0.1f, 0.03f, 0), V(-0.98f, -0.02f, 0), 0.25f, 0.15f, Scales).Melt(0.08f);
        head.Ball(V(-1, 0.07f, 0.06f), 0.1f, Scales);
        head.Pixels(V(-1.06f, 0.09f, 0.15f), Ink.Black, 3, 2, 0.3f);
        // The upper teeth alternate between lengths 0.17 and 0.20. Like the eye, brow and horns,
        // they exist only on the side with positive z, so the head can't be turned round or
        // mirrored by angle alone.
        for (var i = 0; i < 6; i++)
            head.Part().Cone(V(-0.3f - 0.14f * i, -0.12f, 0.13f), V(-0.32f - 0.14f * i, -0.29f - 0.03f * (i % 2), 0.13f), 0.045f, 0.01f, Bone);
        head.Part().Cone(V(-0.32f, 0.24f, 0.16f), V(0.16f, 0.36f, 0.18f), 0.07f, 0.09f, Scales);
        head.Part().Egg(V(-0.12f, 0.16f, 0.27f), V(0.12f, 0.075f, 0.06f), Ramps.Fire).Glow(5);
        // The pupil lies at depth 0.33, just on the front of the eye, whose centre is at 0.27 with
        // a radius of 0.06.
        head.Pixels(V(-0.14f, 0.17f, 0.33f), Ink.Black, 2, 5, 0.3f);
        // Each horn is two cones, the second starting where the first ends and rising twice as
        // steeply, so the horn curves up. Reach scales length and rise together, but not
        // thickness.
        foreach (var (y, z, reach) in new[] { (0.3f, 0.12f, 1f), (0.2f, 0.2f, 0.7f), (0.02f, 0.24f, 0.5f) })
        {
            head.Part().Cone(V(0.3f, y, z), V(0.3f + 0.4f * reach, y + 0.2f * reach, z), 0.1f, 0.07f, Copper);
            head.Cone(V(0.3f + 0.4f * reach, y + 0.2f * reach, z), V(0.3f + 0.8f * reach, y + 0.6f * reach, z), 0.07f, 0.01f, Copper);
        }
        // The muzzle points left, so pixels left of column 60 get a warm tint from the fire and
        // the rest sink towards the night colour.
        return Lit(Camera.Draw(solids, 220, 130, 62, 74), static (colour, x, _) => Mix(colour, x < 60 ? 0xff9a4cu : 0x141030u, x < 60 ? 0.14f : 0.18f));
    }
}
