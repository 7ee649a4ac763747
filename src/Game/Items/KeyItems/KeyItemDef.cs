namespace Emberway;

public class KeyItemDef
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

    public static int SortKeyItemsByCategory(KeyItemDef a, KeyItemDef b) => a.categoryPosition.CompareTo(b.categoryPosition);

    public bool OtherIsHigherInCategory(KeyItemDef? otherDef) =>
        otherDef is not null && category != KeyItemCategory.Uncategorized && category == otherDef.category && categoryPosition < otherDef.categoryPosition;

    public bool OtherIsHigherInCategory(int otherId) => OtherIsHigherInCategory(DefManager.GetKeyItemDef(otherId));

    public string Name => Game.TEXT($"keyitem_name_{id}");

    public string Desc => Game.TEXT($"keyitem_desc_{id}").Replace("{VALUE}", $"{value}");

    /// <summary>The name of the icon in the atlas for miscellaneous sprites.</summary>
    public string Icon => $"keyitem_icon_{id}";
}
