namespace Emberway;

public sealed partial class ScreenHUD
{
    /// <summary>What the player would lose, for the row beside the offer to get up again.</summary>
    public readonly List<LootDroplet> unclaimedLootDropInlets = [];
}
