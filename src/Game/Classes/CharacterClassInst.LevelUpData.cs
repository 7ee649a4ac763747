namespace Emberway;

public sealed partial class CharacterClassInst
{
    /// <summary>Takes over what was handed out. True when skills or abilities were among it.</summary>
    public bool AddPossibleLevelUpData(CharacterLevelUpData levelUpData)
    {
        skillPoints += levelUpData.skillPoints;
        foreach (var skill in levelUpData.newSkills)
        {
            skill.isNew = true;
            AddSkillInstance(skill);
        }
        if (levelUpData.newSkills.Length > 0)
            Game.player.OrNone()?.RefreshAttributes();
        foreach (var ability in levelUpData.newAbilities)
        {
            ability.isNew = true;
            AddAbilityInst(ability, true);
        }
        foreach (var slot in levelUpData.newEquipSlots)
            StoreInSlot(slot);
        return levelUpData.newSkills.Length + levelUpData.newAbilities.Length > 0;
    }
}
