/*
 * Builds the animations of four roadside props, each with an idle, a hit and a done state. Plan
 * gives every animation a function of its progress t, and that function puts the prop together
 * again from simple solids. The helpers keep no state; the states differ in what Plan passes for
 * awake, sunk, swing, metal or open. For the stone, the seal and the cage, a hit drives that value
 * towards the one that done holds, so change both together or the prop will jump between them.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Objects by the road that react to a hit: a rune stone, a seal for the hammer, and a bell and a cage for the boomerang.</summary>
public sealed class Triggers : Prop
{
    protected override void Plan()
    {
        Loop("stone_idle", 6, 8, (s, t) => RuneStone(s, t, 0));
        Once("stone_hit", 6, 3, (s, t) => RuneStone(s.At(V(0, 0, 0), Turn(0, 0, 12 * Rattle(t))), t, t));
        Loop("stone_done", 6, 6, (s, t) => RuneStone(s, t, 1));
        Loop("seal_idle", 6, 8, (s, t) => Seal(s, t, 0));
        Once("seal_hit", 6, 3, (s, t) => Seal(s, t, Ease.Out(t)));
        Loop("seal_done", 6, 6, (s, t) => Seal(s, t, 1));
        Loop("bell_idle", 6, 9, (s, t) => Bell(s, 6 * Ease.Wave(t), Copper));
        // The metal is Gold from the first frame of the hit and stays so in bell_done; only the
        // idle bell is Copper.
        Once("bell_hit", 8, 3, (s, t) => Bell(s, 45 * Rattle(t), Gold));
        Loop("bell_done", 6, 6, (s, t) => Bell(s, 14 * Ease.Wave(t), Gold));
        // The cage stands still until t passes 0.5 and shakes only in the second half of the loop.
        Loop("cage_idle", 8, 5, (s, t) => Cage(s.At(V(0, 0, 0), Turn(0, 0, t > 0.5f ? 5 * Ease.Wave(2 * t) : 0)), 0, t));
        Once("cage_hit", 6, 3, (s, t) => Cage(s.At(V(0, 0.12f * Ease.Hop(t), 0)), Ease.Out(t), t));
        Loop("cage_done", 6, 8, (s, t) => Cage(s, 1 + 0.1f * Ease.Wave(t), t));
    }

    /// <summary>
    /// A swing that dies out: 1 at t = 0, zero at 1/6, 1/2 and 5/6, and 0 again at the end. At t =
    /// 1/3 it gives -2/3, which turns the bell's 45 degrees into -30.
    /// </summary>
    static float Rattle(float t) => (1 - t) * Cos(3 * PI * t);

    static void RuneStone(Solids s, float t, float awake)
    {
        s.Box(V(0, 0.06f, 0), V(0.32f, 0.06f, 0.24f), Stone, 0.04f).Lit(-0.15f);
        s.Part().Box(V(0, 0.38f, 0), V(0.2f, 0.3f, 0.14f), Stone, 0.06f);
        s.Part().Egg(V(-0.22f, 0.13f, 0.15f), V(0.12f, 0.06f, 0.1f), Leaf);
        // During stone_hit awake equals t, so the runes and the gem change from Ice to Fire
        // shortly after the blow, not at its end.
        var light = awake > 0.3f ? Fire : Ice;
        s.Pixels(V(0, 0.4f, 0.15f), light[3], 2, 8, 0.3f);
        s.Pixels(V(0, 0.44f, 0.15f), light[Ease.Wave(t) > 0 ? 4 : 3], 6, 2, 0.3f);
        var gem = V(0, 0.95f + 0.15f * awake + 0.04f * Ease.Wave(t), 0);
        s.Part().Drum(gem, gem + V(0, 0.26f, 0), 0.13f, 0.01f, light).NoShadow();
        s.Drum(gem, gem - V(0, 0.24f, 0), 0.13f, 0.01f, light).NoShadow();
    }

    static void Seal(Solids s, float t, float sunk)
    {
        s.Drum(V(0, 0, 0), V(0, 0.1f, 0), 0.74f, 0.7f, Stone).Lit(-0.15f);
        // The plate's top goes from 0.48 down to 0.14, which still leaves it 0.04 above the base.
        var top = 0.48f - 0.34f * sunk;
        s.Part().Drum(V(0, 0, 0), V(0, top, 0), 0.42f, 0.44f, DarkSteel);
        s.Part().Hoop(V(0, top, 0), 0.42f, 0.04f, Gold);
        s.Part().Box(V(0, top, 0.1f), V(0.04f, 0.02f, 0.2f), Gold).Glow(3);
        s.Box(V(0, top, -0.13f), V(0.19f, 0.03f, 0.11f), Gold).Glow(4);
        for (var i = 0; i < 12; i++)
        {
            // Two opposite studs shine at a time, because i % 6 is the same for i and i + 6. At t
            // = 0.5 these are 3 and 9; the last % 6 brings a rounded 6 back to stud 0.
            var lit = i % 6 == (int)Round(t * 6) % 6;
            var stud = V(Cos(i * Tau / 12) * 0.6f, 0.1f + 0.3f * Ease.Hop(sunk), Sin(i * Tau / 12) * 0.6f);
            s.Part().Ball(stud, 0.055f, sunk > 0.5f ? Fire : Ice).Glow(lit ? 5 : 2);
        }
    }

    static void Bell(Solids s, float swing, Ramp metal)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Box(V(side * 0.4f, 0.06f, 0), V(0.09f, 0.06f, 0.1f), Stone);
            s.Part().Cone(V(side * 0.4f, 0.1f, 0), V(side * 0.4f, 1.15f, 0), 0.05f, 0.045f, Wood);
        }
        s.Part().Box(V(0, 1.18f, 0), V(0.52f, 0.045f, 0.06f), Wood).NoShadow();
        // The origin moves to the hanging point under the beam, so every piece of the bell turns
        // around it.
        var bell = s.Part().At(V(0, 1.1f, 0), Turn(0, 0, swing));
        bell.Cone(V(0, 0, 0), V(0, -0.2f, 0), 0.03f, 0.03f, DarkSteel);
        bell.Ball(V(0, -0.3f, 0), 0.15f, metal);
        bell.Drum(V(0, -0.3f, 0), V(0, -0.55f, 0), 0.15f, 0.2f, metal);
        bell.Hoop(V(0, -0.56f, 0), 0.2f, 0.04f, metal).Lit(0.15f);
        // The clapper shifts against the sign of the swing. At 45 degrees that is 0.135, and with
        // its radius of 0.06 it stays within the rim's 0.2.
        bell.Part().Ball(V(-swing * 0.003f, -0.76f, 0.04f), 0.06f, DarkSteel);
    }

    static void Cage(Solids s, float open, float t)
    {
        s.Box(V(0, 0.05f, 0), V(0.38f, 0.05f, 0.2f), Wood);
        s.Part().Box(V(0, 0.86f, 0), V(0.38f, 0.04f, 0.2f), Wood).NoShadow();
        s.Part().Hoop(V(0, 0.97f, 0), 0.08f, 0.025f, Steel, Turn(90));
        foreach (var x in (ReadOnlySpan<float>)[-0.34f, -0.11f, 0.11f, 0.34f])
            s.Part().Cone(V(x, 0.1f, -0.18f), V(x, 0.84f, -0.18f), 0.025f, 0.025f, DarkSteel);
        s.Cone(V(0.34f, 0.1f, 0.18f), V(0.34f, 0.84f, 0.18f), 0.03f, 0.03f, DarkSteel);
        // The captive is gone once the door is half open, at 67.5 degrees.
        if (open < 0.5f)
        {
            var head = V(0, 0.34f + 0.03f * Ease.Wave(t), 0);
            s.Part().Egg(head, V(0.27f, 0.24f, 0.15f), Purple);
            s.Pixels(head + V(-0.11f, 0.08f, 0.14f), Fire[4], 2, 2, 0.3f);
            s.Pixels(head + V(0.11f, 0.08f, 0.14f), Fire[4], 2, 2, 0.3f);
        }
        // The hinge is the left front edge, so x in the door's own space runs from 0 at the hinge
        // to about 0.67 at the lock.
        var door = s.Part().At(V(-0.34f, 0, 0.2f), Turn(0, -135 * open));
        for (var i = 0; i < 4; i++)
            door.Cone(V(i * 0.225f, 0.12f, 0), V(i * 0.225f, 0.8f, 0), 0.024f, 0.024f, Steel).NoShadow();
        door.Cone(V(0, 0.14f, 0), V(0.67f, 0.14f, 0), 0.024f, 0.024f, Steel).NoShadow();
        door.Cone(V(0, 0.78f, 0), V(0.67f, 0.78f, 0), 0.024f, 0.024f, Steel).NoShadow();
        door.Part().Box(V(0.65f, 0.45f, 0.04f), V(0.07f, 0.08f, 0.03f), Gold);
    }
}
