namespace Emberway;

public partial class CharacterClassDef
{
    public string Name => id.LocalizedName();

    public string Desc => Game.TEXT($"character_class_desc_{(int)id}");

    public string Icon => id.IconName();

    public string Armour => Game.TEXT($"character_class_armour_{(int)id}");

    public string Weapon => Game.TEXT($"character_class_weapon_{(int)id}");

    /// <summary>The first class that hasn't come far enough for this one.</summary>
    public CharacterClassRequirementDef? MissingClass => Array.Find(requiredClasses, required => (PlayerManager.GetClassInstance(required.classDefId)?.level ?? 0) < required.level);

    /// <summary>True for a class that the player has. For any other the text says which class still lacks which level.</summary>
    public bool CanEquip(out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        if (PlayerManager.GetClassInstance(id) is not null)
            return true;
        if (MissingClass is { } missing)
            equipRuleViolationText = Game.TEXT("ui_common_unlocks_at").Replace("{NAME}", missing.classDefId.LocalizedName()).Replace("{LEVEL}", missing.level.ToString());
        return false;
    }
}
