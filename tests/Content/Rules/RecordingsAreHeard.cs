using System.Text.RegularExpressions;
using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every recording belongs to a sound that code, content or a clip plays.</summary>
public sealed partial class RecordingsAreHeard : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var played = content
            .Values<SoundFXType>()
            .Where(entry => !entry.Place.StartsWith("audioData.soundFXData", StringComparison.Ordinal))
            .Select(entry => entry.Value)
            .ToHashSet();
        played.UnionWith(from file in SourceFiles from match in Named().Matches(File.ReadAllText(file)) select Enum.Parse<SoundFXType>(match.Groups[1].Value));
        played.UnionWith(
            from file in Directory.EnumerateFiles(Path.Combine(Root, "assets"), "*.clips.json", SearchOption.AllDirectories)
            from match in InClips().Matches(File.ReadAllText(file))
            select (SoundFXType)int.Parse(match.Groups[1].Value)
        );
        var heard = Game.Def.audioData.soundFXData.Where(sound => played.Contains(sound.type)).SelectMany(sound => sound.clipPaths).ToHashSet();
        return Resources.Names("Audio/fx").Select(name => $"Audio/fx/{name}").Where(path => !heard.Contains(path)).Select(path => $"{path}: nothing plays it");
    }

    [GeneratedRegex(@"SoundFXType\.(\w+)")]
    private static partial Regex Named();

    [GeneratedRegex(@"""soundEffect"":\s*(\d+)")]
    private static partial Regex InClips();
}
