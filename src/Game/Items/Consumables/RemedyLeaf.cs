namespace Emberway;

/// <summary>Removes the hero's negative status effects, and the webs from the buttons.</summary>
public sealed class RemedyLeaf(ItemInst item) : BattleItem(item)
{
    public override bool IsWorthUsing => _player.curNegativeStatEffectTypes.Count > 0;

    protected override void Apply()
    {
        Game.StartRunCR(
            CirclingTreat.Show(_player, GenEffectType.REMLeaf, () => _player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.iceAnim, CirclingTreat.ShowTime))
        );
        _player.RemoveAllNegativeStatusEffects();
        ScreenHUD.instance.OrNone()?.DeWebButtons();
    }
}
