namespace Emberway;

/// <summary>Calls a pigeon that brings home what the run has brought so far.</summary>
public sealed class PigeonWhistle(ItemInst item) : BattleItem(item)
{
    /// <summary>Only the player knows when it is time to send the loot home.</summary>
    public override bool IsWorthUsing => false;

    protected override void Apply() => Pigeon.Send();
}
