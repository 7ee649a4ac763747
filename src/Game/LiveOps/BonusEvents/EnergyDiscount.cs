using SettingType = Emberway.LiveOps.TimedSettings.SettingType;

namespace Emberway;

/// <summary>Discounts on the energy cost of a run.</summary>
public static class EnergyDiscount
{
    /// <summary>The factor for a run in that zone at that difficulty; null when there is no discount.</summary>
    public static float? For(int zoneId, MapModeDifficulty difficulty)
    {
        var timed = LiveOps.GetTimedSetting(SettingType.energyCostModifier);
        var isHere =
            LiveOps.GetTimedSetting(SettingType.energyCostZoneId) == zoneId && LiveOps.GetTimedSetting(SettingType.energyCostDifficulty) == (int)difficulty;
        return timed > 0 && isHere ? timed
            : LiveOps.inst?.globalSettings is { energyCostMult: > 0 and var always } ? always
            : null;
    }
}
