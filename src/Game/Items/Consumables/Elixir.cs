namespace Emberway;

/// <summary>Restores both health and ability points.</summary>
public sealed class Elixir(ItemInst item) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.isLowHealth || _player.isLowAP;

    protected override void Apply() => RestoreHPAPFromElixir(ItemDef.value1, ItemDef.value2);
}
