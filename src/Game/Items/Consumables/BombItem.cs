namespace Emberway;

/// <summary>An item that throws a bomb. Value 3 of the item is the distance; the damage is up to the bomb.</summary>
public sealed class BombItem(ItemInst item, BattleItemType kind, string? pose = null) : BattleItem(item)
{
    protected override void Apply()
    {
        BattleItemBomb.SpawnBomb(_player, kind, _player.Transform.Position, ItemDef.value3);
        // A swing that has already begun still hits.
        if (pose is not null && !_player.IsAttacking)
            Game.player.PlayAnimation(pose);
    }
}
