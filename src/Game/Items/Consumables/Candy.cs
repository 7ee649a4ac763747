/*
 * Gives the hero the Hyper effect at once, while the circling candy plays alongside.
 */
namespace Emberway;

public sealed class Candy(ItemInst item) : BattleItem(item)
{
    protected override void Apply()
    {
        Game.StartRunCR(CirclingTreat.Show(_player, GenEffectType.Candy));
        _player.AddStatusEffect(new StatusEffect(StatusEffectType.Hyper, this, 1));
    }
}
