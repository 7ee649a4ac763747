namespace Emberway;

/// <summary>The player's key items. Of wallets, rods and inventory expansions only the best one counts.</summary>
public sealed partial class KeyItems
{
    public Dictionary<int, KeyItemInst> keyItemDic = [];
    public Dictionary<KeyItemCategory, int> bestOfCategory = [];

    /// <summary>Key items that the content has switched off for now. They wait in the save.</summary>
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

    public void AddKeyItem(KeyItemInst inst)
    {
        if (keyItemDic.TryAdd(inst.keyItemId, inst))
            AddKeyItemToCategory(inst);
    }

    /// <summary>Of two equals the first stays the best.</summary>
    public void AddKeyItemToCategory(KeyItemInst inst)
    {
        if (inst.Def is not { category: not KeyItemCategory.Uncategorized } def)
            return;
        if (BestItemInCategory(def.category)?.Def is not { } best || best.categoryPosition < def.categoryPosition)
            bestOfCategory[def.category] = inst.keyItemId;
    }

    public KeyItemInst? BestItemInCategory(KeyItemCategory category) => bestOfCategory.TryGetValue(category, out var id) ? GetInst(id) : null;
}
