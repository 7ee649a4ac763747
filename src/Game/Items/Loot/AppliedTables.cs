namespace Emberway;

public partial class AppliedTables
{
    public int defId;
    public List<int> tableIds = [];
}
