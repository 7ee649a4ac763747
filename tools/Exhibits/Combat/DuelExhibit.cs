/*
 * Builds a small run by hand, for exhibits that need a hero and perhaps some goblins on a road. A
 * derived exhibit calls PutOnRoad before Place, since Place measures from the hero created there,
 * and its Tick calls the one here, which updates the parts of the game in turn. The scene lives in
 * the static state of the game, the map and the camera.
 */
namespace Emberway;

/// <summary>The base of exhibits in a run: the hero stands on a meadow road, and everything is ticked as usual.</summary>
public abstract class DuelExhibit : Exhibit
{
    const string Road = """
        begin 1
        area 1
          folder meadow
          start clearing
          loop glade
          end gate
        zone 1
          area 1
        """;

    protected static void PutOnRoad()
    {
        Showroom.LoadPlayer();
        Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        Game.state = GameState.Playing;
        Game.currentStats = new GameStats();
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Init(PlayerManager.CurrentClassInst!);
        var map = MapReader.Read("Road", Road);
        // The run points at the first area and zone of the map just read, so the road's text must
        // define both.
        Game.currentStartGameParams = new StartGameParams(
            StartGameType.MapMode,
            map.mapAreaDefs[0],
            null,
            map.mapZoneDefs[0].areas[0],
            map.mapZoneDefs[0],
            default
        );
        CameraController.Reset();
        Map.SetMap(map, Game.currentStartGameParams);
        Game.player.Reset();
        // The distance along the section is set before the snap to the path, and the camera comes
        // last because it follows the hero's final place.
        Game.player.distanceOnSection = 3;
        Game.player.SnapToPath();
        Game.player.StopWalking(0, null);
        CameraController.SnapToPlayer();
    }

    /// <summary>A goblin that only stands there, with a great deal of health.</summary>
    protected static Monster Place(Vector2 beforeHero)
    {
        // The offset is added to the hero's position: (0, 4) puts the goblin 4 units above him.
        var monster = ActorFactory.CreateMonster(
            Game.Def.MonsterDefs.monsterDefs[0],
            1,
            1,
            Game.player.Transform.Position + new Vector3(beforeHero, 0),
            canBeElite: false
        )!;
        monster.currentAIType = MonsterAIType.None;
        monster.GetAttributes()!.SetBaseValue(Attrib.Health, 100000);
        monster.GetAttributes()!.SetBaseValue(Attrib.CurrentHealth, 100000);
        monster.TryPlayAnimation(MonsterAnimations.IDLE, null, flipOnX: false, forcePlay: true);
        return monster;
    }

    public override void Tick(float dt)
    {
        // Set before anything is ticked, since some of the calls below get no time step as an
        // argument.
        Game.dt = dt;
        Game.TickTickables();
        ActorFactory.UpdateActiveMonstersOnScreen();
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        Game.player.Tick(dt);
        Game.UpdateMonsters(dt);
        Game.UpdateObstacles(dt);
        Game.UpdateBattleEffects(dt);
        CameraController.Tick(dt);
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        Game.UpdateBombs(dt);
        EffectManager.Tick(dt);
        Game.UpdatePaletteAnims(dt);
        Game.UpdateGenEffects(dt);
    }
}
