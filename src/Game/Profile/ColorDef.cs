namespace Emberway;

public class ColorDef
{
    public int id;
    public MyColor color = new(0, 0, 0, 1);
}
