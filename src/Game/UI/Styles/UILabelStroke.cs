/*
 * One entry of UIStyle.labelStrokes; a new one belongs at its type's number.
 */
namespace Emberway;

public class UILabelStroke
{
    public UILabelStrokeType type;
    public Color color = Color.Black;
}
