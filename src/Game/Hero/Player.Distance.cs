namespace Emberway;

/// <summary>Rewards for distance, and the end of a level.</summary>
public sealed partial class Player
{
    const float RESTORATION_SKILL_DISTANCE = 25;
    const float PointsDistance = 25;
    const float ShieldDistance = 100;

    float apGainEvery25m;
    float shieldGainEvery100m;
    float _restorationSkillDistanceTicker;

    /// <summary>Absorbs damage before health is lost.</summary>
    public float currentShield;
    public float maxShield;

    /// <summary>The distance during story scenes doesn't count.</summary>
    static bool Listens => Game.state == GameState.Cutscene || PopupDialog.IsOpenOrComing;

    /// <summary>The time of a run ends with its boss or at its goal: the boss's end and the hero's cheering don't count.</summary>
    static bool IsDecided => BossIsBeaten || Game.currentDungeon is { settled: true } or { ending: true } || (Game.InRush && Rushes.endingRush);

    void CountTime(float dt)
    {
        var run = Game.currentStats!;
        if (!OnSpecialNode && !Listens)
        {
            run.time += dt;
            if (run.areaStats is { } area)
                area.time += dt;
        }
        if (Game.currentDungeon is { } dungeon)
            ScreenHUD.dungeonTime = dungeon.currentDungeonTime += dt;
        if (Game.InRush)
            ScreenHUD.dungeonTime = Rushes.playerRushInstance!.currentRunTime += dt;
    }

    void CountDistance(float dt, float travelled)
    {
        if (!IsDecided)
            CountTime(dt);
        var run = Game.currentStats!;
        run.distance += travelled;
        if (onSection!.currentNode?.type != MapNodeType.END)
        {
            run.raidDistanceTotal += travelled;
            run.raidDistanceToSync += travelled;
        }
        Reward(travelled);
        DistanceChests.Count(travelled);
        CheckLevelEnd();
    }

    void Reward(float travelled)
    {
        apGainEvery25m += travelled;
        if (apGainEvery25m >= PointsDistance)
        {
            apGainEvery25m = 0;
            if (GetAttributeValue(Attrib.ApGainEvery25m) is > 0 and var points)
                ModifyAP(points, playGainEffect: true, showNegativeDmgNumber: false, showNumber: true);
        }
        shieldGainEvery100m += travelled;
        if (shieldGainEvery100m < ShieldDistance)
            return;
        shieldGainEvery100m = 0;
        if (GetAttributeValue(Attrib.GainShieldEvery100m) is > 0 and var shield)
            currentShield = maxShield = shield;
    }

    /// <summary>Unlike the other rewards, this one keeps the remaining distance.</summary>
    void Restore(float travelled)
    {
        _restorationSkillDistanceTicker += travelled;
        if (_restorationSkillDistanceTicker < RESTORATION_SKILL_DISTANCE || GetAttributeValue(Attrib.Restoration) is not (> 0 and var points))
            return;
        ModifyAP(points, playGainEffect: true, showNegativeDmgNumber: false, showNumber: true);
        _restorationSkillDistanceTicker -= RESTORATION_SKILL_DISTANCE;
    }
}
