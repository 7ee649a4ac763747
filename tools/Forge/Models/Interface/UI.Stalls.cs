/*
 * Draws the frames of the small things that decorate a stall: a candle, a flask, a banner, a
 * bucket and a lamp. Stalls hands Decoration a name, a number of frames and a build action, and
 * Decoration registers one sprite per frame, after turning the frame's index into a time t. Only
 * numbers that contain t change between frames; the rest of a thing is built alike each time.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The furniture and decorations of a merchant's stall.</summary>
public sealed partial class UI
{
    void Stalls()
    {
        Decoration("candle", 2, (s, t) =>
        {
            s.Egg(V(0, -0.27f, 0), V(0.16f, 0.05f, 0.1f), Copper);
            s.Part().Drum(V(0, -0.25f, 0), V(0, 0.03f, 0), 0.075f, 0.07f, Bone);
            // With two frames t is 0 or 0.5, so the tip of the flame jumps from (-0.02, 0.28) to
            // (0.03, 0.24).
            s.Part().Cone(V(0, 0.12f, 0), V(0.1f * t - 0.02f, 0.28f - 0.08f * t, 0), 0.055f, 0.015f, Fire).Glow(4);
        });
        Decoration("flask", 4, (s, t) =>
        {
            Wares.Flask(s.At(V(0, -0.1f, 0), null, 0.85f), Venom, 1);
            s.Part().Ball(V(0.05f * Wave(t), 0.17f + 0.18f * t, 0), 0.05f - 0.02f * t, Venom).Glow(4);
        });
        Decoration("banner", 4, (s, t) =>
        {
            s.Cloth(V(0, 0, 1), Purple, (V(0, 0.26f, 0), 0.17f), (V(0.03f * Wave(t), -0.08f, 0), 0.17f), (V(0.07f * Wave(t, -0.2f), -0.3f, 0), 0.03f));
            s.Part().Cone(V(-0.24f, 0.28f, 0.04f), V(0.24f, 0.28f, 0.04f), 0.03f, 0.03f, Wood);
            s.Part().Ball(V(0.02f * Wave(t), 0.04f, 0.05f), 0.07f, Gold);
        });
        Decoration("bucket", 4, (s, t) =>
        {
            Wares.Fish(s.At(V(0, 0, 0), Turn(0, 0, 90 + 22 * Wave(t)), 0.8f), Blue, Ice);
            s.Part().Drum(V(0, -0.31f, 0), V(0, -0.02f, 0), 0.16f, 0.21f, Wood);
            s.Part().Hoop(V(0, -0.1f, 0), 0.19f, 0.028f, Steel);
        });
        Decoration("lamp", 2, (s, t) =>
        {
            s.Egg(V(0, -0.06f, 0), V(0.13f, 0.17f, 0.12f), Fire).Glow(t > 0 ? 4 : 5);
            s.Part().Drum(V(0, 0.08f, 0), V(0, 0.19f, 0), 0.17f, 0.04f, DarkSteel);
            s.Hoop(V(0, 0.25f, 0), 0.06f, 0.02f, DarkSteel, Turn(90));
            s.Part().Drum(V(0, -0.27f, 0), V(0, -0.2f, 0), 0.15f, 0.13f, DarkSteel);
        });
    }

    void Decoration(string name, int frames, Action<Solids, float> build)
    {
        for (var i = 0; i < frames; i++)
        {
            // Stays below 1: four frames give 0, 0.25, 0.5 and 0.75. It is declared inside the
            // loop so that each sprite's action keeps its own time.
            var t = (float)i / frames;
            Sprite($"stall_{name}_{i}", s => build(s, t));
        }
    }
}
