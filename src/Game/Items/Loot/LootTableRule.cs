namespace Emberway;

public partial class LootTableRule
{
    public LootTableRuleType type;
    public List<float> values = [];
}
