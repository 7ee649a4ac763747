using System.Text;

namespace Emberway;

/// <summary>Checks the names that players enter: each character while they type, and the whole name at the end.</summary>
public static class InputFilter
{
    public const int MinValidChars = 2;

    const string WordsFile = "texts/BlockedWords.txt";

    public static readonly List<string> ReservedWords = [];

    static readonly char[] SpecialChars = [' ', '_', '.', '-'];

    static List<string>? badWords;

    /// <summary>Lower case, without spaces; also found inside longer words.</summary>
    public static List<string> BadWords => badWords ??= ReadWords();

    /// <summary>
    /// The character to insert at that position, or '\0' when it isn't allowed. Two separators in a row and a leading separator aren't allowed.
    /// </summary>
    public static char ValidateInput(string text, int pos, char c)
    {
        Audio.PlaySound(SoundFXType.UITypeInput);
        if (!ContainsChar(SpecialChars, c))
            return IsSign(c) ? '\0' : c;
        var before = pos > 0 ? text[Math.Min(pos, text.Length) - 1] : ' ';
        var after = pos < text.Length ? text[pos] : '\n';
        return ContainsChar(SpecialChars, before) || ContainsChar(SpecialChars, after) ? '\0' : c;
    }

    /// <summary>Checks a finished name and returns it in cleaned-up form.</summary>
    public static SubmitResult SubmitInput(string input, out string output)
    {
        output = RemoveWhitespaces(input.Trim());
        if (output.Length > 0 && ContainsChar(SpecialChars, output[^1]))
            output = output[..^1];
        if (output.Length < MinValidChars || !output.Any(char.IsLetter))
            return SubmitResult.InvalidInput;
        var letters = string.Concat(output.Where(c => !char.IsWhiteSpace(c) && !IsSign(c))).ToLowerInvariant();
        if (ReservedWords.Exists(letters.Contains))
            return SubmitResult.ContainsReserved;
        return BadWords.Exists(letters.Contains) ? SubmitResult.ContainsDirty : SubmitResult.Success;
    }

    public static bool ContainsChar(char[] array, char value) => Array.IndexOf(array, value) >= 0;

    /// <summary>Replaces every run of white space by one space.</summary>
    public static string RemoveWhitespaces(string text)
    {
        var kept = new StringBuilder(text.Length);
        foreach (var c in text)
        {
            if (!char.IsWhiteSpace(c))
                kept.Append(c);
            else if (kept.Length == 0 || kept[^1] != ' ')
                kept.Append(' ');
        }
        return kept.ToString();
    }

    [StaticReset]
    public static void Reset() => badWords = null;

    public static bool EndsWith(string text, char value) => text.EndsWith(value);

    static bool IsSign(char c) => char.IsSymbol(c) || char.IsPunctuation(c);

    static List<string> ReadWords()
    {
        var text = Resources.ReadText(WordsFile) ?? throw new ContentException(WordsFile, 0, "the file is missing");
        return [.. text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Where(line => line[0] != '#')];
    }
}
