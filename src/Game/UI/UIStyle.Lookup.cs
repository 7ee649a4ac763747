namespace Emberway;

public partial class UIStyle
{
    public UILabelFont? GetLabelFont(UILabelFontType type) => GetTypeFromList(fonts, (int)type);

    public UILabelColor? GetLabelColor(UILabelColorType type) => GetTypeFromList(labelColors, (int)type);

    public UILabelSize? GetLabelSize(UILabelSizeType type) => GetTypeFromList(labelSizes, (int)type);

    public UILabelStroke? GetLabelStrokeColor(UILabelStrokeType type) => GetTypeFromList(labelStrokes, (int)type);

    /// <summary>None for NONE.</summary>
    public UIInGameLabelStyle? GetDamageStyle(UIInGameLabelType type) => GetTypeFromList(dmgLabelStyles, (int)type);

    static T? GetTypeFromList<T>(List<T> list, int index) where T : class => index >= 0 && index < list.Count ? list[index] : null;
}
