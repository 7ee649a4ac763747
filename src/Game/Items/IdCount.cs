namespace Emberway;

public class IdCount
{
    public int id;
    public int count;
}
