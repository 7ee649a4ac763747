namespace Emberway;

public partial class Item
{
    public bool useSpecificType;
    public LootItemSpecificType specificType;
    public int specificCount = 1;
    public int specificId;
    public LootItemTypes type;
    public int itemWeight;
}
