namespace Emberway;

public partial class UILabelStroke
{
    public UILabelStrokeType type;
    public Color color = Color.Black;
}
