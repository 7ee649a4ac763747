namespace Emberway;

/// <summary>Loot that didn't fit into the inventory; the player chooses what to keep.</summary>
public sealed class UILootTransferRequest() : UIRequest(UISubType.SubScreenItemTransfer, UIType.SubScreen)
{
    public LootTransferMode mode;
    public ILootDrop[] lootToTransfer = [];
    public Action? closeCallback;
}
