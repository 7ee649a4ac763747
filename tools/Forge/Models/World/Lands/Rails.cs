using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>Three tracks side by side, six tiles wide. The side tracks lie where the side lanes run, so that all six tiles differ.</summary>
public sealed class Rails : FlatTiles
{
    const int Lane = 27;
    const int Gauge = 9;
    const int Sleeper = 12;
    const int Tiles = 6;

    protected override void Pieces()
    {
        for (var i = 0; i < Tiles; i++)
        {
            var left = (i - Tiles / 2) * 16;
            Sprite($"rail_{i}", () => new Picture(16, 16).Paint((x, y) => Track((int)x + left, (int)y)));
        }
    }

    /// <param name="x">Measured from the middle of the road.</param>
    static Ink? Track(int x, int y)
    {
        foreach (var middle in (ReadOnlySpan<int>)[-Lane, 0, Lane])
        {
            var beside = Math.Abs(x - middle);
            // The side tracks look neglected: darker steel and darker wood.
            var (iron, wood) = middle == 0 ? (Steel, 1) : (DarkSteel, 0);
            if (beside == Gauge)
                return iron[
                    middle != 0 ? 3
                    : y % 8 == 3 ? 5
                    : 4
                ];
            if (beside == Gauge + 1)
                return iron[1];
            if (beside <= Sleeper && y % 8 is >= 2 and <= 4)
                return Bark[
                    y % 8 == 2 ? 3 + wood
                    : y % 8 == 4 ? 1
                    : 2 + wood
                ];
        }
        return null;
    }
}
