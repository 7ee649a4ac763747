/*
 * Draws a loot trunk that opens, swallows items and closes, and a small bearded head that nods and
 * blinks. Trunk builds the body, the front and the hinged lid for a given angle. Front is also
 * registered alone, so it can be laid over things that drop into the trunk. The moving poses pass
 * through Squeezed, whose scale is exactly 1 at t = 0 and returns to 1 at the end, so the
 * animations join without a jump.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The trunk of an outpost, which sends loot home. Its front wall is a separate sprite, so that thrown items fall behind it. Trimly, who looks after
/// the trunk, looks out when everything is inside.
/// </summary>
public sealed class Trunks : Prop
{
    /// <summary>
    /// Wide and Deep are half sizes measured from the middle, but High is the full height from the
    /// ground, which is why the code halves it for boxes.
    /// </summary>
    const float Wide = 0.42f;
    const float High = 0.3f;
    const float Deep = 0.22f;
    /// <summary>
    /// The lid's angle in degrees. Opening ends on it, swallowing keeps it and closing starts from
    /// it, so the three must share this value.
    /// </summary>
    const float FullyOpen = 105;

    protected override int Height => 72;
    protected override int PivotY => 56;

    protected override void Plan()
    {
        Loop("idle", 1, 10, (s, _) => Trunk(s, 0));
        Once("open", 7, 3, (s, t) => Trunk(Squeezed(s, t), FullyOpen * Ease.Out(t))).Hold();
        Once("swallow", 6, 3, (s, t) => Trunk(Squeezed(s, t), FullyOpen));
        // Squaring t makes the lid start slowly and fall faster: halfway through it is still three
        // quarters open.
        Once("close", 6, 3, (s, t) => Trunk(Squeezed(s, t), FullyOpen * (1 - t * t)));
        Loop("front", 1, 10, (s, _) => Front(s));
        // The frame numbers and the squeeze match "swallow", so the separate front stays lined up
        // with the trunk behind it.
        Once("swallow_front", 6, 3, (s, t) => Front(Squeezed(s, t)));
        Once("trimly", 9, 6, (s, t) => Trimly(s, t));
    }

    /// <summary>The trunk grows and shrinks slightly once.</summary>
    static Solids Squeezed(Solids s, float t) => s.At(V(0, 0, 0), null, 1 + 0.08f * MathF.Sin(t * MathF.Tau) * (1 - t));

    static void Trunk(Solids s, float angle)
    {
        s.Part().Box(V(0, High / 2, 0), V(Wide, High / 2, Deep), Wood, 0.015f);
        // The dark inside is laid just above the body's top, and is left out while the lid is
        // nearly shut.
        if (angle > 20)
            s.Part().Box(V(0, High + 0.002f, 0), V(Wide - 0.05f, 0.005f, Deep - 0.05f), Black, 0.004f).Lit(-0.3f);
        Front(s);
        // The origin moves to the top back edge before the turn, which makes that edge the hinge.
        // Lid therefore measures its depth forwards from there, with its centre at Deep.
        Lid(s.At(V(0, High, -Deep), Turn(-angle)));
    }

    static void Front(Solids s)
    {
        s.Part().Box(V(0, High / 2, Deep - 0.02f), V(Wide, High / 2, 0.03f), Wood, 0.015f);
        foreach (var y in (ReadOnlySpan<float>)[0.03f, High - 0.03f])
            s.Part().Box(V(0, y, Deep), V(Wide + 0.01f, 0.028f, 0.03f), Steel, 0.008f);
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.3f])
            s.Part().Box(V(x, High / 2, Deep + 0.01f), V(0.04f, High / 2, 0.03f), Steel, 0.008f);
        s.Part().Box(V(0, High - 0.07f, Deep + 0.03f), V(0.065f, 0.07f, 0.02f), Gold, 0.015f);
        s.Pixels(V(0, High - 0.08f, Deep + 0.06f), Ink.Black, 1, 2, 0.3f);
    }

    /// <summary>The lid, hinged at its back edge.</summary>
    static void Lid(Solids s)
    {
        s.Part().Box(V(0, 0.07f, Deep), V(Wide + 0.01f, 0.07f, Deep + 0.01f), Wood, 0.055f).Lit(0.05f);
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.3f])
            s.Part().Box(V(x, 0.075f, Deep), V(0.045f, 0.08f, Deep + 0.025f), Steel, 0.025f);
    }

    static void Trimly(Solids s, float t)
    {
        // The head tilts up to 8 degrees to each side and is level again at t = 0 and t = 1.
        var nod = MathF.Sin(t * MathF.Tau) * 8;
        s = s.At(V(0, 0.22f, 0), Turn(0, 0, nod));
        s.Part().Ball(V(0, 0, 0), 0.17f, Skin);
        s.Part().Ball(V(0, -0.03f, 0.17f), 0.045f, Skin).Lit(0.1f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Part().Cone(V(x * 0.02f, -0.075f, 0.17f), V(x * 0.14f, -0.05f, 0.13f), 0.04f, 0.015f, WhiteHair);
            // The eyes blink by losing one of their two pixels in height for a short part of the
            // animation.
            s.Pixels(V(x * 0.07f, 0.03f, 0.2f), Ink.Black, 1, t is > 0.4f and < 0.55f ? 1 : 2, 0.4f);
        }
        s.Part().Drum(V(0, 0.09f, -0.02f), V(0, 0.27f, -0.04f), 0.16f, 0.11f, Green);
        s.Part().Hoop(V(0, 0.11f, -0.02f), 0.155f, 0.025f, Gold);
    }
}
