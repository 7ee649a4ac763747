/*
 * One entry of UIStyle.labelSizes, fetched by index and not by its type.
 */
namespace Emberway;

public class UILabelSize
{
    public UILabelSizeType type;
    public int size;
    public Vector2 strokeSize;
}
