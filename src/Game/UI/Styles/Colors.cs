using System.Globalization;

namespace Emberway;

/// <summary>Colours that are used in code, and helpers for colour markup such as "[ff0000]red[-]".</summary>
public static class Colors
{
    /// <summary>The opacity of the dark background behind a window.</summary>
    public const float BG_DIM_ALPHA = 0.75f;

    public const string HEX_Red = "e73c3c";
    public const string HEX_Green = "4ce84c";
    public const string HEX_Blue = "0099f2";
    public const string HEX_Yellow = "FFFF00";
    public const string HEX_RedCantUse = "EC5555";

    /// <summary>Colours by rarity.</summary>
    public static readonly IReadOnlyList<string> HEX_Rarity = ["FFFFFF", "0099f2", "fad213", "db80ff", "eb5409", "3de830"];

    public static readonly Color NORMAL_COLOR = Color.White;
    public static readonly Color DISABLED_COLOR = Grey(0.25f);

    /// <summary>Words on a ground in DISABLED_COLOR; in that colour themselves they couldn't be read.</summary>
    public static readonly Color DISABLED_WORDS = Color.FromBytes(176, 168, 184);

    public static readonly Color DARK_DISABLED_COLOR = Grey(0.15f);
    public static readonly Color MASSIVELY_DISABLED_COLOR = Grey(0.025f);
    public static readonly Color HIDE_UI_COLOR = Grey(0.3f);
    public static readonly Color WHITE_CLEAR = new(1, 1, 1, 0);
    public static readonly Color WHITE = Color.White;
    public static readonly Color lightGreyHalfA = Grey(0.2941f, 0.5f);
    public static readonly Color lightGrey = Grey(0.2941f);
    public static readonly Color darkGreyHalfA = Grey(0.0823f, 0.5f);
    public static readonly Color darkGrey = Grey(0.0823f);

    static Color Grey(float shade, float alpha = 1) => new(shade, shade, shade, alpha);

    /// <summary>Reads six digits, red first; anything after them is ignored.</summary>
    public static Color HexToColor(string hex)
    {
        var number = int.Parse(hex.AsSpan(0, 6), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return Color.FromBytes((byte)(number >> 16), (byte)(number >> 8), (byte)number);
    }

    public static string ColorToHex(Color color) => $"{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}";

    static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);

    public static string WrapInHexColor(string text, string HexColor) => $"[{HexColor}]{text}[-]";
}
