namespace Emberway;

/// <summary>A detour through a door or a portal. The road is kept as it was, and continues when the hero returns.</summary>
public static partial class Map
{
    /// <summary>The state of the road during a detour.</summary>
    sealed record HeldRoad(
        MapAreaDef Area,
        IArea? ZoneArea,
        MapEnvironmentDef? Environment,
        SpawnLogic? Waves,
        WaveType LatestWave,
        bool HasBossWave,
        (float Total, float PlusTweak, float Final, float Progress, float Past) Lengths,
        float Distance,
        float Time,
        AreaStats? Stats,
        bool HeroInvincible
    );

    static HeldRoad? heldRoad;

    /// <summary>True while the hero has left the run's road for a detour.</summary>
    public static bool OnDetour => heldRoad is not null;

    public static bool IsHeld(MapAreaDef area) => heldRoad?.Area == area;

    /// <summary>The monsters' level: a side area has its own, independent of the road's.</summary>
    public static int MonsterLevel => OnDetour ? currentArea!.side.Difficulty.monsterLevel : Game.currentStartGameParams?.difficulty?.monsterLevel ?? 1;

    /// <summary>Switches the waves, the distance and the clock to those of that area.</summary>
    static void ChangeRoad(MapAreaDef? area)
    {
        if (area is null || area == currentArea)
            return;
        if (heldRoad is { } held && (area == held.Area || area.environmentDef == held.Environment))
        {
            TakeUp(held);
            return;
        }
        heldRoad ??= Hold();
        (currentArea, currentZoneArea, latestWaveType) = (area, area.side, WaveType.NORMAL);
        var run = Game.currentStats!;
        run.distance = run.time = 0;
        run.areaStats = new AreaStats(area, area.side);
        BeginWaves();
    }

    static HeldRoad Hold() =>
        new(
            currentArea!,
            currentZoneArea,
            currentEnvironment,
            monsterSpawning,
            latestWaveType,
            hasBossWave,
            (totalDistance, totalDistancePlusTweak, finalWaveEndDistance, progressWOTweak, totalDistancePastEstimate),
            Game.currentStats!.distance,
            Game.currentStats.time,
            Game.currentStats.areaStats,
            Game.player._invincible
        );

    static void TakeUp(HeldRoad held)
    {
        heldRoad = null;
        // The hero is invincible after beating a boss behind a door; this ends here.
        Game.player.Invincible = held.HeroInvincible;
        (currentArea, currentZoneArea, monsterSpawning, latestWaveType, hasBossWave) = (
            held.Area,
            held.ZoneArea,
            held.Waves,
            held.LatestWave,
            held.HasBossWave
        );
        (totalDistance, totalDistancePlusTweak, finalWaveEndDistance, progressWOTweak, totalDistancePastEstimate) = held.Lengths;
        // The boss who died was at the end of the detour, not at the end of the road.
        var run = Game.currentStats!;
        (run.distance, run.time, run.areaStats, run.showedAreaComplete) = (held.Distance, held.Time, held.Stats, false);
        lastStretch = null;
        UpdateProgress(held.Distance);
    }

    /// <summary>When a run ends on a detour, the distance and the time on the road are counted too.</summary>
    public static void EndDetour()
    {
        if (heldRoad is { } held && Game.currentStats is { } run)
        {
            run.distance += held.Distance;
            run.time += held.Time;
        }
        heldRoad = null;
    }
}
