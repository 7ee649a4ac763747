namespace Emberway;

public sealed partial class ToolInst : IInventoryItem
{
    ToolDef? _toolDef;

    public ToolDef? ToolDef => _toolDef ??= DefManager.GetToolDef(toolDefId);

    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(toolDefId, NotificationType.Tools);

    public bool IsEquipped(CharacterClassInst character) => character.IsEquipped(EquipSlotType.Tool, 0, toolDefId);

    public EquipSlotType GetEquipSlotType() => EquipSlotType.Tool;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public int GetCreationUnixTime() => 0;

    public long GetEquipInstanceId() => toolDefId;
}
