/*
 * Draws light sources with flickering flames, and the way some of them fall apart. Plan sends the
 * lantern, candle and candelabra through Light, which registers an idle loop and a death for each;
 * the brazier and torch get an idle loop alone. The static build methods draw one pose for a time
 * t, and all but Lantern call Flame for the fire. Flame takes a position and a size, so the same
 * shape serves a small candle and a wide brazier.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Lanterns, candles and braziers, burning and put out.</summary>
public sealed class Lights : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 84;

    protected override void Plan()
    {
        Light("lantern", Lantern, 6);
        Light("candle", Candle, 4);
        Light("candelabra", Candelabra, 7);
        Loop("brazier_idle", 8, 5, (s, t) => Brazier(s, t));
        Loop("torch_idle", 8, 5, (s, t) => Torch(s, t));
    }

    /// <summary>
    /// The build method is used directly as the idle callback, so it must draw a complete light for
    /// any t. The value of pieces is passed to the burst twice, so changing it alters two of its
    /// inputs.
    /// </summary>
    void Light(string name, Action<Solids, float> build, int pieces)
    {
        Loop(name + "_idle", 8, 5, build);
        Once(name + "_death", 6, 3, (s, t) => Breaking.Burst(s, t, pieces, pieces, 0.4f, 0.42f, (piece, i) =>
                {
                    // Every third piece is a shrinking ember until t reaches 0.7, with a radius of
                    // 0.035 at t = 0.5. After that it is drawn as a stick like the others, so
                    // piece 0 turns to steel and piece 3 to bone.
                    if (i % 3 == 0 && t < 0.7f)
                        piece.Ball(V(0, 0, 0), 0.07f * (1 - t), Fire).Glow(4);
                    else
                        piece.Cone(V(-0.08f, 0, 0), V(0.08f, 0, 0), 0.025f, 0.02f, i % 2 == 0 ? DarkSteel : Bone);
                }))
            .Hold();
    }

    /// <summary>A flame of three tongues that lean and stretch at different times.</summary>
    internal static void Flame(Solids s, System.Numerics.Vector3 at, float size, float t)
    {
        var lean = 0.25f * Ease.Wave(t);
        // The offset of 0.3 keeps the stretching out of step with the leaning, so the flame does
        // not simply swing back and forth.
        var high = 1 + 0.18f * Ease.Wave(t, 0.3f);
        s.Part().Cone(at, at + V(lean * size, 1.5f * size * high, 0), size * 0.55f, size * 0.08f, Fire).Glow(3);
        s.Cone(at + V(-0.3f * size, 0, 0), at + V((-0.5f - lean) * size, 0.9f * size * high, 0), size * 0.35f, size * 0.06f, Fire).Glow(2);
        // This tongue divides by high where the others multiply, so it shortens while they
        // stretch.
        s.Cone(at + V(0.3f * size, 0, 0), at + V((0.45f + lean) * size, 1.0f * size / high, 0), size * 0.35f, size * 0.06f, Fire).Glow(2);
        // A smaller core stands in front of the three tongues, 0.6 of the size forward, and has
        // the highest Glow value of the flame.
        s.Part().Cone(at + V(0, 0, 0.6f * size), at + V(lean * 0.5f * size, 0.8f * size * high, 0.6f * size), size * 0.32f, size * 0.05f, Fire).Glow(5);
    }

    static void Lantern(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 0.72f, 0), 0.035f, 0.03f, Bark);
        s.Cone(V(0, 0.72f, 0), V(0.2f, 0.76f, 0), 0.026f, 0.022f, Bark);
        // The glass, cap and base all add this same sway, so they swing as one piece while the
        // post and arm stand still.
        var sway = 0.02f * Ease.Wave(t);
        // The light flickers by going from 4 to 5 for about a quarter of the loop.
        s.Part().Box(V(0.2f + sway, 0.56f, 0), V(0.085f, 0.1f, 0.085f), Fire, 0.03f).Glow(t is > 0.3f and < 0.55f ? 5 : 4);
        s.Part().Drum(V(0.2f + sway, 0.66f, 0), V(0.2f + sway, 0.72f, 0), 0.1f, 0.03f, DarkSteel);
        s.Box(V(0.2f + sway, 0.45f, 0), V(0.095f, 0.02f, 0.095f), DarkSteel, 0.01f);
    }

    static void Candle(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.03f, 0), 0.13f, 0.13f, DarkSteel);
        s.Part().Drum(V(0, 0.03f, 0), V(0, 0.2f, 0), 0.07f, 0.065f, Bone);
        Flame(s, V(0, 0.23f, 0), 0.07f, t);
    }

    static void Candelabra(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.04f, 0), 0.16f, 0.1f, Gold);
        s.Cone(V(0, 0.04f, 0), V(0, 0.66f, 0), 0.035f, 0.03f, Gold);
        s.Part().Cone(V(0, 0.46f, 0), V(-0.22f, 0.56f, 0), 0.025f, 0.025f, Gold);
        s.Cone(V(0, 0.46f, 0), V(0.22f, 0.56f, 0), 0.025f, 0.025f, Gold);
        for (var i = -1; i <= 1; i++)
        {
            // The middle candle stands on the stem, which ends at 0.66. The outer two stand just
            // above the ends of the arms at 0.56.
            var foot = V(i * 0.22f, i == 0 ? 0.66f : 0.57f, 0);
            s.Part().Drum(foot, foot + V(0, 0.1f, 0), 0.04f, 0.038f, Bone);
            // Each flame is shifted by 0.3 of a cycle so they do not move together. Adding 1 keeps
            // the remainder from going negative: for i = -1 at t = 0 it gives 0.7, where C# would
            // otherwise give -0.3.
            Flame(s, foot + V(0, 0.13f, 0), 0.055f, (t + i * 0.3f + 1) % 1);
        }
    }

    static void Brazier(Solids s, float t)
    {
        // Three legs start wide, two at z = 0.1 and the middle one at z = -0.14, and meet under
        // the bowl at 0.36.
        for (var i = 0; i < 3; i++)
            s.Cone(V(-0.17f + i * 0.17f, 0, i == 1 ? -0.14f : 0.1f), V(0, 0.36f, 0), 0.03f, 0.03f, DarkSteel);
        s.Part().Drum(V(0, 0.32f, 0), V(0, 0.5f, 0), 0.14f, 0.25f, DarkSteel);
        // A thin glowing disc at the rim fills the bowl with embers beneath the flame.
        s.Drum(V(0, 0.5f, 0), V(0, 0.505f, 0), 0.2f, 0.2f, Fire).Glow(1);
        Flame(s, V(0, 0.54f, 0), 0.2f, t);
    }

    static void Torch(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 0.62f, 0), 0.035f, 0.045f, Bark);
        s.Part().Drum(V(0, 0.58f, 0), V(0, 0.68f, 0), 0.07f, 0.085f, DarkSteel);
        Flame(s, V(0, 0.72f, 0), 0.12f, t);
    }
}
