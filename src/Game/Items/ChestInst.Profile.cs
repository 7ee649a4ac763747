namespace Emberway;

public sealed partial class ChestInst : IInventoryItem
{
    public ChestState CurrentState
    {
        get
        {
            if (openedAfterUnixTime == -1)
                return ChestState.Locked;
            return ServerManager.CurrentUnixTime > openedAfterUnixTime ? ChestState.Unlocked : ChestState.Unlocking;
        }
    }

    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(id, NotificationType.Chests);

    public bool IsEquipped(CharacterClassInst character) => false;

    public EquipSlotType GetEquipSlotType() => EquipSlotType.None;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public int GetCreationUnixTime() => createdAtUnixTime;

    public long GetEquipInstanceId() => id;
}
