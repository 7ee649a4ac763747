namespace Emberway;

public abstract partial class BattleItem
{
    /// <summary>Every item that can be used in a run has a class of its own, by the id of its definition.</summary>
    static readonly Dictionary<int, Func<ItemInst, BattleItem>> kinds = [];

    public static BattleItem? Create(ItemInst? item) => item is null ? null : kinds.GetValueOrDefault(item.itemDefId)?.Invoke(item);
}
