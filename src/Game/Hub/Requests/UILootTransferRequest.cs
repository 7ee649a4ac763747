namespace Emberway;

/// <summary>What had no room: the player chooses what to keep.</summary>
public sealed class UILootTransferRequest() : UIRequest(UISubType.SubScreenItemTransfer, UIType.SubScreen)
{
    public LootTransferMode mode;
    public ILootDrop[] lootToTransfer = [];
    public Action? closeCallback;
}
