/*
 * Gives the player AP from the definition's value1; worth using only while isLowAP holds.
 */
namespace Emberway;

public sealed class SpiritPotion(ItemInst item) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.isLowAP;

    protected override void Apply() => GiveAPToPlayerFromPotion(ItemDef.value1);
}
