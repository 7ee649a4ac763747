/*
 * Gives the hero the Empowered status effect when the item is applied.
 */
namespace Emberway;

public sealed class Empowerment(ItemInst item) : BattleItem(item)
{
    protected override void Apply() => _player.AddStatusEffect(new StatusEffect(StatusEffectType.Empowered, this, 1));
}
