namespace Emberway;

public partial class KeyItemDef
{
    public const int DUNGEON_KEY_ID = 8;
    public int id;
    public KeyItemCategory category;
    public float value;
    public bool canToggle;
    public int cost;
    public bool costsGems;
    public bool showIfUnowned;
    public int sortOrder;
    public bool disable;
    public int categoryPosition;
}
