namespace Emberway.Forge;

/// <summary>Draws the pictures of several works side by side on grass, enlarged, so that they can be judged by eye.</summary>
public static class ContactSheet
{
    const int Widest = 1920;
    static readonly Ink[] Ground = [0x5f8a4e, 0x588248];

    /// <param name="zoom">The number of screen pixels for each pixel of the art.</param>
    public static void Write(IEnumerable<Work> works, string path, int zoom = 4)
    {
        var strips = works.SelectMany(Show).ToList();
        if (strips.Count == 0)
            throw new ForgeException("there is nothing to show");
        var letters = BdfFont.Read(Project.File("content/fonts/Galmuri7.bdf")).ToDictionary(glyph => glyph.Code);
        var rows = strips.SelectMany(strip => Rows(strip, Widest / zoom).Prepend(Label(strip.Name, letters))).ToList();
        var picture = new Picture(Math.Max(32, rows.Max(row => row.Width)), rows.Sum(row => row.Height));
        picture.Paint((x, y) => Ground[((int)x / 16 + (int)y / 16) % 2]);
        var top = 0;
        foreach (var row in rows)
        {
            picture.Stamp(row, 0, top);
            top += row.Height;
        }
        var big = new Picture(picture.Width * zoom, picture.Height * zoom);
        big.Paint((x, y) => picture[(int)x / zoom, (int)y / zoom]);
        File.WriteAllBytes(path, Png.Colour(big));
    }

    // A single layer of the hero is hard to judge, so it is shown together with the others.
    static IEnumerable<Strip> Show(Work work) =>
        work switch
        {
            HeroLayer layer => [HeroShow.With(layer)],
            HeroClips => HeroShow.Clips(),
            _ => work.Show(Workshop.MakeOne(work)),
        };

    static Picture Label(string text, Dictionary<int, Glyph> letters)
    {
        var label = new Picture(text.Length * 8, 10);
        var pen = 2;
        foreach (var letter in text)
        {
            var glyph = letters[letter];
            for (var y = 0; y < glyph.Height; y++)
            {
                for (var x = 0; x < glyph.Width; x++)
                {
                    if (glyph.Ink(x, y))
                        label[pen + glyph.Left + x, 8 - glyph.Bottom - glyph.Height + y] = Ink.White;
                }
            }
            pen += glyph.Advance;
        }
        return label;
    }

    // All frames of a strip use the same cell size: the smallest that holds every frame around its pivot.
    static List<Picture> Rows(Strip strip, int widest)
    {
        int left = 0,
            up = 0,
            right = 1,
            down = 1;
        foreach (var picture in strip.Pictures)
        {
            var (x, y, width, height) = picture.Bounds();
            left = Math.Max(left, picture.PivotX - x);
            up = Math.Max(up, picture.PivotY - y);
            right = Math.Max(right, x + width - picture.PivotX);
            down = Math.Max(down, y + height - picture.PivotY);
        }
        var (cellWidth, cellHeight) = (left + right + 4, up + down + 4);
        var columns = Math.Clamp(widest / cellWidth, 1, strip.Pictures.Count);
        var rows = new List<Picture>();
        foreach (var part in strip.Pictures.Chunk(columns))
        {
            var row = new Picture(cellWidth * columns, cellHeight);
            for (var i = 0; i < part.Length; i++)
                row.Stamp(part[i], i * cellWidth + 2 + left - part[i].PivotX, 2 + up - part[i].PivotY);
            rows.Add(row);
        }
        return rows;
    }
}
