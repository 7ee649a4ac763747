using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>Boards across a brook, worn in the middle, with a gap here and there.</summary>
public sealed class Planks : Ground
{
    private const int Board = 8;

    protected override int Seed => 61;

    protected override float Ragged => 0.05f;

    protected override int Thickness => 5;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var board = y / Board;
        var tint = Noise.Dot(board, 2, Size);
        var v = y % Board;
        if (v == Board - 1)
            return Bark[0];
        if (rim < 0.1f)
            return Bark[1];
        var tone = tint < 0.35f ? 2 : 3;
        if (v == 0)
            tone++;
        if (Noise.At(x, board * 13, 8) > 0.66f && v is 3 or 4)
            tone--;
        // Two nails where the beams run.
        if (v == 3 && x % 64 is 10 or 53)
            return Bark[0];
        return Wood[Math.Clamp(tone, 1, 5)];
    }

    protected override Ink Side(int depth, int x, int y) => depth <= 2 ? Bark[2] : Bark[depth == 5 ? 0 : 1];
}
