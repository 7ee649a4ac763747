/*
 * Makes the shining signs of the hub, each in six frames. Hub describes a sign as solids, and
 * Shining has the camera draw it once, then lays a slanted white band over a copy for each frame.
 * IsRim keeps that band off the outline.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The signs on the hero's buttons. Light runs over them while something new is waiting there.</summary>
public sealed partial class UIAnims
{
    void Hub()
    {
        Shining("hub_relic", 17, s =>
        {
            s.Hoop(V(0, 0.05f, 0), 0.15f, 0.035f, Gold, Turn(90));
            s.Part().Ball(V(0, -0.13f, 0.03f), 0.085f, Red);
        });
        Shining("hub_skill", 15, s => Wares.Star(s, 0.2f, Yellow, 5, 0.5f));
    }

    void Shining(string name, int size, Action<Solids> build)
    {
        var still = new Lazy<Picture>(() => Camera.Fit(size, 0, 0, build));
        for (var i = 0; i < 6; i++)
        {
            // The first frame puts the band at -9, out of reach of every pixel, so the sign rests
            // there. For a size of 17 the others have it at 7, 14, 21, 28 and 35.
            var edge = i == 0 ? -9 : (2 * size + 8) * i / 6f;
            Sprite($"{name}_{i}", () =>
            {
                // The drawing is shared by all frames, so each one works on a copy.
                var icon = still.Value.Copy();
                return icon.Where(
                    (x, y) =>
                        icon.Holds((int)x, (int)y) && !icon[(int)x, (int)y].IsNone && Math.Abs(x + y - edge) < 2.2f && !IsRim(still.Value, (int)x, (int)y),
                    White[5]
                );
            });
        }
    }

    /// <summary>
    /// A pixel also counts as rim when it touches the edge of the picture.
    /// </summary>
    static bool IsRim(Picture icon, int x, int y)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(1, 0), (-1, 0), (0, 1), (0, -1)])
        {
            if (!icon.Holds(x + a, y + b) || icon[x + a, y + b].IsNone)
                return true;
        }
        return false;
    }
}
