/*
 * Draws a walking machine as loose sprites that are joined up later, so the drawing methods put
 * the joint at their own origin. Plan names the sprites and binds them to those methods with a
 * side, step, mood or time. Portrait calls the same methods but places them itself, and its
 * offsets show how the parts fit. Trunk and Legs share one origin at ground level; Pilot, Arm and
 * Fist have their own. In side values -1 is the right and 1 the left, and x is multiplied by it to
 * mirror a part.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The goblins' fighting machine, built from a mill and two anchors. It is a puppet: each part is a separate sprite with its joint as the pivot, and
/// the game puts the parts together.
/// </summary>
public sealed class Hulk : Monster
{
    static readonly Ramp Rust = new("hulk rust", 0x3a1634, 0x782c38, 0xb85038, 0xe88c48, 0xffcc84);
    static readonly Ramp Iron = DarkSteel.As("hulk iron");

    public override int Number => 82;

    protected override int Width => 160;
    protected override int Height => 160;
    protected override int PivotY => 104;

    /// <summary>The whole machine, with all its parts in place.</summary>
    public override Picture Portrait() =>
        Shoot(s =>
        {
            // At scales what is drawn inside it but not its own position, so the positions below
            // are multiplied by size as well.
            const float size = 0.42f;
            Legs(s.At(V(0, 0, 0), null, size), 0);
            Pilot(s.At(V(0, 2.42f * size, 0.02f), null, size), 0);
            Trunk(s.At(V(0, 0, 0), null, size));
            foreach (var side in (int[])[-1, 1])
            {
                Arm(s.At(V(side * 1.02f, 1.85f, 0.1f) * size, null, size), side, false);
                // The fist sits at the end of the arm: shoulder (1.02, 1.85, 0.1) plus the
                // socket's end in Arm (0.48, -0.98, 0.48) gives (1.5, 0.87, 0.58), close to the
                // position used here. Changing Arm's length means changing this too.
                Fist(s.At(V(side * 1.5f, 0.85f, 0.6f) * size, null, size), side);
            }
        });

    protected override void Plan()
    {
        Sprite("body", Trunk);
        for (var step = 0; step < 4; step++)
        {
            // A for loop has one variable for all rounds, and the lambda would read its final
            // value if run later. The copy fixes the step for this sprite; t below does the same.
            var pace = step;
            Sprite($"legs_{step}", s => Legs(s, pace));
        }
        foreach (var (name, mood) in ((string, float)[])[("pilot", 0), ("pilot_shout", 1), ("pilot_hurt", -1)])
            Sprite(name, s => Pilot(s, mood));
        foreach (var (name, side) in ((string, int)[])[("r", -1), ("l", 1)])
        {
            Sprite($"arm_{name}", s => Arm(s, side, false));
            Sprite($"arm_broken_{name}", s => Arm(s, side, true));
            Sprite($"fist_{name}", s => Fist(s, side));
        }
        Sprite("link", s => s.Hoop(V(0, 0, 0), 0.12f, 0.045f, Iron, Turn(60)));
        for (var i = 0; i < 4; i++)
        {
            // Four frames at 0, 1/3, 2/3 and 1, so the last one shows the end state.
            var t = i / 3f;
            Sprite($"steam_{i}", s => Steam(s, t));
            Sprite($"swish_{i}", s => Swish(s, t));
        }
    }

    static void Trunk(Solids s)
    {
        s.Drum(V(0, 0.78f, 0), V(0, 1.05f, 0), 0.72f, 0.86f, Iron);
        s.Part().Egg(V(0, 1.55f, 0), V(1.12f, 0.82f, 0.86f), Rust);
        s.Part().Hoop(V(0, 2.08f, 0), 0.62f, 0.13f, Iron);
        // The dark disc just under the rim reads as an open hatch. Portrait sets the pilot above
        // it, with his lower body starting at about 2.12.
        s.Part().Drum(V(0, 1.98f, 0), V(0, 2.06f, 0), 0.56f, 0.56f, Leather).Lit(-0.8f);
        // A breastplate made of a mill's sails.
        for (var i = 0; i < 4; i++)
            s.Part()
                .Blade(
                    V(0, 1.45f, 0.92f),
                    V(0.62f * MathF.Cos(i * 1.571f + 0.6f), 1.45f + 0.5f * MathF.Sin(i * 1.571f + 0.6f), 0.84f),
                    V(0, 0.2f, 1),
                    0.08f,
                    0.2f,
                    Wood,
                    0.05f
                );
        s.Part().Drum(V(0, 1.45f, 0.86f), V(0, 1.45f, 1.02f), 0.2f, 0.17f, Gold);
        foreach (var side in (int[])[-1, 1])
        {
            s.Part().Ball(V(side * 0.98f, 1.88f, 0.02f), 0.42f, Rust);
            s.Part().Cone(V(side * 1.05f, 2.16f, 0), V(side * 1.2f, 2.6f, -0.02f), 0.13f, 0.015f, Bone);
            s.Part().Cone(V(side * 1.28f, 2, 0.1f), V(side * 1.62f, 2.26f, 0.12f), 0.11f, 0.015f, Bone);
            s.Part().Drum(V(side * 0.5f, 1.8f, -0.7f), V(side * 0.62f, 2.62f, -0.8f), 0.15f, 0.13f, Iron);
        }
        for (var i = -2; i <= 2; i++)
            s.Pixels(V(0.36f * i, 1.98f - 0.05f * i * i, 0.7f), Steel[5], 2, 2, 0.3f);
    }

    /// <param name="pace">The foot that is raised: 1 for the right one, 3 for the left one.</param>
    static void Legs(Solids s, int pace)
    {
        s.Box(V(0, 0.74f, -0.02f), V(0.6f, 0.16f, 0.42f), Iron, 0.08f);
        foreach (var side in (int[])[-1, 1])
        {
            // With pace 0 or 2 neither side matches, so both feet stand and the two sprites look
            // alike.
            var lift = pace == (side < 0 ? 1 : 3) ? 0.24f : 0;
            var ahead = lift > 0 ? 0.14f : 0;
            // The knee takes 0.6 of the lift and the foot all of it, so a raised leg folds: the
            // shin shortens from 0.32 to about 0.22.
            s.Part().Cone(V(side * 0.48f, 0.7f, 0), V(side * 0.6f, 0.42f + lift * 0.6f, 0.12f + ahead), 0.22f, 0.2f, Iron);
            s.Part().Drum(V(side * 0.6f, 0.44f + lift * 0.6f, 0.1f + ahead), V(side * 0.62f, 0.12f + lift, 0.1f + ahead), 0.23f, 0.33f, Rust);
            s.Part().Box(V(side * 0.62f, 0.08f + lift, 0.2f + ahead), V(0.34f, 0.12f, 0.44f), Iron, 0.07f);
            // The two cannons, which are never fired.
            s.Part().Drum(V(side * 0.34f, 0.66f, 0.3f), V(side * 0.36f, 0.62f, 0.78f), 0.14f, 0.12f, Gold);
            s.Part().Drum(V(side * 0.36f, 0.62f, 0.76f), V(side * 0.36f, 0.62f, 0.8f), 0.08f, 0.08f, Leather).Lit(-0.8f);
        }
    }

    /// <param name="mood">The pilot's mood: 1 shouts, -1 is frightened.</param>
    static void Pilot(Solids s, float mood)
    {
        s.Cone(V(0, -0.3f, 0), V(0, 0.02f, 0), 0.24f, 0.19f, Leather);
        var head = s.Part().At(V(0, 0.3f, 0.06f), Turn(-20, 0, mood < 0 ? 14 : 0), 1.7f);
        head.Egg(V(0, 0, 0), V(0.22f, 0.17f, 0.18f), GreenSkin);
        foreach (var side in (int[])[-1, 1])
        {
            // Mood works as a number here: the ear tips are at 0.2 when shouting, 0.1 when calm
            // and 0 when frightened. Elsewhere only its sign counts.
            head.Cone(V(side * 0.17f, 0.03f, -0.03f), V(side * 0.44f, 0.1f + 0.1f * mood, -0.08f), 0.075f, 0.015f, GreenSkin);
            head.Part().Drum(V(side * 0.09f, 0.03f, 0.13f), V(side * 0.1f, 0.03f, 0.2f), 0.075f, 0.07f, Leather);
            head.Pixels(V(side * 0.1f, 0.03f, 0.21f), mood < 0 ? Ink.Black : Gold[5], 4, 4, 0.12f);
        }
        head.Pixels(V(0, -0.1f, 0.16f), Ink.Black, 9, mood > 0 ? 5 : 2, 0.12f);
        head.Part().Egg(V(0, 0.1f, -0.02f), V(0.2f, 0.11f, 0.18f), Leather);
        head.Part().Cone(V(0, 0.2f, -0.04f), V(0, 0.36f, -0.1f), 0.03f, 0.05f, Rust);
    }

    /// <summary>From the shoulder down to the socket of the fist.</summary>
    static void Arm(Solids s, int side, bool broken)
    {
        s.Cone(V(0, 0, 0), V(side * 0.34f, -0.46f, 0.16f), 0.24f, 0.2f, Iron);
        s.Part().Ball(V(side * 0.34f, -0.48f, 0.16f), 0.26f, Rust);
        // A broken arm stops at the elbow with torn wires and a glowing end. The return leaves out
        // forearm and socket, so there is nothing to hold a fist.
        if (broken)
        {
            foreach (var (x, y) in ((float, float)[])[(0.1f, -0.36f), (0.26f, -0.3f), (-0.04f, -0.28f)])
                s.Part().Cone(V(side * 0.36f, -0.6f, 0.2f), V(side * (0.36f + x), -0.6f + y, 0.26f), 0.035f, 0.02f, Gold);
            s.Part().Ball(V(side * 0.46f, -0.92f, 0.3f), 0.1f, Gold).Glow(5);
            return;
        }
        s.Part().Cone(V(side * 0.36f, -0.5f, 0.18f), V(side * 0.46f, -0.9f, 0.42f), 0.17f, 0.17f, Iron);
        s.Part().Drum(V(side * 0.42f, -0.74f, 0.32f), V(side * 0.48f, -0.98f, 0.48f), 0.27f, 0.32f, Rust);
    }

    static void Fist(Solids s, int side)
    {
        s.Box(V(0, 0, 0), V(0.44f, 0.38f, 0.36f), Iron, 0.15f);
        foreach (var finger in (int[])[-1, 0, 1])
            s.Part().Box(V(finger * 0.28f, -0.12f, 0.3f), V(0.14f, 0.25f, 0.16f), Steel, 0.08f);
        // The minus sign puts the thumb on the inner side, towards the body, for both hands.
        s.Part().Box(V(-side * 0.4f, 0.02f, 0.26f), V(0.12f, 0.2f, 0.16f), Steel, 0.07f);
        s.Part().Cone(V(0, 0.34f, 0.1f), V(0, 0.62f, 0.14f), 0.1f, 0.012f, Bone);
    }

    static void Steam(Solids s, float t)
    {
        // Puffs rise by 0.7, spread to twice their sideways offset and shrink from 1.2 to 0.2 of
        // their size. They never reach zero, so the last frame still shows some steam.
        foreach (var (x, y, size) in ((float, float, float)[])[(0, 0.1f, 0.2f), (0.14f, 0.34f, 0.17f), (-0.08f, 0.5f, 0.14f)])
            s.Part().Ball(V(x * (1 + t), y + 0.7f * t, 0), size * (1.2f - t), White).Lit(-0.3f * t);
    }

    /// <summary>The trail of a fist.</summary>
    static void Swish(Solids s, float t)
    {
        (Vector3, Vector3)[] edges =
        [
            .. Enumerable
                .Range(0, 9)
                .Select(i =>
                {
                    // Measured from straight up, the arc runs from -18 degrees to 108 at t = 0 but
                    // only to 54 at t = 1. The band also narrows and fades, so the trail dies
                    // away.
                    var angle = (-0.2f + (1.4f - 0.6f * t) * i / 8f) * MathF.PI / 2;
                    var at = V(0.9f * MathF.Sin(angle), 0.9f * MathF.Cos(angle), 0.3f);
                    return (at * (0.62f + 0.2f * t), at);
                }),
        ];
        s.Trail(Steel, 1 - 0.8f * t, edges);
        s.Pixels(V(0, 0, -5), Ink.None);
    }
}
