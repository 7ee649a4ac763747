/*
 * Names what a daily activity counts, such as relics collected, raid bosses defeated or metres
 * reached.
 */
namespace Emberway;

public enum ActivityType
{
    CollectDailyRelics = 0,
    SpinRewardWheel = 1,
    UsePremiumBoost = 2,
    BeatXAreas = 3,
    DefeatXRaidBosses = 4,
    DefeatXRaidEnemies = 5,
    DefeatXRaidGimmicks = 6,
    ReachXMetersBest = 7,
    ReachXMetersTotal = 8,
}
