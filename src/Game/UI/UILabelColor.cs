namespace Emberway;

public partial class UILabelColor
{
    public UILabelColorType type;
    public Color color = Color.White;
}
