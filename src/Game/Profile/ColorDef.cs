namespace Emberway;

public partial class ColorDef
{
    public int id;
    public MyColor color = new();
}
