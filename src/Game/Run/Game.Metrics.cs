/*
 * Passes the start of a mode, the hero's death and the regular dumps on to the metrics classes.
 */
namespace Emberway;

/// <summary>What the course of the game reports.</summary>
public sealed partial class Game
{
    static void SubmitModeStart(string modeName) => MetricManager.SubmitModeStart(modeName);

    static void ReportDeath()
    {
        // Nothing is sent unless both the stats and the start parameters of a run exist.
        if (currentStats is { } run && currentStartGameParams is { } parameters)
            OrvMetrics.SendInPlayerDeath(run, parameters);
    }

    static void ReportMetrics()
    {
        OrvMetrics.SendInPlayerDump();
        OrvMetrics.SendInDump();
    }
}
