namespace Emberway;

/// <summary>Discounts on the energy cost of a run.</summary>
public static class EnergyDiscount
{
    /// <summary>The factor for a run in that zone at that difficulty; null when there is no discount.</summary>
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
