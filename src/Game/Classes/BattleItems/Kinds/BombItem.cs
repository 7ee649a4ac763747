namespace Emberway;

/// <summary>Its value 3 is how far it flies; what it does there is up to the bomb.</summary>
public sealed class BombItem(ItemInst item, BattleItemType kind, string? pose = null) : BattleItem(item)
{
    protected override void Apply()
    {
        BattleItemBomb.SpawnBomb(_player, kind, _player.Transform.Position, ItemDef.value3);
        // A swing under way shall still strike.
        if (pose is not null && !_player.IsAttacking)
            Game.player.PlayAnimation(pose);
    }
}
