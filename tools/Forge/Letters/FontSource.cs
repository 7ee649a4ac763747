namespace Emberway.Forge;

public sealed record FontSource(string File, bool Bold = false)
{
    public IEnumerable<Glyph> Read(string folder)
    {
        var path = Path.Combine(folder, File);
        var glyphs = Path.GetExtension(File) == ".bdf" ? BdfFont.Read(path) : DrawnFont.Read(path);
        return Bold ? glyphs.Select(glyph => glyph.Bold()) : glyphs;
    }
}
