namespace Emberway;

public class AppliedTables
{
    public int defId;
    public List<int> tableIds = [];
}
