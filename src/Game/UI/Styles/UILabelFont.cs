/*
 * One entry of UIStyle.fonts, where its index has to equal the number of its type.
 */
namespace Emberway;

public class UILabelFont
{
    public UILabelFontType type;
    public string font = "";
    public string dynamicFont = "";
    public bool allowsStrokes = true;
    public Vector2 spacing;
    public bool useOverrideColor;
    public Color overrideColor = Color.White;
}
