namespace Emberway;

/// <summary>Whatever can stand in an inventory slot.</summary>
public partial interface IInventoryItem
{
    /// <summary>Prepares the thing once it is loaded or made; a waiting badge is taken over here.</summary>
    void Initialize();

    bool IsEquipped(CharacterClassInst character);

    EquipSlotType GetEquipSlotType();

    bool DO_NOT_USE_IsNew(CharacterClassInst character);

    int GetCreationUnixTime();

    /// <summary>What a class's equip slot holds for this thing.</summary>
    long GetEquipInstanceId();
}
