namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>The menu figure must be drawn anew: these pieces flash, and it takes this pose when one is named.</summary>
    public static event Action<EquipSlotType[], string?>? OnLookChange;

    public static void SetDisplayDataFromClass(CharacterClass characterClass)
    {
        var inst = GetClassInstance(characterClass);
        displayData.classDefId = (int)(inst?.classDefId ?? 0);
        displayData.level = inst?.level ?? 0;
        displayData.weaponDefId = inst?.GetWeapon()?.gearDefId ?? -1;
        displayData.armorDefId = inst?.GetArmor()?.gearDefId ?? -1;
        displayData.helmetDefId = inst?.GetHelmet()?.gearDefId ?? -1;
    }

    /// <summary>Follows what the current class wears. New armour and helmets flash on the figure; weapons don't.</summary>
    public static void RefreshDisplayData()
    {
        var (armor, helmet) = (displayData.armorDefId, displayData.helmetDefId);
        SetDisplayDataFromClass(_currentClass);
        var changed = new List<EquipSlotType>();
        if (displayData.armorDefId != armor)
            changed.Add(EquipSlotType.Armor);
        if (displayData.helmetDefId != helmet)
            changed.Add(EquipSlotType.Helmet);
        if (changed.Count > 0)
            OnLookChange?.Invoke([.. changed], null);
    }

    public static void LookChanged(string? animation)
    {
        hero?.RefreshEquipment();
        OnLookChange?.Invoke([], animation);
    }
}
