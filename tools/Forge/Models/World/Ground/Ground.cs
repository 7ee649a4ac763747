namespace Emberway.Forge;

/// <summary>
/// The base class for the grounds of the road and the land. A ground is drawn as one seamless field of 8 x 8 tiles, and again for every way in which
/// it can end inside a tile: "edge_5" covers the corners whose bits are set (1 lower left, 2 lower right, 4 upper left, 8 upper right). Each tile is
/// cut from its own place in the field, so that neighbouring tiles differ.
/// </summary>
public abstract class Ground : Work
{
    protected const int Size = 128;
    const int TileSize = 16;
    const int Whole = 15;

    protected abstract int Seed { get; }

    protected Noise Noise => field ??= new Noise(Seed, Size);

    /// <summary>The number of frames; more than one for an animated ground.</summary>
    protected virtual int Frames => 1;

    /// <summary>How far the border deviates from a straight line, as a fraction of a tile.</summary>
    protected virtual float Ragged => 0.62f;

    /// <summary>The height in pixels of the ground's side, which is visible where the ground ends towards the viewer.</summary>
    protected virtual int Thickness => 3;

    /// <summary>How far single blades or crumbs reach over the border, as a fraction of a tile.</summary>
    protected virtual float Fringe => 0;

    /// <summary>
    /// The colour of the ground's side at a depth below its upper edge; none for a ground that lies flat on another one, like a stain.
    /// </summary>
    protected virtual Ink Side(int depth, int x, int y) => Ink.None;

    /// <param name="rim">The distance from the border: 0 at the border, 1 from a quarter of a tile on.</param>
    protected abstract Ink Floor(int x, int y, float rim, int frame);

    string Id => string.Concat(Name.Select((letter, i) => char.IsUpper(letter) && i > 0 ? "_" + letter : letter.ToString())).ToLowerInvariant();

    public override void Make(Outputs outputs)
    {
        var palette = new Palette(Id);
        Moods.AddTo(palette);
        var sheet = new Sheet($"Sprites/world/ground/{Id}", palette);
        for (var frame = 0; frame < Frames; frame++)
        {
            var number = frame;
            sheet.Add(Frames == 1 ? "whole" : $"whole_{frame}", new Picture(Size, Size).Paint((x, y) => Floor((int)x, (int)y, 1, number)));
        }
        for (var corners = 1; corners < Whole; corners++)
            sheet.Add($"edge_{corners}", Edge(corners));
        sheet.Write(outputs);
        palette.Write(outputs);
        outputs.Strips.Add(new Strip(Name, [Sample()]));
    }

    Picture Edge(int corners)
    {
        var picture = new Picture(Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
                picture[x, y] = EdgePixel(corners, x, y);
        }
        return picture;
    }

    Ink EdgePixel(int corners, int x, int y)
    {
        var cover = Cover(corners, x, y, 0);
        if (cover > 0)
            return Floor(x, y, Math.Clamp(cover * 3.2f, 0, 1), 0);
        for (var depth = 1; depth <= Thickness; depth++)
        {
            if (Cover(corners, x, y, depth) > 0)
                return Side(depth, x, y);
        }
        // A thin line of the side is also visible to the left and right.
        return Cover(corners, x, y, 0) > -0.05f ? Side(Thickness, x, y) : Ink.None;
    }

    /// <summary>Above 0 where the ground lies; the value grows with the distance from the border.</summary>
    float Cover(int corners, int x, int y, int above)
    {
        var u = (x % TileSize + 0.5f) / TileSize;
        var v = 1 - (y % TileSize + 0.5f - above) / TileSize;
        var low = (corners & 1) * (1 - u) + (corners >> 1 & 1) * u;
        var high = (corners >> 2 & 1) * (1 - u) + (corners >> 3 & 1) * u;
        var wander = Noise.At(x, y - above, 10) * 0.5f + Noise.At(x, y - above, 23) * 0.3f + Noise.At(x, y - above, 46) * 0.2f - 0.5f;
        var blade = Noise.At(x, y - above, 64, 32) - 0.5f;
        return low + (high - low) * Math.Clamp(v, 0, 1) - 0.5f + wander * Ragged + blade * Fringe;
    }

    /// <summary>A sample for the contact sheet: an island with a lake in it.</summary>
    Picture Sample()
    {
        const int tiles = 12;
        var map = new[]
        {
            "............",
            "...######...",
            "..########..",
            "..###..####.",
            ".###....###.",
            ".####..####.",
            ".##########.",
            "..########..",
            "...#####....",
            ".#...##..##.",
            ".##.....##..",
            "............",
        };
        var picture = new Picture(tiles * TileSize, tiles * TileSize);
        for (var y = 0; y < tiles - 1; y++)
        {
            for (var x = 0; x < tiles - 1; x++)
            {
                int At(int i, int j) => map[y + j][x + i] == '#' ? 1 : 0;
                var corners = At(0, 1) | At(1, 1) << 1 | At(0, 0) << 2 | At(1, 0) << 3;
                for (var j = 0; j < TileSize && corners > 0; j++)
                {
                    for (var i = 0; i < TileSize; i++)
                    {
                        var (px, py) = ((x * TileSize + i) % Size, (y * TileSize + j) % Size);
                        picture[x * TileSize + i + 8, y * TileSize + j + 8] = corners == Whole ? Floor(px, py, 1, 0) : EdgePixel(corners, px, py);
                    }
                }
            }
        }
        return picture;
    }

    /// <summary>Large soft patches whose borders are drawn in short upright strokes, as grass is.</summary>
    protected float Patches(int x, int y)
    {
        var stroke = y + Noise.Dot(x, y / 4, Size) * 5;
        return Noise.At(x, stroke, 4, 5) * 0.65f + Noise.At(x, stroke, 11, 13) * 0.35f;
    }

    /// <summary>Scatters a small drawing, at most one in each square. Returns the drawing's letter at this pixel, or a space.</summary>
    protected char Sprinkled(int x, int y, int square, float share, string[] rows)
    {
        var chance = Noise.Dot(x / square, y / square, Size + square);
        if (chance > share)
            return ' ';
        var u = x % square - (int)(chance * 9973) % (square - rows[0].Length + 1);
        var v = y % square - (int)(chance * 5779) % (square - rows.Length + 1);
        return v >= 0 && v < rows.Length && u >= 0 && u < rows[v].Length ? rows[v][u] : ' ';
    }

    protected static int Wrap(int value) => (value % Size + Size) % Size;
}
