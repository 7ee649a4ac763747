namespace Emberway;

/// <summary>What live operations take off the price of a run.</summary>
public static class EnergyDiscount
{
    /// <summary>The factor for a run of that zone and difficulty; none when the price is as written.</summary>
    public static float? For(LiveOps? live, int zoneId, MapModeDifficulty difficulty)
    {
        if (live is null)
            return null;
        var timed = live.timedSettings.FindLast(entry => entry.enabled && entry.useEnergyCostModifier && entry.timeSpan.IsActive);
        if (timed is { energyCostZoneId: >= 0, energyCostModifier: > 0 } && timed.energyCostZoneId == zoneId && timed.energyCostDifficulty == difficulty)
            return timed.energyCostModifier;
        return live.globalSettings is { energyCostMult: > 0 } global ? global.energyCostMult : null;
    }
}
