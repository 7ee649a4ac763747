namespace Emberway;

/// <summary>
/// A boss at work in the real game: <c>Look boss 87/JUMP_ATTACK -at 1.5 out.png</c> is that long into his leap. "arrival" is the moment in which
/// the hero meets him, "fall" the one in which he is beaten, "defeat" the hero's. Nothing else can hurt the hero.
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

    /// <summary>By the hero's hand, or he would leave nothing.</summary>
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
        if (Game.currentBoss.OrNone() is { } boss)
            return justNow ? boss.playerSeen : boss.playedIntro;
        // Nobody and nothing else may keep him waiting.
        ActorFactory.KillAllActiveMonsters();
        if (Game.state == GameState.Playing)
            Game.player.UseWeapon();
        return false;
    }

    /// <summary>Into the first area that he guards, and to its end.</summary>
    public static void GoTo(int bossId)
    {
        var waves = AI_DefManager.wavesData.waves.Where(wave => wave.monsterSpawnArgs.Any(group => group.id == bossId)).Select(wave => wave.id).ToHashSet();
        Enter(area => area.GetAreaWaves().Exists(placed => waves.Contains(placed.GetWaveId())));
        // His wave must come after all the others.
        Game.currentStats!.distance = Game.currentStartGameParams!.zoneArea!.GetAreaWaves().Max(placed => placed.GetDistance()) - 1;
    }
}
