namespace Emberway;

/// <summary>The points for hits and the bonuses for streaks.</summary>
public sealed partial class Archery
{
    /// <summary>Every target that an arrow touches counts for the streaks, even when the arrow ends in another one.</summary>
    float GetHitWorth(float centerModifier, float rowMult, ArcheryTargetRarity rarity, bool bullseye)
    {
        float worth = rarity switch
        {
            ArcheryTargetRarity.Basic => curDataFile.basicScore,
            ArcheryTargetRarity.Rare => curDataFile.rareScore,
            ArcheryTargetRarity.Mythic => curDataFile.mythicScore,
            ArcheryTargetRarity.Legendary => curDataFile.legendaryScore,
            _ => 0,
        };
        info.hitStreak++;
        CheckCurrentStreakDef();
        info.totalBullseyes += bullseye ? 1 : 0;
        info.bullseyeStreak = bullseye ? info.bullseyeStreak + 1 : 0;
        var streakBonus = info.bullseyeStreak >= 1 ? info.bullseyeStreak + 1 : 0;
        return worth * (streakBonus + rowMult) * centerModifier;
    }

    void ResetStreak()
    {
        currentStreakDef = null;
        info.currentStreakIndex = info.hitStreak = info.bullseyeStreak = 0;
    }

    void CheckCurrentStreakDef()
    {
        if (currentStreakDef is null && info.currentStreakIndex == 0)
            currentStreakDef = archeryDef.streakDefs.FirstOrDefault();
        if (currentStreakDef is not { } streak || info.hitStreak != streak.streakCount)
            return;
        for (var i = 0; i < streak.spawnCount; i++)
        {
            var track = streak.randomRow ? tracks.RandElement() : tracks.ClampedElement(streak.row);
            var def = streak.specificId == -1 ? GetRandTargetDefOfRarity(streak.rarity) : curDataFile.GetTargetDef(streak.specificId);
            if (track is null || def is null)
                continue;
            Hud?.ShowBouncyText(Game.TEXT("minigame_bonus_streak"), null, UILetterOrder.Forward);
            Audio.PlaySound(SoundFXType.MinigameArcheryStreakBonus);
            currentRound?.NewTarget(def, track, bonusTarget: true);
        }
        info.currentStreakIndex++;
        currentStreakDef = archeryDef.streakDefs.ElementAtOrDefault(info.currentStreakIndex) ?? currentStreakDef;
    }
}
