namespace Emberway;

/// <summary>
/// Monsters at work: <c>Look fight 4 90 out.png</c> is the fourth area after 90 units of running, <c>Look fight all out.png</c> has one of every
/// kind. MORE may name a second number: how many seconds the hero stands still before the picture is taken.
/// </summary>
public sealed class FightExhibit : Exhibit
{
    const float LongestRun = 300;

    float left;

    public override string Kind => "fight";

    public override IEnumerable<string> Names => Game.Def.AdventureMap.mapAreaDefs.Select(area => $"{area!.id}").Append("all");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        Prepare();
        Begin(name == "all" ? 1 : int.Parse(name));
        if (name == "all")
        {
            LineUp();
            return;
        }
        var goal = more.Count > 0 ? float.Parse(more[0]) : 30;
        left = more.Count > 1 ? float.Parse(more[1]) : 0;
        for (var time = 0f; Game.currentStats!.distance < goal && time < LongestRun; time += Clock.StepLength)
            Step(Clock.StepLength);
        Game.player.StopWalking(0, null);
        for (; left > 0; left -= Clock.StepLength)
            Step(Clock.StepLength);
    }

    static void Prepare()
    {
        Showroom.LoadPlayer();
        Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        Game.currentStats = new GameStats();
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Init(PlayerManager.CurrentClassInst!);
    }

    static void Begin(int areaId)
    {
        var map = Game.Def.AdventureMap;
        var zone = map.mapZoneDefs.First(zone => zone.areas.Exists(area => area.id == areaId));
        var area = zone.areas.Find(area => area.id == areaId)!;
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, default);
        Game.state = GameState.Playing;
        CameraController.Reset();
        Map.SetMap(map, Game.currentStartGameParams);
        Game.player.Reset();
        Game.player.SnapToPath();
        CameraController.SnapToPlayer();
    }

    /// <summary>In their places for good: nobody moves or strikes.</summary>
    static void LineUp()
    {
        var defs = Game.Def.MonsterDefs.monsterDefs;
        for (var i = 0; i < defs.Count; i++)
        {
            var place = CameraController.Min + new Vector3(0.75f + 1.25f * (i % 4), 8.2f - 1.75f * (i / 4), 0);
            var monster = ActorFactory.CreateMonster(defs[i], 1, -1, place, canBeElite: false)!;
            monster.currentAIType = MonsterAIType.None;
            monster.TryPlayAnimation(MonsterAnimations.IDLE, null, false, true);
        }
    }

    public override void Tick(float dt) => Step(dt);

    static void Step(float dt)
    {
        Game.dt = dt;
        ActorFactory.UpdateActiveMonstersOnScreen();
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        Game.player.Tick(dt);
        Game.UpdateMonsters(dt);
        Game.UpdateBattleEffects(dt);
        CameraController.Tick(dt);
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        Game.UpdatePaletteAnims(dt);
        Game.UpdateGenEffects(dt);
        Routines.Advance(dt);
    }
}
