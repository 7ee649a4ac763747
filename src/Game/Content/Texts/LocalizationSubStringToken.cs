namespace Emberway;

/// <summary>A placeholder in a text and its replacement.</summary>
public sealed class LocalizationSubStringToken(string token, string value)
{
    public string token = token;
    public string value = value;

    public string Replace(string localizedLine) => token.Length == 0 ? localizedLine : localizedLine.Replace(token, value);

    /// <summary>Pairs of token and value. An odd number of texts gives no pairs.</summary>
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
