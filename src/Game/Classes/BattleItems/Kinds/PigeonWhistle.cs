namespace Emberway;

/// <summary>Calls a pigeon that brings home what the run has brought so far.</summary>
public sealed class PigeonWhistle(ItemInst item) : BattleItem(item)
{
    protected override void Apply() => Pigeon.Send();
}
