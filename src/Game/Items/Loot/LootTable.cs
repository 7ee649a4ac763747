namespace Emberway;

public partial class LootTable
{
    public int id;
    public string name = "";
    public LootTableType type;
    public List<LootTableRule> rules = [];
    public bool reqMonsterLevel = true;
    public bool reqRandomTierRoll = true;
    public List<Item> items = [];
}
