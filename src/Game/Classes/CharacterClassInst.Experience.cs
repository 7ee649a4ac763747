using System.Text.Json.Serialization;

namespace Emberway;

public sealed partial class CharacterClassInst
{
    const float SecondsBetweenLevelUps = 3;

    /// <summary>Called once for each level, one after another, when the player should see it.</summary>
    [JsonIgnore]
    public Action? OnLevelUp;

    public bool WasPlayed => level > 1 || currentXp > 0;

    public float XpProgress => DefManager.GetLevelDef(level) is { xp: > 0 } def ? Math.Clamp(currentXp / def.xp, 0, 1) : 0;

    public float GetXpToNextLevel() => (DefManager.GetLevelDef(level)?.xp ?? 0) - currentXp;

    public string XpToNextLevelString => ((int)GetXpToNextLevel()).ToCommaString();

    public int PotionCapacity => Game.Def.potionCapacity + PlayerManager.HeroValue(Attrib.IncreasePotionCapacity);

    /// <summary>Surplus experience counts towards the next level. Returns true when at least one level was gained.</summary>
    public bool AddXp(float xp, bool showEffect)
    {
        var before = level;
        if (level < DefManager.MaxLevel)
            currentXp += xp;
        while (level < DefManager.MaxLevel && DefManager.GetLevelDef(level) is { } def && currentXp >= def.xp)
        {
            currentXp -= def.xp;
            if (showEffect)
                Game.DelayedFunction(() => OnLevelUp?.Invoke(), (level - before) * SecondsBetweenLevelUps);
            level++;
            skillPoints += DefManager.SkillPointsPerLevel;
        }
        if (level > before)
        {
            MetricManager.SubmitClassLevel(classDefId, level);
            TryAddingNewSkills();
        }
        if (level >= DefManager.MaxLevel)
        {
            currentXp = 0;
            level = DefManager.MaxLevel;
        }
        PlayerManager.RefreshDisplayData();
        return level > before;
    }
}
