/*
 * One entry of UIStyle.dmgLabelStyles; GetDamageStyle picks it by its position in that list and
 * doesn't look at its type.
 */
namespace Emberway;

public class UIInGameLabelStyle
{
    public UIInGameLabelType type;
    public int fontSize;
    public string font = "";
    public string dynamicFont = "";
    public Color fontColor = Color.Black;
    public UILabelEffect effect;
    public Color effectColor = Color.Black;
    public Vector2 effectDistance;
}
