namespace Emberway;

public sealed class HealthPotion(ItemInst item) : BattleItem(item)
{
    protected override void Apply() => HealPlayerFromPotion(ItemDef.value1);
}
