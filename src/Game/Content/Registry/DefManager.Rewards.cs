namespace Emberway;

/// <summary>Rewards for monsters, and the effect of the level difference between monster and hero.</summary>
public static partial class DefManager
{
    /// <summary>0 when the chance fails, else at least 1.</summary>
    public static int GetMonsterGoldReward(MonsterTier tier, int level)
    {
        var values = _monsterTierRewards[tier];
        var chance = (Game.player.GetAttributeValue(Attrib.GoldDropChanceInc) / 100 + 1) * values.goldChance;
        return Utils.Random.PassesRandomRoll(chance) ? Math.Max(1, values.baseGold + (int)MathF.Floor(values.goldGrowth * (level - 1))) : 0;
    }

    public static float GetMonsterXpReward(MonsterTier tier, int level)
    {
        var config = _monsterXpRewardConfig;
        var difference = level - Game.player.GetLevel();
        var factor = difference switch
        {
            > 0 => 1 + Math.Min(config.levelPlusBonusMax, config.levelPlusBonus * difference),
            < 0 => 1 - Math.Min(config.levelMinusBonusMax, config.levelMinusBonus * -difference),
            _ => 1,
        };
        var legendaryCount = PlatformManager.saveData?.playerData.legendaryCount ?? 0;
        return (config.levelMod * (legendaryCount + 1) * level + _monsterTierRewards[tier].baseXp) * factor;
    }

    public static float GetMonsterDamageMultiplier(int levelDiff) => LevelModifiers(levelDiff)?.enemyDamageMultiplier ?? 0;

    public static float GetMonsterDamageReduction(int levelDiff) => LevelModifiers(levelDiff)?.playerDamageReductionMultiplier ?? 0;

    public static float GetMonsterLootIncrementModifier(int levelDiff) => LevelModifiers(levelDiff)?.lootDropMultiplier ?? 0;

    public static float GetMonsterSlowdownMultiplier(int levelDiff) => LevelModifiers(levelDiff)?.slowdownMultiplier ?? 0;

    public static float GetMonsterSlowdownTickMultiplier(int levelDiff) => LevelModifiers(levelDiff)?.slowdownTickMultiplier ?? 0;

    /// <summary>The last row whose level difference is reached; null before the first.</summary>
    static MonsterLevelModifiers? LevelModifiers(int levelDiff)
    {
        var rows = levelDiff < 0 ? _monsterNegativeLevelModifiers : _monsterPositiveLevelModifiers;
        MonsterLevelModifiers? reached = null;
        foreach (var row in rows)
        {
            if (row.levelDifference > Math.Abs(levelDiff))
                break;
            reached = row;
        }
        return reached;
    }
}
