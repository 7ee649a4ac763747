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
            if (!dmgFontData.TryAdd(font.fontType, font))
                continue;
            var digits = Characters.ToDictionary(character => character, character => $"dmg{(int)font.fontType}_{character}");
            digits['.'] = $"dmg{(int)font.fontType}_dot";
            fontStrings.Add(font.fontType, digits);
        }
    }

    /// <summary>Empty for a font that isn't there, none for a character that the font lacks.</summary>
    public string? GetDigitSprite(DamageFontType fontType, char digit) =>
        fontStrings.TryGetValue(fontType, out var digits) ? digits.GetValueOrDefault(digit) : "";

    public float GetSpacing(DamageFontType fontType) => dmgFontData.GetValueOrDefault(fontType)?.spacing ?? new DamageNumberFont().spacing;
}
