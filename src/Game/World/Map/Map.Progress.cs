namespace Emberway;

/// <summary>The run's progress through its area.</summary>
public static partial class Map
{
    /// <summary>The distance at which the last wave begins.</summary>
    public static float totalDistance;

    public static float totalDistancePlusTweak;

    /// <summary>From 0 to 1, for the distance bar.</summary>
    public static float progress;

    public static float progressWOTweak;
    public static float finalWaveEndDistance;

    /// <summary>How far the hero has run beyond the last wave's distance.</summary>
    public static float totalDistancePastEstimate;

    /// <summary>From where the goal is known: how far the bar was then, and the way until there.</summary>
    static (float Progress, float From, float Goal)? lastStretch;

    static void ResetProgress()
    {
        lastStretch = null;
        totalDistancePastEstimate = progress = progressWOTweak = 0;
        totalDistance = currentZoneArea!.GetAreaWaves().Where(wave => wave.GetEnabled()).Select(wave => wave.GetDistance()).DefaultIfEmpty().Max();
        totalDistancePlusTweak = totalDistance + currentZoneArea.GetTotalDistanceTweak();
    }

    static void UpdateProgress(float distance)
    {
        lastStretch ??= FindGoal(distance);
        progress = lastStretch is { } stretch
            ? float.Lerp(stretch.Progress, 1, Ratio(distance - stretch.From, stretch.Goal - stretch.From))
            : Ratio(distance, totalDistancePlusTweak);
        var before = progressWOTweak;
        progressWOTweak = Ratio(distance, totalDistance);
        if (progressWOTweak < 1)
            return;
        if (before < 1)
            finalWaveEndDistance = distance;
        else
            totalDistancePastEstimate = distance - finalWaveEndDistance;
    }

    /// <summary>The road ends with a whole section, so the tuning can only guess where. The bar is full at the goal, and not before.</summary>
    static (float, float, float)? FindGoal(float distance) =>
        nextSection.OrNone()?.currentNode?.type == MapNodeType.END && Game.player.OrNone() is { } hero && hero.onSection == currentSection
            ? (Ratio(distance, totalDistancePlusTweak), distance, distance + hero.PlayerDistanceLeftOnSection() + Game.Def.finishedLevelDistOffset)
            : null;

    /// <summary>An area without waves has no progress.</summary>
    static float Ratio(float distance, float total) => total > 0 ? Math.Clamp(distance / total, 0, 1) : 0;
}
