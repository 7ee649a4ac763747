namespace Emberway;

/// <summary>Food heals by its plain value: the hero's bonuses for potions don't apply.</summary>
/// <param name="crumbs">The palette row of the crumbs.</param>
public sealed class Food(ItemInst item, int crumbs, StatusEffectType gift = StatusEffectType.None) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.isLowHealth;

    protected override void Apply()
    {
        Game.CreateGenEffect(_player.Position, GenEffectType.EatEffect, crumbs, followTransform: _player.Transform);
        _player.HealHP(ItemDef.value1, true);
        if (ItemDef.value2 > 0)
            _player.ModifyAP(ItemDef.value2, playGainEffect: true, showNegativeDmgNumber: false, showNumber: true);
        if (gift != StatusEffectType.None)
            _player.AddStatusEffect(new StatusEffect(gift, this, 1));
    }
}
