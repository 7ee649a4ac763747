namespace Emberway;

/// <summary>Its value 3 is how far it flies; what it does there is up to the bomb.</summary>
public sealed class BombItem(ItemInst item, BattleItemType kind, string? pose = null) : BattleItem(item)
{
    protected override void Apply()
    {
        BattleItemBomb.SpawnBomb(_player, kind, _player.Transform.Position, ItemDef.value3);
        if (pose is not null)
            Game.player.PlayAnimation(pose);
    }
}
