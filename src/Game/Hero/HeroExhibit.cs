/*
 * Puts the hero on a small built-in road so that he can be looked at without starting a normal
 * run. Show prepares the static game state in a fixed order: definitions and save data first, then
 * the looks, then the hero himself, and last the camera, the run's parameters and the map. Tick
 * then drives the animators, the map, the hero, the camera and the effects by hand.
 */
using Emberway.Engine;

namespace Emberway;

/// <summary>The hero on a road of the meadow. MORE may name a weapon, an armour and a helmet by their numbers.</summary>
public sealed class HeroExhibit : Exhibit
{
    const string Road = """
        begin 1
        area 1
          folder meadow
          start clearing
          loop glade
          loop pines
          end gate
        zone 1
          area 1
        """;

    public override string Kind => "hero";

    public override IEnumerable<string> Names => ["run"];

    public override float Moment => 1.5f;

    public override void Show(string name, IReadOnlyList<string> more)
    {
        // Comes before LoadPlatformData, so that the exhibit's data belongs to a folder under the
        // temp path.
        Game.UseSaveLocation(Path.Combine(Path.GetTempPath(), "emberway-look"));
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlatformManager.saveData.finishedTutorial = true;
        PlayerManager.SetData(PlatformManager.saveData.playerData);
        PlayerManager.RefreshDisplayData();
        // Written after RefreshDisplayData and before the hero is created, so the numbers from
        // MORE are in place when he is made.
        Dress(PlayerManager.displayData, more);
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Init(PlayerManager.CurrentClassInst!);
        PutOnRoad();
    }

    /// <summary>
    /// Position decides the meaning: "12", "7" sets weapon 12 and armour 7 and leaves the helmet as
    /// it was. Text that isn't a whole number makes int.Parse throw.
    /// </summary>
    static void Dress(PlayerDisplayData look, IReadOnlyList<string> more)
    {
        if (more.Count > 0)
            look.weaponDefId = int.Parse(more[0]);
        if (more.Count > 1)
            look.armorDefId = int.Parse(more[1]);
        if (more.Count > 2)
            look.helmetDefId = int.Parse(more[2]);
    }

    static void PutOnRoad()
    {
        Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        Game.state = GameState.Playing;
        Game.currentStats = new GameStats();
        var map = MapReader.Read("Road", Road);
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, map.mapAreaDefs[0], null, map.mapZoneDefs[0].areas[0], map.mapZoneDefs[0], default);
        CameraController.Reset();
        Map.SetMap(map, Game.currentStartGameParams);
        Game.player.Reset();
        Game.player.SnapToPath();
        CameraController.SnapToPlayer();
    }

    public override void Tick(float dt)
    {
        // Set first, because some code, such as the timed clips of Player, reads Game.dt instead
        // of taking the step as a parameter.
        Game.dt = dt;
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        Game.player.Tick(dt);
        CameraController.Tick(dt);
        Game.UpdatePaletteAnims(dt);
        Game.UpdateGenEffects(dt);
    }
}
