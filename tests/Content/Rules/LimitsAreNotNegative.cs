using System.Text.Json;
using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>No limit, price, number of things or length of time is negative.</summary>
public sealed partial class LimitsAreNotNegative : Rule
{
    static readonly JsonDocumentOptions options = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    [GeneratedRegex("^(max|num|daily|cooldown)[A-Z]?|(Cost|Time|Seconds|Minutes|Hours|Cooldown)$")]
    private static partial Regex Limits();

    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Root, "content"), "*.json", SearchOption.AllDirectories))
        {
            using var json = JsonDocument.Parse(File.ReadAllText(file), options);
            foreach (var (key, value) in Negative(json.RootElement))
                yield return $"{Path.GetRelativePath(Root, file)}: \"{key}\" is {value}";
        }
    }

    static IEnumerable<(string Key, double Value)> Negative(JsonElement element) =>
        element.ValueKind switch
        {
            JsonValueKind.Array => element.EnumerateArray().SelectMany(Negative),
            JsonValueKind.Object => element
                .EnumerateObject()
                .SelectMany(entry =>
                    entry.Value.ValueKind != JsonValueKind.Number ? Negative(entry.Value)
                    : entry.Value.GetDouble() is < 0 and var value && Limits().IsMatch(entry.Name) ? [(entry.Name, value)]
                    : []
                ),
            _ => [],
        };
}
