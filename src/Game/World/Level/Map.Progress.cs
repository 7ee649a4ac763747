namespace Emberway;

/// <summary>How far the run has come along its area.</summary>
public static partial class Map
{
    /// <summary>The distance of the last wave.</summary>
    public static float totalDistance;

    public static float totalDistancePlusTweak;

    /// <summary>0 to 1, for the distance bar.</summary>
    public static float progress;

    public static float progressWOTweak;
    public static float finalWaveEndDistance;

    /// <summary>How far the hero has run since the last wave's distance.</summary>
    public static float totalDistancePastEstimate;

    static void ResetProgress()
    {
        totalDistancePastEstimate = progress = progressWOTweak = 0;
        totalDistance = currentZoneArea!.GetAreaWaves().Where(wave => wave.GetEnabled()).Select(wave => wave.GetDistance()).DefaultIfEmpty().Max();
        totalDistancePlusTweak = totalDistance + currentZoneArea.GetTotalDistanceTweak();
    }

    static void UpdateProgress(float distance)
    {
        progress = Ratio(distance, totalDistancePlusTweak);
        var before = progressWOTweak;
        progressWOTweak = Ratio(distance, totalDistance);
        if (progressWOTweak < 1)
            return;
        if (before < 1)
            finalWaveEndDistance = distance;
        else
            totalDistancePastEstimate = distance - finalWaveEndDistance;
    }

    /// <summary>An area without waves never gets on.</summary>
    static float Ratio(float distance, float total) => total > 0 ? Math.Clamp(distance / total, 0, 1) : 0;
}
