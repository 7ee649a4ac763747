namespace Emberway;

/// <summary>The player's key items. Of wallets, fishing rods and inventory expansions only the best one is used.</summary>
public sealed class KeyItems
{
    const int BannerSeconds = 3;

    public Dictionary<int, KeyItemInst> keyItemDic = [];
    public Dictionary<KeyItemCategory, int> bestOfCategory = [];

    /// <summary>Key items that are disabled in the current content. They are kept in the save.</summary>
    List<KeyItemInst> disabled = [];

    public void Init(KeyItemInst[]? saved)
    {
        keyItemDic = [];
        bestOfCategory = [];
        disabled = [.. (saved ?? []).Where(inst => DefManager.IsKeyItemDisabled(inst.keyItemId))];
        foreach (var inst in (saved ?? []).Except(disabled))
        {
            inst.isNew |= Game.localDataInstance.CheckForNotification(inst.keyItemId, NotificationType.KeyItems);
            if (keyItemDic.TryAdd(inst.keyItemId, inst))
                AddKeyItemToCategory(inst);
        }
    }

    public KeyItemInst[] ToArray() => [.. keyItemDic.Values, .. disabled];

    public KeyItemInst? GetInst(int id) => keyItemDic.GetValueOrDefault(id);

    public bool HasKeyItem(int id) => keyItemDic.ContainsKey(id);

    public bool HasNewKeyItem() => keyItemDic.Values.Any(inst => inst.isNew);

    /// <summary>Ignored when the player has the item already. The mark of a class also flags the class as new.</summary>
    public void AddKeyItem(KeyItemInst inst)
    {
        if (!keyItemDic.TryAdd(inst.keyItemId, inst))
            return;
        AddKeyItemToCategory(inst);
        if (ClassOfMark((KeyItemTypes)inst.keyItemId) is { } character && PlayerManager.GetClassInstance(character) is { } marked)
            marked.isNew = true;
    }

    static CharacterClass? ClassOfMark(KeyItemTypes type) =>
        type switch
        {
            KeyItemTypes.MageMark => CharacterClass.Mage,
            KeyItemTypes.FightersCrest => CharacterClass.Warrior,
            KeyItemTypes.ShadowTalisman => CharacterClass.Rogue,
            _ => null,
        };

    public void TryUnlockInst(KeyItemTypes type)
    {
        if (!DefManager.IsKeyItemDisabled((int)type) && !HasKeyItem((int)type))
            AddKeyItemToPlayer(new KeyItemInst { keyItemId = (int)type, isNew = true });
    }

    /// <summary>Adds the item, then shows it to the player.</summary>
    public void AddKeyItemToPlayer(KeyItemInst keyItem)
    {
        AddKeyItem(keyItem);
        PlayerManager.SavePlayerData(toCloud: false);
        Game.SaveLocalDataToDisk();
        if (keyItem.Def is { } def)
            UI.QueueEventOnScreen(Game.TEXT("ui_common_unlocked"), def.Name, UIAnimationType.NONE, BannerSeconds);
    }

    // Wallets, rods and expansions have an order; each one replaces the previous one.

    /// <summary>Of two equal items the first one is kept as the best.</summary>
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

    public static KeyItemDef? PrevInCategory(KeyItemCategory category, int currentPosition) =>
        Row(category).Find(def => def.categoryPosition == currentPosition - 1);

    public static KeyItemDef? NextInCategory(KeyItemCategory category, int currentPosition) =>
        Row(category).Find(def => def.categoryPosition == currentPosition + 1);

    public bool HasPreviousInCategory(KeyItemInst inst) => inst.Def is { } def && HasPreviousInCategory(def);

    /// <summary>True when the player owns the previous item of the category, so that merchants can offer this one.</summary>
    public bool HasPreviousInCategory(KeyItemDef def) =>
        def.category == KeyItemCategory.Uncategorized || PrevInCategory(def.category, def.categoryPosition) is not { } previous || HasKeyItem(previous.id);
}
