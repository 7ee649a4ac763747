using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A dune that is higher than the road: a bright top, and a steep side in shadow.</summary>
public sealed class HighDune : Ground
{
    protected override int Seed => 89;

    protected override int Thickness => 12;

    protected override float Ragged => 0.75f;

    protected override Ink Floor(int x, int y, float rim, int frame) =>
        Sand[
            rim < 0.18f ? 5
            : (y + Noise.At(x, y, 4, 3) * 34) % 16 < 2 ? 5
            : (y + Noise.At(x, y, 4, 3) * 34) % 16 < 4 ? 3
            : 4
        ];

    protected override Ink Side(int depth, int x, int y) =>
        Sand[
            depth >= Thickness - 1 ? 1
            : depth + Noise.At(x, y, 20, 4) * 5 > 7 ? 2
            : 3
        ];
}
