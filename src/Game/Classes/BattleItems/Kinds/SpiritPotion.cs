namespace Emberway;

public sealed class SpiritPotion(ItemInst item) : BattleItem(item)
{
    protected override void Apply() => GiveAPToPlayerFromPotion(ItemDef.value1);
}
