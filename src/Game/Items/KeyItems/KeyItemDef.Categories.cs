namespace Emberway;

public partial class KeyItemDef
{
    public static int SortKeyItemsByCategory(KeyItemDef a, KeyItemDef b) => a.categoryPosition.CompareTo(b.categoryPosition);
}
