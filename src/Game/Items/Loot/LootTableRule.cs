namespace Emberway;

public class LootTableRule
{
    public LootTableRuleType type;
    public List<float> values = [];
}
