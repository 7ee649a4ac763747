/*
 * Paints each pixel by the leaf it falls in: dark at the rim and where leaves meet, otherwise in a
 * tone drawn once per leaf and raised by one on the lit side.
 */
namespace Emberway.Forge;

/// <summary>A bed of nettles, leaf over leaf.</summary>
public sealed class Nettles : Ground
{
    protected override int Seed => 79;

    protected override float Fringe => 0.6f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var leaf = Noise.PlotAt(x, y, 18, 20, 0.9f);
        if (rim < 0.15f || leaf.Gap < 1)
            return SceneryRamps.Ivy[1];
        var tone =
            leaf.Chance < 0.3f ? 2
            : leaf.Chance < 0.8f ? 3
            : 4;
        return SceneryRamps.Ivy[leaf.Lit > 1.2f ? tone + 1 : tone];
    }

    protected override Ink Side(int depth, int x, int y) => SceneryRamps.Ivy[depth == 1 && x % 3 == 0 ? 2 : 0];
}
