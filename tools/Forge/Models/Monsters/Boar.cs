/*
 * Models a boar from simple solids and describes its clips. Plan gives each clip a function of the
 * time t, which turns t into a gait, a nod of the head, a lift of the body and flags for the eyes.
 * Build then sets up the scaled space, draws legs and body, and calls Thorns and Head, which both
 * hang from the same middle point. Nothing is kept between frames, so each picture follows from
 * its arguments alone.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A boar like half a hedge on four short legs. It scrapes the ground before it charges.</summary>
public sealed class Boar : Monster
{
    public override int Number => 5;

    public override int AboveFace => 9;

    /// <summary>
    /// These are the same two swaps as in the first Variation of Plan. They act on ramps, so tusks
    /// in Bone and the snout in Pink keep their colours.
    /// </summary>
    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(151, [(Bristle, GreyFur), (Leaf, Ice)])];

    /// <summary>The bristles are darker than every road, so that the boar stands out.</summary>
    static readonly Ramp Bristle = new("bristle", 0x241a30, 0x443048, 0x68485a, 0x946a6c, 0xc49a88);

    const float Size = 1.3f;

    protected override void Plan()
    {
        Variation((Bristle, GreyFur), (Leaf, Ice));
        Variation((Bristle, BrownFur), (Leaf, Red));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, default, 3 * Wave(t), 0.01f * Wave(t), false));
        Loop("walk", 6, 4, (s, t) => Build(s, new Gait(t, 0.16f), 6 + 5 * Wave(t), 0.05f * MathF.Abs(Wave(t)), true));
        Once("surprise", 8, 5, (s, t) => Build(s, new Gait(t * 2, 0.13f, true), 22 * Hop(t), -0.03f * Hop(t), true)).Steps(6).Plays(0, MonsterNoise.Startled);
        // Nod and lift share the keys at 0.32 and 0.5: the body sinks by 0.06 with the nod at 32,
        // then rises to 0.1 as the nod swings to -38. Steps has one value for each of the seven
        // frames, and its long 20 falls on frame 2, counted from zero, which warns of the strike
        // on frame 3.
        Once("meleeattack", 7, 4, (s, t) =>
                Build(
                    s,
                    new Gait(t, 0.1f),
                    Keys(t, (0, 0), (0.32f, 32), (0.5f, -38), (0.65f, -25), (1, 0)),
                    Keys(t, (0, 0), (0.32f, -0.06f), (0.5f, 0.1f), (1, 0)),
                    true
                )
            )
            .Steps(5, 5, 20, 3, 5, 7, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Pound)
            .Lunges(1, 0, 0.1f)
            .Lunges(2, 0, 0.2f)
            .Lunges(3, 0, -0.5f)
            .Lunges(4, 0, -0.45f)
            .Lunges(5, 0, -0.2f)
            .Shake(3, 1);
        // The fall is over at t = 0.625, where t * 1.6 reaches 1; after that the turn stays at 95
        // and only the slide of -0.1 * t goes on. The eyes go out at 0.3, while the boar is still
        // falling.
        Once("deathFallback", 6, 5, (s, t) =>
                Build(
                    s.At(
                        V(-0.1f * t, 0.28f * Hop(Math.Min(1, t * 1.6f)) + 0.2f * InOut(Math.Min(1, t * 1.6f)), 0),
                        Turn(0, 0, 95 * InOut(Math.Min(1, t * 1.6f)))
                    ),
                    new Gait(0.3f, 0.1f),
                    -10,
                    0,
                    false,
                    t < 0.3f
                )
            )
            .Steps(5, 5, 4, 4, 5, 20);
    }

    /// <summary>
    /// A Stride of zero, as in default, keeps all four feet still. OneLeg lets only leg 0 move,
    /// which makes the scraping.
    /// </summary>
    readonly record struct Gait(float Time, float Stride, bool OneLeg = false);

    static void Build(Solids solids, Gait gait, float nod, float up, bool angry, bool awake = true)
    {
        var s = solids.At(Vector3.Zero, null, Size);
        var middle = V(0, 0.3f + up, -0.08f);
        for (var i = 0; i < 4; i++)
        {
            var (side, front) = (i % 2 * 2 - 1, i < 2);
            // Legs 0 and 3 are a diagonal pair and share a phase; 1 and 2 follow 0.5 later, which
            // gives a trot.
            var phase = gait.Time + (i is 0 or 3 ? 0 : 0.5f);
            var moves = gait.Stride > 0 && (!gait.OneLeg || i == 0);
            // Max cuts off the negative half of the wave, so a foot is lifted but never sinks
            // below its resting height.
            var step = moves ? V(0, 0.7f * gait.Stride * Math.Max(0, Wave(phase, 0.25f)), gait.Stride * Wave(phase)) : Vector3.Zero;
            var hip = middle + V(side * 0.14f, -0.08f, front ? 0.16f : -0.2f);
            // The height is absolute and not measured from the hip, so the feet stay on the ground
            // when up moves the body.
            var foot = V(side * 0.15f, 0.04f, hip.Z) + step;
            s.Part().Cone(hip, foot, 0.08f, 0.05f, Bristle).Lit(-0.1f);
            s.Ball(foot, 0.052f, Black);
        }
        s.Part().Egg(middle, V(0.26f, 0.21f, 0.3f), Bristle);
        s.Egg(middle + V(0, 0.06f, 0.14f), V(0.26f, 0.23f, 0.22f), Bristle).Melt(0.05f);
        Thorns(s, middle);
        Head(s, middle, nod, angry, awake);
    }

    /// <summary>A bramble with berries that grows along the spine.</summary>
    static void Thorns(Solids s, Vector3 middle)
    {
        for (var row = 0; row < 4; row++)
        {
            var root = middle + V(0, 0.25f - 0.025f * row, 0.16f - 0.13f * row);
            s.Part().Cone(root, root + V(0, 0.15f - 0.02f * row, -0.07f), 0.06f, 0.01f, Leaf);
            foreach (var side in (int[])[-1, 1])
                s.Cone(root + V(side * 0.05f, -0.02f, 0), root + V(side * (0.17f - 0.02f * row), 0.05f, -0.08f), 0.045f, 0.008f, Leaf).Lit(-0.15f);
            // Berries grow on rows 0 and 2, at x = 0.08 and -0.08, so they change sides.
            if (row % 2 == 0)
                s.Part().Ball(root + V(0.08f - 0.08f * row, 0.04f, 0.03f), 0.035f, Red);
        }
    }

    static void Head(Solids s, Vector3 middle, float nod, bool angry, bool awake)
    {
        var head = s.Part().At(middle + V(0, 0.02f, 0.27f), Turn(nod - 34));
        head.Egg(V(0, 0, 0), V(0.2f, 0.17f, 0.18f), Bristle);
        head.Cone(V(0, -0.05f, 0.1f), V(0, -0.06f, 0.2f), 0.115f, 0.1f, Bristle);
        head.Part().Egg(V(0, -0.055f, 0.29f), V(0.105f, 0.08f, 0.035f), Pink);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.035f, -0.055f, 0.33f), Ink.Black, 1, 2, 0.1f);
            head.Pixels(V(side * 0.115f, 0.06f, 0.17f), Ink.Black, 4, 3, 0.1f);
            // Without this glow only the black socket from the line above is left, as in the end
            // of the death clip.
            if (awake)
                head.Pixels(V(side * 0.105f, 0.045f, 0.18f), angry ? Fire[4] : Gold[5], 2, 2, 0.12f);
            head.Part().Cone(V(side * 0.15f, 0.12f, -0.02f), V(side * 0.3f, 0.24f, 0), 0.07f, 0.015f, Bristle);
            head.Part().Cone(V(side * 0.12f, -0.08f, 0.18f), V(side * 0.21f, -0.07f, 0.26f), 0.035f, 0.032f, Bone);
            head.Cone(V(side * 0.21f, -0.07f, 0.26f), V(side * 0.24f, 0.08f, 0.3f), 0.032f, 0.008f, Bone);
        }
    }
}
