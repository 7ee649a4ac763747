namespace Emberway;

/// <summary>Health and ability points out of one bottle.</summary>
public sealed class Elixir(ItemInst item) : BattleItem(item)
{
    protected override void Apply() => RestoreHPAPFromElixir(ItemDef.value1, ItemDef.value2);
}
