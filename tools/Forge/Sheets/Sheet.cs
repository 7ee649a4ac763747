/*
 * Collects named pictures and writes them as one packed PNG plus a JSON file that tells where each
 * sprite lies. Sprites go in through Add; Write then crops them, merges equal crops, lets Packer
 * place them and stamps them onto a page. With a palette, turning the page into columns also gives
 * new ramps their places in that palette, so Palette.Write has to run after Sheet.Write, as it
 * does in SpriteWork.Make. The first sprite sets the frame size and pivot against which the others
 * are described.
 */
using System.Text.Json;

namespace Emberway.Forge;

/// <summary>
/// Many sprites in one picture, trimmed, with identical ones stored once. With a palette its pixels are palette columns, without one they are
/// colours.
/// </summary>
public sealed class Sheet(string path, Palette? palette = null)
{
    readonly record struct Entry(string Name, Picture Picture, Border Border);

    readonly List<Entry> entries = [];
    readonly HashSet<string> names = [];

    public string Path => path;

    public int Count => entries.Count;

    public Picture this[int index] => entries[index].Picture;

    /// <summary>Returns the sprite's index, which clips may use instead of its name.</summary>
    public int Add(string name, Picture picture, Border border = default)
    {
        if (!names.Add(name))
            throw new ForgeException($"{path} has two sprites named '{name}'");
        entries.Add(new Entry(name, picture, border));
        return entries.Count - 1;
    }

    public void Write(Outputs outputs)
    {
        if (entries.Count == 0)
            throw new ForgeException($"{path} has no sprites");
        var parts = new List<Picture>();
        // Part points into parts and may be shared, but the offset belongs to the sprite: the same
        // figure drawn two pixels further right reuses the part and has an X greater by 2.
        var trims = new (int Part, int X, int Y, int Width, int Height)[entries.Count];
        var known = new Dictionary<string, int>();
        for (var i = 0; i < entries.Count; i++)
        {
            var picture = entries[i].Picture;
            // A sprite with a border is kept whole, so that its size stays the one the border was
            // given for.
            var (x, y, width, height) = entries[i].Border == default ? picture.Bounds() : (0, 0, picture.Width, picture.Height);
            var part = picture.Crop(x, y, width, height);
            var key = Key(part);
            if (!known.TryGetValue(key, out var index))
            {
                known.Add(key, index = parts.Count);
                parts.Add(part);
            }
            trims[i] = (index, x, y, width, height);
        }

        var places = new (int X, int Y)[parts.Count];
        var (pageWidth, pageHeight) = Packer.Pack([.. parts.Select(part => (part.Width, part.Height))], places);
        var page = new Picture(pageWidth, pageHeight);
        for (var i = 0; i < parts.Count; i++)
            page.Stamp(parts[i], places[i].X, places[i].Y);

        // Columns can throw for a colour the palette can't hold; it runs before the first output
        // is added, so a failure leaves nothing of this sheet behind.
        outputs.Add(path + ".png", palette == null ? Png.Colour(page) : Png.Grey(pageWidth, pageHeight, Columns(page)));
        outputs.AddJson(path + ".json", json => Describe(json, trims, places));
    }

    /// <summary>
    /// Builds a text that is equal for equal crops. Ramp and tone are part of it besides the
    /// colour, because two ramps may share a colour and still need different palette columns. The
    /// colour goes in as two characters of 16 bits.
    /// </summary>
    static string Key(Picture part)
    {
        var text = new System.Text.StringBuilder().Append(part.Width).Append(' ');
        for (var y = 0; y < part.Height; y++)
        {
            foreach (var ink in part.Row(y))
                text.Append(ink.Ramp?.Name).Append(ink.Tone).Append((char)(ink.Colour >> 16)).Append((char)ink.Colour);
        }
        return text.ToString();
    }

    /// <summary>
    /// Ramps that the palette doesn't know yet get columns in the order in which they are met, row
    /// by row on the packed page. Empty pixels become column 0.
    /// </summary>
    byte[] Columns(Picture page)
    {
        var columns = new byte[page.Width * page.Height];
        for (var y = 0; y < page.Height; y++)
        {
            var row = page.Row(y);
            for (var x = 0; x < row.Length; x++)
                columns[y * page.Width + x] = palette!.Column(row[x]);
        }
        return columns;
    }

    /// <summary>
    /// Size and pivot are written just where they differ from the first sprite's. If that one is 96
    /// by 96, a second of 96 by 96 gets no "s", and one of 16 by 16 gets "s": [16, 16].
    /// </summary>
    void Describe(Utf8JsonWriter json, (int Part, int X, int Y, int Width, int Height)[] trims, (int X, int Y)[] places)
    {
        var usual = entries[0].Picture;
        json.WriteStartObject();
        if (palette != null)
        {
            json.WriteBoolean("indexed", true);
            json.WriteString("palette", palette.Path);
        }
        Numbers(json, "frame", usual.Width, usual.Height);
        Numbers(json, "pivot", usual.PivotX, usual.PivotY);
        json.WriteStartArray("sprites");
        for (var i = 0; i < entries.Count; i++)
        {
            var (name, picture, border) = entries[i];
            var trim = trims[i];
            var (x, y) = places[trim.Part];
            json.WriteStartObject();
            json.WriteString("n", name);
            Numbers(json, "r", x, y, trim.Width, trim.Height);
            // Without "t" the crop starts at the frame's upper left corner.
            if (trim.X != 0 || trim.Y != 0)
                Numbers(json, "t", trim.X, trim.Y);
            if (picture.Width != usual.Width || picture.Height != usual.Height)
                Numbers(json, "s", picture.Width, picture.Height);
            if (picture.PivotX != usual.PivotX || picture.PivotY != usual.PivotY)
                Numbers(json, "p", picture.PivotX, picture.PivotY);
            if (border != default)
                Numbers(json, "b", border.Left, border.Bottom, border.Right, border.Top);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    static void Numbers(Utf8JsonWriter json, string name, params ReadOnlySpan<int> values)
    {
        json.WriteStartArray(name);
        foreach (var value in values)
            json.WriteNumberValue(value);
        json.WriteEndArray();
    }
}
