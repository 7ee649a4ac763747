using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Tiles of two pale stones that meet at their corners, as in a palace. They differ little, so that monsters stand out.</summary>
public sealed class CourtTiles : Ground
{
    const int Diagonal = 32;

    static readonly Ramp RoseMarble = new("rose marble", 0x6a5058, 0x98807c, 0xae988c, 0xbda998, 0xd4c0aa);

    protected override int Seed => 97;

    protected override float Ragged => 0.2f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.55f)
            return Marble[rim < 0.15f ? 2 : 5];
        var (up, down) = (x + y, x - y + Size);
        var (i, j) = (up / Diagonal, down / Diagonal);
        var stone = (i + j) % 2 == 0 ? Marble : RoseMarble;
        if (up % Diagonal == 0 || down % Diagonal == 0)
            return Noise.At(x, y, 8) > 0.68f ? Mossy[3] : RoseMarble[2];
        var tone = Noise.Dot(i + j, i - j, 2 * Size / Diagonal) < 0.5f ? 3 : 4;
        return stone[tone];
    }

    protected override Ink Side(int depth, int x, int y) => Marble[depth == Thickness ? 1 : 2];
}
