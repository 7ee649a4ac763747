namespace Emberway;

/// <summary>Calls a pigeon that secures the loot of the run so far.</summary>
public sealed class PigeonWhistle(ItemInst item) : BattleItem(item)
{
    /// <summary>Automatic play never uses it: the player decides when to secure the loot.</summary>
    public override bool IsWorthUsing => false;

    protected override void Apply() => Pigeon.Send();
}
