using System.Globalization;

namespace Emberway;

/// <summary>Numbers as the player reads them, and the colours around them.</summary>
public static partial class AttribAdditions
{
    public static readonly Color GREEN = new(0, 1, 0, 1);
    public static readonly Color RED = new(1, 0, 0, 1);

    /// <summary>The value of an attribute, or one of a kind of its own.</summary>
    public static string GetAttribValueString(Attrib attribute, float value, Addon? ownKind, bool wrap, bool plus)
    {
        var addon = ownKind ?? addons.GetValueOrDefault(attribute);
        var text = addon is null ? WithoutZeros(Format(value, "0.0"), ".0") : Format(value, addon);
        if (plus && value > 0)
            text = "+" + text;
        if (wrap)
            text = WrapInColor(text, addon?.color ?? GREEN);
        return text.Replace(" ", "");
    }

    static string Format(float value, Addon addon)
    {
        var number = addon.attribType switch
        {
            Type.FlatOneD or Type.FlatTwoD => value * 100,
            Type.Percent100OneD or Type.Percent100NoD => value / 100,
            _ => value,
        };
        var text = Format(number, addon.modifier);
        return addon.attribType switch
        {
            Type.FlatOneD or Type.Percent100OneD or Type.Percent1OneD => WithoutZeros(text, ".0"),
            Type.FlatTwoD or Type.Percent1TwoD => WithoutZeros(text, ".00"),
            Type.SecondsOneD => WithoutZeros(text, ".0") + "s",
            Type.SecondsTwoD => WithoutZeros(text, ".00") + "s",
            Type.SecondsNoD => text + "s",
            _ => text,
        };
    }

    static string Format(float value, string format) => value.ToString(format, CultureInfo.InvariantCulture);

    static string WithoutZeros(string text, string zeros) => text.Replace(zeros, "");

    public static string WrapInColor(string text, Color color) => WrapInHexColor(text, ColorToHex(color));

    public static string WrapInHexColor(string text, string hexColor) => $"[{hexColor}]{text}[-]";

    public static string ColorToHex(Color color) => color.RGBHex();

    public static Color HexToColor(string hex) => Color.TryParseHex(hex, out var color) ? color : Color.White;

    /// <summary>The number of a piece that is being looked at, red or green beside the one that is worn.</summary>
    public static string GetFinalComparedVal(int equipped, int selected) => selected == equipped
        ? selected.ToCommaString()
        : WrapInColor(selected.ToCommaString(), selected < equipped ? RED : GREEN);
}
