using System.Text.Json;
using System.Text.RegularExpressions;
using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every clip of an effect is named by something in the content that plays it.</summary>
public sealed partial class EffectsAreShown : Rule
{
    const string Folder = "Animations/effects";

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var played = (
            from file in Directory.EnumerateFiles(Path.Combine(Root, "content"), "*", SearchOption.AllDirectories)
            where Path.GetExtension(file) is ".json" or ".txt" or ".xml"
            from match in InContent().Matches(File.ReadAllText(file))
            select match.Value
        ).ToHashSet();
        return from name in Resources.Names(Folder)
            from clip in JsonDocument.Parse(Resources.ReadText($"{Folder}/{name}.clips.json")!).RootElement.EnumerateObject()
            let path = $"{Folder}/{name}/{clip.Name}"
            where !played.Contains(path)
            select $"{path}: nothing plays it";
    }

    [GeneratedRegex(Folder + @"/\w+/\w+")]
    private static partial Regex InContent();
}
