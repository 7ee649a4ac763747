namespace Emberway;

/// <summary>Wallets, rods and expansions stand in a row; each replaces the one before it.</summary>
public sealed partial class KeyItems
{
    /// <summary>Of two equals the first stays the best.</summary>
    public void AddKeyItemToCategory(KeyItemInst inst)
    {
        if (inst.Def is not { category: not KeyItemCategory.Uncategorized } def)
            return;
        if (BestItemInCategory(def.category)?.Def is not { } best || best.categoryPosition < def.categoryPosition)
            bestOfCategory[def.category] = inst.keyItemId;
    }

    public KeyItemInst? BestItemInCategory(KeyItemCategory category) => bestOfCategory.TryGetValue(category, out var id) ? GetInst(id) : null;

    static List<KeyItemDef> Row(KeyItemCategory category) => DefManager.keyItemCategories.GetValueOrDefault(category) ?? [];

    public static KeyItemDef? FirstInCategory(KeyItemCategory category) => Row(category).MinBy(def => def.categoryPosition);

    public static KeyItemDef? LastInCategory(KeyItemCategory category) => Row(category).MaxBy(def => def.categoryPosition);

    public static KeyItemDef? PrevInCategory(KeyItemCategory category, int currentPosition) => Row(category).Find(def => def.categoryPosition == currentPosition - 1);

    public static KeyItemDef? NextInCategory(KeyItemCategory category, int currentPosition) => Row(category).Find(def => def.categoryPosition == currentPosition + 1);

    public bool HasPreviousInCategory(KeyItemInst inst) => inst.Def is { } def && HasPreviousInCategory(def);

    /// <summary>Whether the one before it is owned, so that merchants may offer it.</summary>
    public bool HasPreviousInCategory(KeyItemDef def) =>
        def.category == KeyItemCategory.Uncategorized || PrevInCategory(def.category, def.categoryPosition) is not { } previous || HasKeyItem(previous.id);
}
