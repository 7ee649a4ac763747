namespace Emberway;

/// <summary>What a class is given all at once.</summary>
public sealed class CharacterLevelUpData
{
    public SkillInst[] newSkills = [];
    public CharacterClassInst[] newCharacters = [];
    public AbilityInst[] newAbilities = [];
    public EquipSlot[] newEquipSlots = [];
    public int skillPoints;

    public bool IsEmpty => newSkills.Length + newCharacters.Length + newAbilities.Length + newEquipSlots.Length + skillPoints == 0;
}
