namespace Emberway;

/// <summary>Health and ability points out of one bottle.</summary>
public sealed class Elixir(ItemInst item) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.isLowHealth || _player.isLowAP;

    protected override void Apply() => RestoreHPAPFromElixir(ItemDef.value1, ItemDef.value2);
}
