/*
 * Turns an owned item into the object that carries out its use, through a table from definition id
 * to factory. Several ids share a class and differ by constructor arguments or by their
 * definition. A new usable item needs an entry here, or Create returns null for it. Ids must be
 * unique: with this index syntax a repeated one replaces the earlier entry without an error.
 */
namespace Emberway;

public abstract partial class BattleItem
{
    /// <summary>What can be used in a run, by the ids of the definitions. Everything else leaves its slot empty.</summary>
    static readonly Dictionary<int, Func<ItemInst, BattleItem>> kinds = new()
    {
        [0] = item => new BombItem(item, BattleItemType.Bomb, nameof(PlayerAnimations.generic_casting)),
        [1] = item => new BombItem(item, BattleItemType.MagicBomb),
        [2] = item => new BombItem(item, BattleItemType.MegaBomb),
        [4] = item => new ThrowingItem(item, ProjectileType.ThrowingKnife),
        [5] = item => new ThrowingItem(item, ProjectileType.Shuriken),
        [7] = item => new HealthPotion(item),
        [8] = item => new HealthPotion(item),
        [9] = item => new HealthPotion(item),
        [10] = item => new HealthPotion(item),
        [11] = item => new SpiritPotion(item),
        [12] = item => new SpiritPotion(item),
        [13] = item => new SpiritPotion(item),
        [14] = item => new SpiritPotion(item),
        [15] = item => new Elixir(item),
        [16] = item => new Elixir(item),
        [17] = item => new RemedyLeaf(item),
        [19] = item => new ThrowingItem(item, ProjectileType.Dart),
        [31] = item => new Candy(item),
        [80] = item => new ThrowingItem(item, ProjectileType.PoisonDart),
        [84] = item => new Food(item, 3),
        [85] = item => new Food(item, 4),
        [86] = item => new Food(item, 5),
        [87] = item => new Food(item, 6, StatusEffectType.StrUp),
        [88] = item => new PigeonWhistle(item),
        [120] = item => new Empowerment(item),
        [128] = item => new Food(item, 7),
        [129] = item => new Food(item, 8),
    };

    /// <summary>
    /// Follows the table, so a new entry shows up here by itself.
    /// </summary>
    public static IEnumerable<int> Ids => kinds.Keys;

    /// <summary>
    /// Null comes back for a missing item, an item without a definition and an id that isn't in the
    /// table, such as 3. Each successful call makes a new object, with its own cooldown starting at
    /// 0.
    /// </summary>
    public static BattleItem? Create(ItemInst? item) => item?.Def is null ? null : kinds.GetValueOrDefault(item.itemDefId)?.Invoke(item);
}
