namespace Emberway;

public partial class KeyItemDef
{
    public static int SortKeyItemsByCategory(KeyItemDef a, KeyItemDef b) => a.categoryPosition.CompareTo(b.categoryPosition);

    public bool OtherIsHigherInCategory(KeyItemDef? otherDef) =>
        otherDef is not null && category != KeyItemCategory.Uncategorized && category == otherDef.category && categoryPosition < otherDef.categoryPosition;

    public bool OtherIsHigherInCategory(int otherId) => OtherIsHigherInCategory(DefManager.GetKeyItemDef(otherId));
}
