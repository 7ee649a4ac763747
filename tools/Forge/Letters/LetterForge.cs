namespace Emberway.Forge;

/// <summary>Makes the sheets of letters for all fonts.</summary>
public sealed class LetterForge : Work
{
    const string Folder = "content/fonts";

    public override IEnumerable<string> Inputs => FontRecipe.All.SelectMany(font => font.Sources).Select(source => $"{Folder}/{source.File}").Distinct();

    public override void Make(Outputs outputs)
    {
        var sheets = new LetterSheet[FontRecipe.All.Length];
        Parallel.For(0, sheets.Length, i => sheets[i] = new LetterSheet(FontRecipe.All[i].Collect(Project.File(Folder))));
        for (var i = 0; i < sheets.Length; i++)
        {
            var font = FontRecipe.All[i];
            outputs.Add($"Fonts/{font.Name}.png", sheets[i].Png());
            outputs.Add($"Fonts/{font.Name}.json", System.Text.Encoding.UTF8.GetBytes(sheets[i].Table(font)));
        }
    }
}
