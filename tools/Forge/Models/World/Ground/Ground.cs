namespace Emberway.Forge;

/// <summary>
/// A ground that the road is laid with, drawn as one seamless field of 8 x 8 tiles, and once more for every way in which it
/// can end inside a tile: "edge_5" covers the corners whose bits are set (1 lower left, 2 lower right, 4 upper left, 8 upper
/// right). Each tile is cut from its own place of the field, so nothing repeats from tile to tile.
/// </summary>
public abstract class Ground : Work
{
    protected const int Size = 128;
    private const int TileSize = 16;
    private const int Whole = 15;

    protected abstract int Seed { get; }

    protected Noise Noise => field ??= new Noise(Seed, Size);

    /// <summary>Moving grounds have several frames.</summary>
    protected virtual int Frames => 1;

    /// <summary>How far its border wanders, as a part of a tile.</summary>
    protected virtual float Ragged => 0.62f;

    /// <summary>How many pixels of its side are seen where it ends towards the viewer.</summary>
    protected virtual int Thickness => 3;

    /// <summary>How far single blades or crumbs reach over its border, as a part of a tile.</summary>
    protected virtual float Fringe => 0;

    /// <summary>What shows there, from the top; nothing for a ground that only lies on another as a stain.</summary>
    protected virtual Ink Side(int depth, int x, int y) => Ink.None;

    /// <param name="rim">How near the border is: 0 at the border, 1 a tile's quarter away and further.</param>
    protected abstract Ink Floor(int x, int y, float rim, int frame);

    private string Id => string.Concat(Name.Select((letter, i) => char.IsUpper(letter) && i > 0 ? "_" + letter : letter.ToString())).ToLowerInvariant();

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

    private Picture Edge(int corners)
    {
        var picture = new Picture(Size, Size);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
                picture[x, y] = EdgePixel(corners, x, y);
        }
        return picture;
    }

    private Ink EdgePixel(int corners, int x, int y)
    {
        var cover = Cover(corners, x, y, 0);
        if (cover > 0)
            return Floor(x, y, Math.Clamp(cover * 3.2f, 0, 1), 0);
        for (var depth = 1; depth <= Thickness; depth++)
        {
            if (Cover(corners, x, y, depth) > 0)
                return Side(depth, x, y);
        }
        // A hair of its side also shows to the left and right.
        return Cover(corners, x, y, 0) > -0.05f ? Side(Thickness, x, y) : Ink.None;
    }

    /// <summary>Above 0 where the ground lies; the value grows with the distance from the border.</summary>
    private float Cover(int corners, int x, int y, int above)
    {
        var u = (x % TileSize + 0.5f) / TileSize;
        var v = 1 - (y % TileSize + 0.5f - above) / TileSize;
        var low = (corners & 1) * (1 - u) + (corners >> 1 & 1) * u;
        var high = (corners >> 2 & 1) * (1 - u) + (corners >> 3 & 1) * u;
        var wander = Noise.At(x, y - above, 10) * 0.5f + Noise.At(x, y - above, 23) * 0.3f + Noise.At(x, y - above, 46) * 0.2f - 0.5f;
        var blade = Noise.At(x, y - above, 64, 32) - 0.5f;
        return low + (high - low) * Math.Clamp(v, 0, 1) - 0.5f + wander * Ragged + blade * Fringe;
    }

    /// <summary>An island and a lake in it, for the eye.</summary>
    private Picture Sample()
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

    /// <summary>A small drawing here and there, one a square at most: the letter at this pixel, or a blank.</summary>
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
