namespace Emberway;

/// <summary>Keeps the levels of a profile within what the game can add up. Only a save that was edited by hand goes beyond.</summary>
static class ProfileLimits
{
    const int HighestLevel = 9999;

    public static void Apply(PlayerData profile)
    {
        profile.legendaryMaxLevel = Math.Clamp(profile.legendaryMaxLevel, 1, HighestLevel);
        foreach (var character in profile.characterData)
        {
            character.level = Math.Clamp(character.level, 1, HighestLevel);
            foreach (var ability in character.abilities)
                ability.level = Limit(ability.level);
            foreach (var skill in character.skills)
                skill.level = Limit(skill.level);
        }
        foreach (var gear in profile.gear.Concat(profile.carriedGear))
            (gear.level, gear.upgradeLevel) = (Limit(gear.level), Limit(gear.upgradeLevel));
        foreach (var tool in profile.tools)
            tool.level = Limit(tool.level);
        foreach (var achievement in profile.achievementData)
            achievement.rewardedLevel = Limit(achievement.rewardedLevel);
    }

    static int Limit(int level) => Math.Clamp(level, 0, HighestLevel);
}
