/*
 * Plans and draws a guard built of stone blocks with glowing runes. Plan bends the standing and
 * walking poses with Hang, or takes the attack from Slam, and passes them to Build with an index
 * into the Ice ramp for the glow. Build sets the blocks along a Rig made from Heavy. Crumble does
 * not use the rig: it has its own list of blocks and lets them fall, so a change to the figure in
 * Build has to be matched there by hand.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A guard made of four hewn blocks.</summary>
public sealed class StoneSentry : Monster
{
    public override int Number => 13;

    static readonly Stature Heavy = new()
    {
        HipHeight = 0.22f,
        Torso = 0.34f,
        Neck = 0.22f,
        Shoulder = 0.31f,
        Hip = 0.14f,
        Arm = 0.36f,
        ChinUp = 22,
    };

    protected override void Plan()
    {
        Variation((Stone, Copper), (Ice, Venom));
        Variation((Stone, Navy), (Ice, Fire));
        Fallen();
        // The cast cuts towards zero, so the glow moves in whole steps. Wave 1 gives (int)2 and
        // glow 5, Wave 0 gives 3, and Wave -1 gives (int)-1 and glow 2.
        Loop("idle", 6, 12, (s, t) => Build(s, Hang(Pose.Stand(t)), 3 + (int)(1.5f * Wave(t) + 0.5f)));
        Loop("walk", 8, 8, (s, t) => Build(s, Hang(Pose.Walk(t, 0.5f)) with { Chest = V(6, 0, 10 * Wave(t)) }, 4));
        // The runes are brightest from the wind-up until after the blow. The strike index 4 over
        // the last index 7 is about 0.571, just past the key 0.57 in Slam where the fists are
        // down.
        Once("meleeattack", 8, 5, (s, t) => Build(s, Slam(t), t is > 0.2f and < 0.75f ? 5 : 4))
            .Steps(7, 7, 7, 20, 3, 10, 8, 7)
            .Strikes(4, warns: 3)
            .Plays(4, MonsterNoise.Rocks)
            .Hits(4, 0, -0.85f, 0.65f)
            .Lunges(4, 0, -0.2f)
            .Lunges(5, 0, -0.2f)
            .Lunges(6, 0, -0.1f)
            .Shake(4, 2);
        Once("surprise", 4, 7, (s, t) => Build(s, Hang(Pose.Stand(0)) with { Chest = V(-10 * Hop(t), 0, 0) }, 5)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 7, 5, Crumble).Steps(5, 5, 4, 4, 4, 6, 20).Shake(3, 2);
    }

    /// <summary>
    /// Adds to the chest lean but replaces both hands, so the arms hang still even in the walk.
    /// </summary>
    static Pose Hang(Pose pose) => pose with { Chest = pose.Chest + V(8, 0, 0), RightHand = V(0.25f, -0.75f, 0.25f), LeftHand = V(0.25f, -0.75f, 0.25f) };

    /// <summary>Both fists rise slowly and strike down fast.</summary>
    static Pose Slam(float t) =>
        Pose.Keys(
            t,
            (0, Hang(Pose.Stand(0))),
            (
                0.42f,
                new Pose
                {
                    Chest = V(-20, 0, 0),
                    Head = V(10, 0, 0),
                    RightHand = V(-0.35f, 1, 0.3f),
                    LeftHand = V(-0.35f, 1, 0.3f),
                    Hips = V(0, 0.15f, -0.2f),
                }
            ),
            (
                0.57f,
                new Pose
                {
                    Chest = V(30, 0, 0),
                    Head = V(-20, 0, 0),
                    RightHand = V(-0.35f, -0.55f, 1),
                    LeftHand = V(-0.35f, -0.55f, 1),
                    Hips = V(0, -0.25f, 0.3f),
                }
            ),
            (
                0.8f,
                new Pose
                {
                    Chest = V(28, 0, 0),
                    Head = V(-18, 0, 0),
                    RightHand = V(-0.3f, -0.55f, 0.95f),
                    LeftHand = V(-0.3f, -0.55f, 0.95f),
                    Hips = V(0, -0.2f, 0.3f),
                }
            ),
            (1, Hang(Pose.Stand(0)))
        );

    /// <summary>
    /// Glow picks the colour from the Ice ramp for the rune and the eyes, so the two change
    /// together.
    /// </summary>
    static void Build(Solids s, Pose pose, int glow)
    {
        var rig = new Rig(Heavy, pose);
        // One block stands for the whole leg, set at 65 percent of the way from hip to foot. The
        // knee is not used.
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
            s.Part().Box(Mix(leg.Root, leg.End, 0.65f), V(0.1f, 0.14f, 0.11f), Stone, 0.03f, rig.Body);
        var chest = s.Part().At(Mix(rig.Hips, rig.Chest, 0.7f), rig.ChestTurn);
        chest.Box(V(0, 0.02f, 0), V(0.25f, 0.2f, 0.17f), Stone, 0.04f);
        chest.Part().Box(V(0, -0.22f, 0), V(0.15f, 0.06f, 0.12f), Stone, 0.03f).Lit(-0.2f);
        // A glowing rune on the chest.
        foreach (var (x, y, wide, high) in ((float, float, int, int)[])[(0, 0.05f, 1, 5), (-0.06f, 0.08f, 2, 1), (0.06f, 0.02f, 2, 1)])
            chest.Pixels(V(x, y, 0.19f), Ice[glow], wide, high, 0.12f);
        foreach (var (side, arm) in ((int, Limb)[])[(-1, rig.RightArm), (1, rig.LeftArm)])
        {
            s.Part().Box(arm.Root + V(side * 0.04f, 0.02f, 0).Turned(rig.ChestTurn), V(0.11f, 0.11f, 0.12f), Stone, 0.04f, rig.ChestTurn);
            s.Egg(arm.Root + V(side * 0.04f, 0.12f, 0).Turned(rig.ChestTurn), V(0.11f, 0.035f, 0.11f), Leaf, rig.ChestTurn);
            // A thin, darker rod joins shoulder and fist directly, without the elbow, so the
            // stones seem to hang loosely together.
            s.Part().Cone(arm.Root, arm.End, 0.05f, 0.05f, Stone).Lit(-0.2f);
            s.Part().Box(arm.End, V(0.115f, 0.12f, 0.115f), Stone, 0.04f, rig.ChestTurn);
        }
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Box(V(0, 0, 0), V(0.13f, 0.12f, 0.12f), Stone, 0.03f);
        head.Part().Box(V(0, 0.1f, 0.03f), V(0.15f, 0.035f, 0.13f), Stone, 0.02f).Lit(0.12f);
        head.Pixels(V(0, 0.01f, 0.14f), Ink.Black, 7, 2, 0.1f);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.06f, 0.01f, 0.15f), Ice[glow], 2, 2, 0.12f);
    }

    static void Crumble(Solids s, float t)
    {
        // The fall is complete at t = 1 / 1.7, about 0.59, and the heap then lies still.
        var fall = Math.Min(1, t * 1.7f);
        (float X, float Y, float Z, float Size)[] blocks =
        [
            (0, 0.42f, 0, 0.2f),
            (-0.35f, 0.5f, 0, 0.12f),
            (0.35f, 0.5f, 0, 0.12f),
            (-0.14f, 0.14f, 0, 0.12f),
            (0.14f, 0.14f, 0, 0.12f),
            (-0.34f, 0.2f, 0.1f, 0.11f),
            (0.34f, 0.2f, 0.1f, 0.11f),
            (0, 0.78f, 0, 0.13f),
        ];
        // The angle i * 1.9 scatters the blocks without chance: a block gets the same direction in
        // every frame, so nothing flickers.
        for (var i = 0; i < blocks.Length; i++)
        {
            var (x, y, z, size) = blocks[i];
            var (sin, cos) = MathF.SinCos(i * 1.9f);
            var end = V(x * 1.15f + 0.08f * sin, size * 0.7f, z + 0.2f * cos);
            // Sideways the block moves evenly, but its height follows the square of fall, as under
            // gravity. The last block goes from 0.78 to 0.091; at fall 0.5 it is still at about
            // 0.61, where an even fall would put it at 0.44.
            var place = Mix(V(x, y, z), end, fall) with { Y = y + (end.Y - y) * fall * fall };
            s.Part().Box(place, V(size, size * 0.85f, size), Stone, 0.035f, Turn(70 * fall * sin, 40 * fall * cos, 60 * fall * cos));
            // Blocks 0, 3 and 6 carry moss, which follows the block's place but not its turn.
            if (i % 3 == 0)
                s.Egg(place + V(0, size * 0.8f, 0), V(size * 0.8f, 0.03f, size * 0.7f), Leaf);
        }
    }
}
