/*
 * Paints boards 8 pixels high that run along x, each with its own tint, which also shifts its end
 * joints. Joints and rim return before the grain is worked out.
 */
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>Boards across a brook, worn in the middle, with a gap here and there.</summary>
public sealed class Planks : Ground
{
    const int Board = 8;

    protected override int Seed => 61;

    protected override float Ragged => 0.05f;

    protected override int Thickness => 5;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var board = y / Board;
        var tint = Noise.Dot(board, 2, Size);
        var v = y % Board;
        // A joint comes every 64 pixels, so 2 and 62 below lie two pixels to either side of it.
        var butt = (x + (int)(tint * Size)) % 64;
        if (v == Board - 1 || butt == 0)
            return Bark[2];
        if (rim < 0.1f)
            return Bark[1];
        var tone = tint < 0.7f ? 3 : 4;
        if (v == 0 && tone == 3)
            tone++;
        // Subtracting from 7 swaps tones 3 and 4, so the grain shows on both kinds of board.
        if (v is > 1 and < 5 && Noise.At(x, y, 6, Size) > 0.8f)
            tone = 7 - tone;
        // Nails where two boards meet.
        if (v is 2 or 5 && butt is 2 or 62)
            return Bark[2];
        return Bark[Math.Clamp(tone, 1, 5)];
    }

    protected override Ink Side(int depth, int x, int y) => depth <= 2 ? Bark[2] : Bark[depth == 5 ? 0 : 1];
}
