/*
 * Turns a font and a character into a sprite name, such as dmg7_5 for a 5 in the Critical font.
 * OnEnable fills both lookups from the data list; until it has run, GetDigitSprite and GetSpacing
 * find no font and give their fallbacks.
 */
namespace Emberway;

public class DamageNumberData : OrvData
{
    public float jumpTime = 1;
    public float jumpHeight = 0.1f;
    public float jumpXOffset = 0.1f;
    public DamageNumberFont[] data = [];

    // The sprites of floating numbers, by font and character.

    const string Characters = "0123456789!+-";

    readonly Dictionary<DamageFontType, DamageNumberFont> dmgFontData = [];
    readonly Dictionary<DamageFontType, Dictionary<char, string>> fontStrings = [];

    protected override void OnEnable()
    {
        foreach (var font in data)
        {
            // The first entry of a font type wins. Skipping a later one also keeps the Add below
            // from throwing on a duplicate key.
            if (!dmgFontData.TryAdd(font.fontType, font))
                continue;
            var digits = new Dictionary<char, string>();
            PopulateDictionary($"{(int)font.fontType}", digits);
            fontStrings.Add(font.fontType, digits);
        }
    }

    /// <param name="type">The font's number.</param>
    static void PopulateDictionary(string type, Dictionary<char, string> dic)
    {
        foreach (var character in Characters)
            dic[character] = $"dmg{type}_{character}";
        // These two have words in their sprite names instead of the character itself.
        dic['.'] = $"dmg{type}_dot";
        dic[','] = $"dmg{type}_comma";
    }

    /// <summary>Empty for a font that isn't there, none for a character that the font lacks.</summary>
    public string? GetDigitSprite(DamageFontType fontType, char digit) =>
        fontStrings.TryGetValue(fontType, out var digits) ? digits.GetValueOrDefault(digit) : "";

    /// <summary>
    /// A font that isn't listed gets the default spacing of a new DamageNumberFont, 9.
    /// </summary>
    public float GetSpacing(DamageFontType fontType) => dmgFontData.GetValueOrDefault(fontType)?.spacing ?? new DamageNumberFont().spacing;
}
