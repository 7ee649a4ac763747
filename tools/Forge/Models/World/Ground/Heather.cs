/*
 * Shades heather as rounded cushions, with a few green ones among them.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Blooming heather in dense cushions.</summary>
public sealed class Heather : Ground
{
    protected override int Seed => 73;

    protected override float Ragged => 0.75f;

    protected override float Fringe => 0.45f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        // Each column is shifted by its own amount, renewed every three rows, which frays the
        // cushions into short upright strokes.
        var cushion = Noise.PlotAt(x, y + Noise.Dot(x, y / 3, Size) * 3, 10, 13, 0.8f);
        if (rim < 0.15f)
            return Ling[2];
        if (cushion.Chance < 0.12f)
            return DeepTurf[cushion.Lit > 0 ? 4 : 2];
        var tone =
            cushion.Lit > 1 ? 4
            : cushion.Lit > -3.4f ? 3
            : 2;
        // Blossoms appear only on the lit side of a cushion, as flecks two pixels high.
        return Ling[tone == 4 && Noise.Dot(x, y / 2, Size) > 0.76f ? 5 : tone];
    }

    protected override Ink Side(int depth, int x, int y) => depth < 3 ? Ling[1] : DeepTurf[1];
}
