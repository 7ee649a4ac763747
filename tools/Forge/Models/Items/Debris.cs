/*
 * Plans small tumbling fragments, a few looping effects and the thrown goblin as one set of
 * sprites. Plan first lists the material rows, then adds the shapes; most go through Tumble, which
 * supplies the spin, while effects with a motion of their own call Loop directly. Shapes drawn in
 * Matter or Trim follow the rows, and other ramps keep their colours.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The pieces that fly off when something breaks: each kind has several pieces, and each piece tumbles.</summary>
public sealed class Debris : Prop
{
    static readonly Ramp Matter = Stone.As("matter");
    static readonly Ramp Trim = Wood.As("trim");

    protected override int Width => 32;
    protected override int Height => 32;
    protected override int PivotY => 16;
    protected override float Tilt => 12;

    protected override void Plan()
    {
        // All breaking things use the same pieces; the palette rows show different materials.
        Variation((Matter, Wood), (Trim, DarkSteel));
        Variation((Matter, Yellow), (Trim, Orange));
        Variation((Matter, DarkSteel), (Trim, Purple));
        Variation((Matter, Leather), (Trim, Bone));
        Variation((Matter, Copper), (Trim, Leather));
        Variation((Matter, Red), (Trim, Gold));
        Variation((Matter, Blue), (Trim, Ice));
        Variation((Matter, Gold), (Trim, Fire));
        Variation((Matter, Steel), (Trim, Navy));
        Variation((Matter, Bone), (Trim, Copper));

        Tumble("pebble_0", s => s.Egg(V(0, 0, 0), V(0.075f, 0.055f, 0.06f), Matter));
        Tumble("pebble_1", s => s.Box(V(0, 0, 0), V(0.06f, 0.05f, 0.05f), Matter, 0.02f));
        Tumble("pebble_2", s => s.Ball(V(0, 0, 0), 0.05f, Matter));
        Tumble("pebble_3", s =>
        {
            s.Ball(V(-0.03f, 0, 0), 0.05f, Matter);
            s.Ball(V(0.045f, 0.02f, 0), 0.04f, Matter);
        });
        Tumble("piece_0", s =>
        {
            s.Box(V(0, 0, 0), V(0.13f, 0.045f, 0.03f), Matter, 0.01f);
            s.Part().Box(V(0.07f, 0, 0.02f), V(0.025f, 0.055f, 0.03f), Trim, 0.01f);
        });
        Tumble("piece_1", s => s.Blade(V(-0.1f, 0, 0), V(0.11f, 0.03f, 0), V(0, 0, 1), 0.08f, 0.01f, Matter));
        Tumble("piece_2", s =>
        {
            s.Box(V(0, 0, 0), V(0.085f, 0.08f, 0.03f), Matter, 0.01f);
            s.Part().Ball(V(0, 0, 0.04f), 0.035f, Trim);
        });
        Tumble("piece_3", s =>
        {
            s.Cone(V(-0.08f, -0.03f, 0), V(0.09f, 0.04f, 0), 0.03f, 0.045f, Matter);
            s.Part().Ball(V(0.1f, 0.05f, 0), 0.05f, Trim);
        });

        // Always of wood, whatever breaks with them.
        Tumble("splinter_0", s => s.Box(V(0, 0, 0), V(0.15f, 0.025f, 0.02f), Wood, 0.005f));
        Tumble("splinter_1", s => s.Cone(V(-0.11f, -0.02f, 0), V(0.12f, 0.03f, 0), 0.04f, 0.008f, Wood));
        Tumble("splinter_2", s => s.Box(V(0, 0, 0), V(0.08f, 0.04f, 0.02f), Bark, 0.005f));
        Tumble("splinter_3", s => s.Blade(V(-0.1f, 0, 0), V(0.1f, 0.03f, 0), V(0, 0, 1), 0.05f, 0.008f, Bark));

        // A turn of 72 degrees is a fifth of a circle and brings a five-pointed star back onto
        // itself, so the loop closes without a full turn.
        Loop("skill_star", 6, 4, (s, t) => Wares.Star(s.At(default, Turn(0, 0, 72 * t)), 0.2f, Yellow));
        Loop("ember", 4, 4, (s, t) =>
        {
            s.Ball(V(0, -0.03f, 0), 0.07f + 0.01f * Ease.Wave(t), Fire).Glow(3);
            s.Cone(V(0, 0, 0), V(0.02f * Ease.Wave(t), 0.15f, 0), 0.055f, 0.01f, Fire).Glow(3);
            // The small core sits at z 0.08 to show in front of the flame, with a stronger glow
            // than the shapes around it.
            s.Part().Ball(V(0, -0.03f, 0.08f), 0.035f, Fire).Glow(5);
        });
        Loop("spark", 4, 3, (s, t) => Wares.Bolt(s.At(default, Turn(0, 0, 90 * t), 0.5f + 0.15f * Ease.Wave(t)), 1, Yellow));
        Loop("runt", 6, 4, Runt);
    }

    /// <summary>
    /// One whole turn fills the loop, so its end meets its start. The build draws the piece at rest
    /// and needs no time. The turn is about the origin, so a piece built away from it swings round
    /// instead of spinning in place.
    /// </summary>
    void Tumble(string name, Action<Solids> build) => Loop(name, 8, 3, (s, t) => build(s.At(default, Turn(0, 0, -360 * t))));

    /// <summary>A very small goblin that is thrown through the air.</summary>
    static void Runt(Solids s, float t)
    {
        // The frame is turned before anything is drawn, so ears, legs and eyes go round with the
        // body. The method takes t itself because it is passed to Loop and not to Tumble.
        s = s.At(default, Turn(0, 0, -360 * t));
        s.Ball(V(0, 0.04f, 0), 0.12f, GreenSkin);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Part().Blade(V(x * 0.08f, 0.06f, 0), V(x * 0.25f, 0.13f, 0), V(0, 0, 1), 0.05f, 0.004f, GreenSkin);
            s.Part().Cone(V(x * 0.05f, -0.12f, 0), V(x * 0.08f, -0.2f, 0), 0.035f, 0.03f, GreenSkin);
            s.Pixels(V(x * 0.05f, 0.06f, 0.2f), Yellow[5], 1, 2, 0.5f);
        }
        // Trim makes this piece follow the material row, while the skin stays the same.
        s.Part().Egg(V(0, -0.09f, 0), V(0.08f, 0.07f, 0.07f), Trim);
    }
}
