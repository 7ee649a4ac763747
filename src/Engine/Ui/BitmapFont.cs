using System.Buffers.Text;
using System.Text.Json;

namespace Emberway.Engine;

/// <summary>A pixel font of one size. The letters' sizes and positions are read at once, the pixels when the first letter is drawn.</summary>
public sealed class BitmapFont
{
    const string Folder = "Fonts/";

    readonly Dictionary<int, Glyph> glyphs;
    readonly HashSet<int> missing = [];
    readonly Texture sheet;
    byte[]? ink;
    BitmapFont[]? others;

    BitmapFont(string name, Texture sheet, int size, int lineHeight, int ascent, Dictionary<int, Glyph> glyphs)
    {
        Name = name;
        this.sheet = sheet;
        Size = size;
        LineHeight = lineHeight;
        Ascent = ascent;
        this.glyphs = glyphs;
        CapHeight = glyphs.TryGetValue('0', out var digit) ? -digit.Top : ascent;
    }

    /// <param name="Left">The distance from the pen to the letter's left edge.</param>
    /// <param name="Top">The distance from the baseline down to the letter's top edge, so it is mostly negative.</param>
    public readonly record struct Glyph(short X, short Y, short Width, short Height, short Left, short Top, short Advance);

    public string Name { get; }

    public int Size { get; }

    public int LineHeight { get; }

    /// <summary>The distance from a line's top to its baseline.</summary>
    public int Ascent { get; }

    /// <summary>The height of a capital letter or a digit, which is used to centre a line vertically.</summary>
    public int CapHeight { get; }

    /// <summary>Returns a question mark for a letter that the font lacks, and reports it once.</summary>
    public Glyph Find(int code)
    {
        if (glyphs.TryGetValue(code, out var glyph))
            return glyph;
        if (missing.Add(code))
            Log.Warning($"The font {Name} has no letter U+{code:X4}");
        return glyphs.GetValueOrDefault('?');
    }

    public bool Has(int code) => glyphs.ContainsKey(code);

    /// <summary>The next smaller plain font, for text that has to fit.</summary>
    public BitmapFont? Smaller => Others.LastOrDefault(font => font.Size < Size && !font.Name.Contains('_'));

    /// <summary>The font closest to a size: this one or another plain one, scaled by whole numbers so that pixels stay square.</summary>
    public (BitmapFont Font, int Scale) InSize(int size)
    {
        var best = (Font: this, Scale: Math.Max(1, (int)MathF.Round((float)size / Size)));
        // A bold font has no alternatives, because the others aren't bold.
        if (Name.Contains('_'))
            return best;
        foreach (var font in Others)
        {
            var scale = Math.Max(1, (int)MathF.Round((float)size / font.Size));
            if (!font.Name.Contains('_') && Math.Abs(font.Size * scale - size) < Math.Abs(best.Font.Size * best.Scale - size))
                best = (font, scale);
        }
        return best;
    }

    /// <summary>All fonts from the smallest up.</summary>
    BitmapFont[] Others => others ??= [.. Resources.LoadAll<BitmapFont>(Folder.TrimEnd('/')).OrderBy(font => font.Size)];

    internal bool Ink(in Glyph glyph, int x, int y)
    {
        if (x < 0 || y < 0 || x >= glyph.Width || y >= glyph.Height)
            return false;
        ink ??= ReadInk();
        return (ink[(glyph.Y + y) * ((sheet.Width + 7) / 8) + (glyph.X + x) / 8] & 0x80 >> (glyph.X + x) % 8) != 0;
    }

    /// <summary>One bit for each pixel: otherwise the sheets of all languages would need too much memory.</summary>
    byte[] ReadInk()
    {
        if (Resources.TryFind(sheet.Name + ".png", out var file) && Png.ReadLetters(file) is { } letters)
            return letters;
        var (data, stride) = (sheet.Pixels.Data, (sheet.Width + 7) / 8);
        var bits = new byte[stride * sheet.Height];
        for (var i = 0; i < sheet.Width * sheet.Height; i++)
        {
            if (data[i * 4 + 3] != 0)
                bits[i / sheet.Width * stride + i % sheet.Width / 8] |= (byte)(0x80 >> i % sheet.Width % 8);
        }
        sheet.DropPixels();
        return bits;
    }

    /// <summary>Templates can write "title" for "Fonts/title".</summary>
    internal static BitmapFont? Load(string path)
    {
        if (!path.StartsWith(Folder, StringComparison.Ordinal))
            return Resources.Load<BitmapFont>(Folder + path);
        var file = path + ".json";
        if (!Resources.TryFind(file, out var fullPath))
            return null;
        var sheet = Resources.Load<Texture>(path) ?? throw new ContentException(file, 0, "the picture beside it is missing");
        try
        {
            return Read(path[Folder.Length..], sheet, File.ReadAllBytes(fullPath));
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException or OverflowException)
        {
            throw new ContentException(file, 0, error.Message);
        }
    }

    /// <summary>Read token by token, because a sheet lists about thirty thousand letters.</summary>
    internal static BitmapFont Read(string name, Texture sheet, ReadOnlySpan<byte> json)
    {
        int size = 0,
            lineHeight = 0,
            ascent = 0;
        var glyphs = new Dictionary<int, Glyph>(json.Length / 24);
        var reader = new Utf8JsonReader(json);
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var key = reader.GetString();
            reader.Read();
            switch (key)
            {
                case "size":
                    size = reader.GetInt32();
                    break;
                case "lineHeight":
                    lineHeight = reader.GetInt32();
                    break;
                case "ascent":
                    ascent = reader.GetInt32();
                    break;
                case "glyphs":
                    ReadGlyphs(ref reader, glyphs, sheet);
                    break;
                default:
                    reader.Skip();
                    break;
            }
        }
        return new BitmapFont(name, sheet, size, lineHeight, ascent, glyphs);
    }

    static void ReadGlyphs(ref Utf8JsonReader reader, Dictionary<int, Glyph> glyphs, Texture sheet)
    {
        Span<short> numbers = stackalloc short[7];
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            if (!Utf8Parser.TryParse(reader.ValueSpan, out int code, out _))
                throw new FormatException($"\"{reader.GetString()}\" is no letter's number");
            reader.Read();
            foreach (ref var number in numbers)
            {
                reader.Read();
                number = reader.GetInt16();
            }
            reader.Read();
            var glyph = new Glyph(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4], numbers[5], numbers[6]);
            if (glyph.X < 0 || glyph.Y < 0 || glyph.X + glyph.Width > sheet.Width || glyph.Y + glyph.Height > sheet.Height)
                throw new FormatException($"letter {code} doesn't lie in the picture");
            glyphs[code] = glyph;
        }
    }
}
