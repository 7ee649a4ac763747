/*
 * Pairs a colour with its type; UIStyle.GetLabelColor finds it by list position alone.
 */
namespace Emberway;

public class UILabelColor
{
    public UILabelColorType type;
    public Color color = Color.White;
}
