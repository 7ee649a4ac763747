namespace Emberway;

/// <summary>
/// A boss in the real game: <c>Look boss 87/JUMP_ATTACK -at 1.5 out.png</c> shows the leap after 1.5 seconds. "arrival" shows the hero meeting the
/// boss, "fall" the boss's death, "defeat" the hero's death. Nothing else can hurt the hero.
/// </summary>
public sealed class BossExhibit : LiveExhibit
{
    const string Arrival = "arrival";
    const string Fall = "fall";
    const string Defeat = "defeat";

    public override string Kind => "boss";

    public override IEnumerable<string> Names =>
        Game
            .Def.MonsterDefs.monsterDefs.Where(def => def.bossDef is not null)
            .SelectMany(def => def.bossDef!.states.Select(state => state.name).Prepend(Arrival).Append(Fall).Append(Defeat).Select(name => $"{def.id}/{name}"));

    public override float Moment => 1;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var (id, moment) = (int.Parse(name.Split('/')[0]), name.Split('/')[1]);
        StartGame(more);
        GoTo(id);
        StepUntil(() => HasMet(moment == Arrival));
        if (Game.currentBoss.OrNone() is not { } boss)
            return;
        if (moment == Fall)
            Fell(boss);
        else if (moment == Defeat)
            FellHero();
        else if (moment != Arrival)
            boss.SetStateToSpecific(boss.currentBossStates.First(state => state.name == moment).stateId, true);
    }

    /// <summary>Kills the boss with a hit of the hero, otherwise it would leave no loot.</summary>
    void Fell(BossHandler boss) =>
        StepUntil(() =>
        {
            boss.monster.TakeDamage(
                new DamageData
                {
                    amount = boss.monster.MaxHP,
                    ignoresDefense = true,
                    source = Game.player,
                },
                null
            );
            return !boss.monster.IsAlive();
        });

    static void FellHero()
    {
        Game.player.Invincible = false;
        Game.player.SetCurrentHP(0);
    }

    public static bool HasMet(bool justNow)
    {
        if (UI.activePopup is PopupDialog { state: UIBase.State.Active } && PopupDialog.showingDialogEnd)
            DialogueTreeManager.DialogueFinished((int)DialogChoice.NoChoice);
        if (Game.currentBoss.OrNone() is { playerSeen: true } met)
            return justNow || met.playedIntro;
        // Closes everything that would delay the boss.
        if (UI.activeSubscreen is SubScreenEmberprint { state: UIBase.State.Active } fire)
            fire.Close();
        ActorFactory.KillAllActiveMonsters(other => !other.IsBoss);
        if (Game.currentBoss.Exists())
            return false;
        if (Map.monsterSpawning?.BossWave is { } wave)
        {
            Invite(wave);
            // Skips outposts and forks on the way.
            if (Map.nextMapNode is { type: not MapNodeType.END } && Map.currentMapNode is { type: not MapNodeType.END })
                Map.SwapInNewNextNode(Map.CurrentArea?.environmentDef?.end);
        }
        if (Game.state == GameState.Playing)
            Game.player.UseWeapon();
        return false;
    }

    /// <summary>The running wave is a copy, so the area's own boss appears again next time.</summary>
    static void Invite(Wave wave)
    {
        wave.monsterSpawnArgs =
        [
            new MonsterSpawnArgs
            {
                id = invited,
                count = 1,
                weight = 1,
            },
        ];
        wave.Init();
    }

    static int invited;

    /// <summary>Goes to the end of the area with that boss. A boss without an area appears at the end of the first area that has one.</summary>
    public static void GoTo(int bossId)
    {
        invited = bossId;
        // Marks the story's cut scenes as seen.
        Game.localDataInstance.seenCutScenes.AddRange(Enum.GetValues<CutSceneId>().Except(Game.localDataInstance.seenCutScenes));
        var guarded = WavesOf(wave => wave.waveType == WaveType.BOSS);
        var own = WavesOf(wave => wave.monsterSpawnArgs.Any(group => group.id == bossId));
        var wanted = Game.Def.AdventureMap.mapZoneDefs.Any(zone => zone.areas.Any(area => IsPlaced(area, own))) ? own : guarded;
        Enter(area => IsPlaced(area, wanted));
        // The boss's wave must come after all other waves.
        Game.currentStats!.distance = Game.currentStartGameParams!.zoneArea!.GetAreaWaves().Max(placed => placed.GetDistance()) - 1;
    }

    static HashSet<int> WavesOf(Func<Wave, bool> fits) => AI_DefManager.wavesData.waves.Where(fits).Select(wave => wave.id).ToHashSet();

    static bool IsPlaced(MapZoneArea area, HashSet<int> waves) => area.GetAreaWaves().Exists(placed => waves.Contains(placed.GetWaveId()));
}
