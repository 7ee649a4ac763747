namespace Emberway;

/// <summary>Colours as text markup needs them.</summary>
public static class OV_ColorExtension
{
    public static int RByte(this Color color) => Byte(color.R);

    public static int GByte(this Color color) => Byte(color.G);

    public static int BByte(this Color color) => Byte(color.B);

    public static int AByte(this Color color) => Byte(color.A);

    static int Byte(float channel) => (int)MathF.Round(channel * 255);

    public static string RHex(this Color color) => $"{color.RByte():X2}";

    public static string GHex(this Color color) => $"{color.GByte():X2}";

    public static string BHex(this Color color) => $"{color.BByte():X2}";

    public static string AHex(this Color color) => $"{color.AByte():X2}";

    public static string RGBHex(this Color color) => color.RHex() + color.GHex() + color.BHex();

    public static string RGBAHex(this Color color) => color.RGBHex() + color.AHex();

    public static Color SetAlpha(this Color c, float alpha) => c.WithAlpha(alpha);
}
