namespace Emberway;

public partial class ToolModFilter
{
    public List<int> ids = [];
}
