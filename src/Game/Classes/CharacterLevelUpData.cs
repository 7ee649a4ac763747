namespace Emberway;

/// <summary>Everything that a class receives at once.</summary>
public sealed class CharacterLevelUpData
{
    public SkillInst[] newSkills = [];
    public CharacterClassInst[] newCharacters = [];
    public AbilityInst[] newAbilities = [];
    public EquipSlot[] newEquipSlots = [];

    /// <summary>Gear that the shop offers from now on.</summary>
    public IAPShopGearInst[] specialGearData = [];
    public int skillPoints;

    public bool IsEmpty => newSkills.Length + newCharacters.Length + newAbilities.Length + newEquipSlots.Length + specialGearData.Length + skillPoints == 0;
}
