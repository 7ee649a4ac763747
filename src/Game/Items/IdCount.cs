namespace Emberway;

public partial class IdCount
{
    public int id;
    public int count;
}
