namespace Emberway.Forge;

/// <summary>One letter: its rows of ink from the top, lowest bit leftmost, and its place beside the pen on the baseline.</summary>
public sealed record Glyph(int Code, int Advance, int Left, int Bottom, int Width, int Height, ulong[] Rows)
{
    public bool Ink(int x, int y) => (Rows[y] >> x & 1) != 0;

    /// <summary>Struck twice, one pixel apart, but never over a gap of one pixel: for scripts whose bold nobody drew.</summary>
    public Glyph Bold() =>
        Width == 0 ? this : this with { Advance = Advance + 1, Width = Width + 1, Rows = Array.ConvertAll(Rows, row => row | row << 1 & ~(row >> 1)) };
}
