namespace Emberway;

public partial class LootItemChance
{
    public bool useSpecificItem;
    public LootItemSpecificType specificType;
    public int specificCount;
    public int specificId;
    public LootItemTypes type;
    public int count = 1;
    public int weight;
}
