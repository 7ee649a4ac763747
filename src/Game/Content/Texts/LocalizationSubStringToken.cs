namespace Emberway;

/// <summary>A placeholder of a text and what takes its place.</summary>
public sealed class LocalizationSubStringToken(string token, string value)
{
    public string token = token;
    public string value = value;

    public string Replace(string localizedLine) => token.Length == 0 ? localizedLine : localizedLine.Replace(token, value);

    /// <summary>Token, value, token, value ... An odd number of texts gives no pairs at all.</summary>
    public static List<LocalizationSubStringToken> CreateFromStringPairs(params IReadOnlyList<string> strings)
    {
        var pairs = new List<LocalizationSubStringToken>();
        if (strings.Count % 2 != 0)
            return pairs;
        for (var i = 0; i < strings.Count; i += 2)
            pairs.Add(new LocalizationSubStringToken(strings[i], strings[i + 1]));
        return pairs;
    }
}
