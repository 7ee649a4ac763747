namespace Emberway;

/// <summary>A door or a portal leads off the road. The road waits as it was left, and goes on when the hero comes back.</summary>
public static partial class Map
{
    /// <summary>The road that waits.</summary>
    sealed record HeldRoad(
        MapAreaDef Area,
        IArea? ZoneArea,
        MapEnvironmentDef? Environment,
        SpawnLogic? Waves,
        WaveType LatestWave,
        bool HasBossWave,
        (float Total, float PlusTweak, float Final, float Progress, float Past) Lengths,
        float Distance,
        AreaStats? Stats,
        bool HeroInvincible
    );

    static HeldRoad? heldRoad;

    /// <summary>The hero has left the road of this run, and will come back to it.</summary>
    public static bool OnDetour => heldRoad is not null;

    public static bool IsHeld(MapAreaDef area) => heldRoad?.Area == area;

    /// <summary>A side area has monsters of its own level, however strong those of the road are.</summary>
    public static int MonsterLevel => OnDetour ? currentArea!.side.Difficulty.monsterLevel : Game.currentStartGameParams?.difficulty?.monsterLevel ?? 1;

    /// <summary>From now on the waves and the distance are those of that area.</summary>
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
        run.distance = 0;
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
            Game.currentStats.areaStats,
            Game.player.Invincible
        );

    static void TakeUp(HeldRoad held)
    {
        heldRoad = null;
        // A hero who has beaten a boss behind a door was safe until here.
        Game.player.Invincible = held.HeroInvincible;
        (currentArea, currentZoneArea, monsterSpawning, latestWaveType, hasBossWave) = (
            held.Area,
            held.ZoneArea,
            held.Waves,
            held.LatestWave,
            held.HasBossWave
        );
        (totalDistance, totalDistancePlusTweak, finalWaveEndDistance, progressWOTweak, totalDistancePastEstimate) = held.Lengths;
        // A boss has died at the end of the detour, not at that of the road.
        (Game.currentStats!.distance, Game.currentStats.areaStats, Game.currentStats.showedAreaComplete) = (held.Distance, held.Stats, false);
        lastStretch = null;
        UpdateProgress(held.Distance);
    }

    /// <summary>A run that ends on a detour counts the way on the road too.</summary>
    public static void EndDetour()
    {
        if (heldRoad is { } held && Game.currentStats is { } run)
            run.distance += held.Distance;
        heldRoad = null;
    }
}
