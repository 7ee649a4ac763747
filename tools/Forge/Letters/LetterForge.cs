namespace Emberway.Forge;

/// <summary>Makes the letter sheets.</summary>
public static class LetterForge
{
    public static void Build(string contentFolder, string assetsFolder)
    {
        var output = Directory.CreateDirectory(Path.Combine(assetsFolder, "Fonts")).FullName;
        Parallel.ForEach(FontRecipe.All, font =>
        {
            var sheet = new LetterSheet(font.Collect(Path.Combine(contentFolder, "fonts")));
            File.WriteAllBytes(Path.Combine(output, font.Name + ".png"), sheet.Png());
            File.WriteAllText(Path.Combine(output, font.Name + ".json"), sheet.Table(font));
        });
    }
}
