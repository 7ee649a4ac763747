namespace Emberway;

/// <summary>The styles of all texts. The entries of each list are in the order of their types' numbers.</summary>
public class UIStyle : OrvData
{
    public List<UILabelFont> fonts = [];
    public List<UILabelColor> labelColors = [];
    public List<UILabelSize> labelSizes = [];
    public List<UILabelStroke> labelStrokes = [];
    public List<UIInGameLabelStyle> dmgLabelStyles = [];
    public float bulgeSpeed = 0.25f;
    public float bulgeSize = 2;

    public UILabelFont? GetLabelFont(UILabelFontType type) => GetTypeFromList(fonts, (int)type);

    public UILabelColor? GetLabelColor(UILabelColorType type) => GetTypeFromList(labelColors, (int)type);

    public UILabelSize? GetLabelSize(UILabelSizeType type) => GetTypeFromList(labelSizes, (int)type);

    public UILabelStroke? GetLabelStrokeColor(UILabelStrokeType type) => GetTypeFromList(labelStrokes, (int)type);

    /// <summary>Returns null for NONE.</summary>
    public UIInGameLabelStyle? GetDamageStyle(UIInGameLabelType type) => GetTypeFromList(dmgLabelStyles, (int)type);

    static T? GetTypeFromList<T>(List<T> list, int index)
        where T : class => index >= 0 && index < list.Count ? list[index] : null;
}
