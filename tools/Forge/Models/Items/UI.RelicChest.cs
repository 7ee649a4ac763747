/*
 * Adds the frames of the relic chest, five of it shaking and three of it open. Reliquary draws
 * them all from the Trunk, Lid and Open of the smaller chests, in a larger scale, and its light
 * value decides between shut and open.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The large chest for a bought relic: it rattles and bursts open.</summary>
public sealed partial class UI
{
    const int RelicChestSize = 104;

    void RelicChest()
    {
        // The leans swing to both sides and grow. The divisor below is the largest of them, so
        // ajar stays between 0 and 1: a lean of 5 gives about 0.56 and 9 gives 1.
        float[] leans = [0, -5, 5, -9, 9];
        foreach (var (i, lean) in leans.Index())
            Sprite($"relic_chest_shake_{i}", () => Reliquary(lean, Math.Abs(lean) / 9, 0));
        foreach (var (i, light) in new[] { 0.5f, 1, 0.85f }.Index())
            Sprite($"relic_chest_open_{i}", () => Reliquary(0, 0, light));
    }

    /// <param name="ajar">How far the lid is pushed up from the inside.</param>
    /// <param name="light">The light from inside; 0 while the chest is shut.</param>
    static Picture Reliquary(float lean, float ajar, float light)
    {
        var figure = new Solids(0, 20);
        // The lean is applied to the parent of all pieces, so trunk, lid and rays tilt as one.
        var s = figure.At(V(0, -0.2f, 0), Turn(0, 0, lean), 3.8f);
        for (var i = -4; i <= 4 && light > 0; i++)
            s.Part()
                .Blade(
                    V(0.04f * i, 0.04f, -0.02f),
                    V((0.04f + 0.04f * light) * i, 0.04f + (0.42f - 0.03f * Math.Abs(i)) * light, -0.02f),
                    V(0, 0, 1),
                    0.012f,
                    0.022f * light,
                    Yellow
                )
                .Glow(i % 2 == 0 ? 5 : 4);
        Trunk(s, Purple, Gold, Red);
        foreach (var x in (ReadOnlySpan<float>)[-0.1f, 0.1f])
            s.Part().Ball(V(x, -0.09f, 0.15f), 0.02f, Blue).Glow(4);
        // Any light above 0 swaps the lid for the open inside, and ajar then has no effect. While
        // shut, the lid rises by at most 0.03.
        if (light > 0)
        {
            Open(s, Purple, Gold);
        }
        else
        {
            s.Part().Box(V(0, 0.02f, 0), V(0.22f, 0.02f, 0.135f), Yellow).Glow(5);
            Lid(s.At(V(0, 0.03f * ajar, 0)), Purple, Gold);
        }
        return Camera.Draw(figure, RelicChestSize, RelicChestSize, RelicChestSize / 2, RelicChestSize / 2);
    }
}
