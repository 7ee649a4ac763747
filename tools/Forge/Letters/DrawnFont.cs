namespace Emberway.Forge;

/// <summary>
/// Reads letters drawn as text, several side by side: a line of letters, their rows of '#' and '.', an empty line.
/// Rows after a lone '-' lie below the baseline.
/// </summary>
public static class DrawnFont
{
    public static IEnumerable<Glyph> Read(string path)
    {
        foreach (var block in File.ReadAllText(path).Split("\n\n", StringSplitOptions.RemoveEmptyEntries))
        {
            var lines = Array.ConvertAll(block.Split('\n', StringSplitOptions.RemoveEmptyEntries), line =>
                line.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            );
            var baseline = Array.FindIndex(lines, cells => cells is ["-"]);
            var rows = lines.Skip(1).Where(cells => cells is not ["-"]).ToArray();
            var below = baseline < 0 ? 0 : lines.Length - 1 - baseline;
            for (var i = 0; i < lines[0].Length; i++)
                yield return Draw(char.ConvertToUtf32(lines[0][i], 0), Array.ConvertAll(rows, cells => cells[i]), -below);
        }
    }

    private static Glyph Draw(int code, string[] rows, int bottom) =>
        new(code, rows[0].Length + 1, 0, bottom, rows[0].Length, rows.Length, Array.ConvertAll(rows, Bits));

    private static ulong Bits(string row)
    {
        var bits = 0ul;
        for (var x = 0; x < row.Length; x++)
            if (row[x] == '#')
                bits |= 1ul << x;
        return bits;
    }
}
