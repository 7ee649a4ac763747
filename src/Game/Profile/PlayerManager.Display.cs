namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>The menu figure must be drawn anew: these pieces flash, and it takes this pose when one is named.</summary>
    public static event Action<EquipSlotType[], string?>? OnLookChange;

    public static void SetDisplayDataFromClass(CharacterClass characterClass) => Dress(displayData, characterClass);

    /// <summary>
    /// The player's own face in what that class wears, or in a beginner's clothes while it has none. The profile's look stays as it is.
    /// </summary>
    public static PlayerDisplayData GetDisplayDataFromClass(CharacterClass characterClass)
    {
        var look = displayData.Copy();
        Dress(look, characterClass);
        if (look.armorDefId < 0)
            look.armorDefId = startingGear[1];
        if (look.helmetDefId < 0)
            look.helmetDefId = startingGear[2];
        return look;
    }

    static void Dress(PlayerDisplayData look, CharacterClass characterClass)
    {
        var inst = GetClassInstance(characterClass);
        look.classDefId = (int)(inst?.classDefId ?? 0);
        look.level = inst?.level ?? 0;
        look.weaponDefId = inst?.GetWeapon()?.gearDefId ?? -1;
        look.armorDefId = inst?.GetArmor()?.gearDefId ?? -1;
        look.helmetDefId = inst?.GetHelmet()?.gearDefId ?? -1;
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
