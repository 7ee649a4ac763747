/*
 * Heals by value 1 as a potion, worthwhile only at low health.
 */
namespace Emberway;

public sealed class HealthPotion(ItemInst item) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.isLowHealth;

    protected override void Apply() => HealPlayerFromPotion(ItemDef.value1);
}
