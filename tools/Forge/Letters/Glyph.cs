namespace Emberway.Forge;

/// <summary>
/// One letter: its rows of pixels from the top, with the lowest bit leftmost, and its position relative to the pen on the baseline.
/// </summary>
public sealed record Glyph(int Code, int Advance, int Left, int Bottom, int Width, int Height, ulong[] Rows)
{
    public bool Ink(int x, int y) => (Rows[y] >> x & 1) != 0;

    /// <summary>
    /// Makes the letter bold by drawing it twice, one pixel apart, without closing gaps of one pixel. For scripts that have no bold font.
    /// </summary>
    public Glyph Bold() =>
        Width == 0 ? this : this with { Advance = Advance + 1, Width = Width + 1, Rows = Array.ConvertAll(Rows, row => row | row << 1 & ~(row >> 1)) };
}
