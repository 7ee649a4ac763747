namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>A class joins as soon as the others have reached what it asks for. It begins in what the hero wears.</summary>
    public static void CheckForNewClasses()
    {
        var joining = DefManager._classDefs.Values.Where(def => GetClassInstance(def.id) is null && def.MissingClass is null && HasRequiredClassItem(def.requiredKeyItemDefId)).ToArray();
        foreach (var def in joining)
        {
            var inst = Game.NewClass(def.id);
            inst.isNew = true;
            foreach (var slot in inst.equipSlots.Where(slot => slot.slotType <= EquipSlotType.Accessory))
                slot.defId = CurrentClassInst?.GetInstanceIdForSlot(slot.slotType, slot.slotIndex) ?? -1;
            AddClassInstance(inst);
        }
        if (joining.Length == 0)
            return;
        Game.SetPlayerLevelUpCallbacks();
        SavePlayerData(false);
        foreach (var def in joining)
            Announce(def);
    }
}
