/*
 * Paints stalks two pixels wide, each repeating an ear every 8 pixels, with slanting noise bands
 * that brighten them.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Ripe wheat, ear beside ear, with the wind's waves in it.</summary>
public sealed class Wheat : Ground
{
    protected override int Seed => 67;

    protected override int Thickness => 6;

    protected override float Ragged => 0.2f;

    protected override float Fringe => 0.4f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.15f)
            return Straw[2];
        var stalk = x / 2;
        // Each stalk has its own random shift, or the ears would stand in level rows.
        var along = (y + (int)(Noise.Dot(stalk, 0, Size) * 8)) % 8;
        var wave = Noise.At(x + y, y, 2, 7) > 0.5f ? 1 : 0;
        // Below the ear only the left column takes the wave, which keeps neighbouring stalks
        // apart. The index stays within 2 to 5.
        return Straw[
            along switch
            {
                < 3 => x % 2 == 0 ? 4 + wave : 3 + wave,
                < 6 => 3 + wave * (1 - x % 2),
                _ => 2 + wave * (1 - x % 2),
            }
        ];
    }

    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness
            ? Straw[1]
            : Straw[
                x % 2 == 0
                    ? depth < 3
                        ? 3
                        : 2
                    : 1
            ];
}
