using Emberway.Engine;

namespace Emberway.Tests.Hero;

/// <summary>The hero on a short road of the meadow, with the steps of a run and no monsters.</summary>
public abstract class RoadTest : World.WorldTest
{
    const string Road = """
        begin 1
        area 1
          folder meadow
          start clearing
          loop glade
          loop bend
          end gate
        zone 1
          area 1
        """;

    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;
    protected readonly Player hero;

    /// <param name="level">High enough that the protection for beginners is off.</param>
    protected RoadTest(int level = 10)
    {
        Game.UseSaveLocation(folder);
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlatformManager.saveData.finishedTutorial = true;
        PlayerManager.SetData(PlatformManager.saveData.playerData);
        PlayerManager.RefreshDisplayData();
        PlayerManager.CurrentClassInst!.level = level;
        Game.player = hero = ActorFactory.CreatePlayer();
        hero.Init(PlayerManager.CurrentClassInst);
        Start();
    }

    /// <summary>Starts at the beginning of the road.</summary>
    protected void Start()
    {
        var map = MapReader.Read("map", Road);
        var zone = map.mapZoneDefs[0];
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, map.mapAreaDefs[0], null, zone.areas[0], zone, default);
        CameraController.Reset();
        Map.SetMap(map, Game.currentStartGameParams);
        hero.Reset();
        hero.SnapToPath();
        hero.attackChainsToPickFrom.Clear();
    }

    /// <summary>Runs the part of a step that moves the hero and the road.</summary>
    protected void Step()
    {
        Clock.BeginStep();
        Game.dt = Clock.StepLength;
        OrvAnimator.UpdateActiveAnimators(Game.dt);
        Map.Tick(Game.dt);
        hero.Tick(Game.dt);
        CameraController.Tick(Game.dt);
        Game.UpdateGenEffects(Game.dt);
        Routines.Advance(Game.dt);
        Scene.Sweep();
    }

    protected void Seconds(float seconds)
    {
        for (var left = (int)MathF.Round(seconds / Clock.StepLength); left > 0; left--)
            Step();
    }

    /// <summary>Returns the seconds that it took.</summary>
    protected float Until(Func<bool> holds, float seconds = 30)
    {
        var steps = 0;
        for (; !holds(); steps++)
        {
            Assert.True(steps < seconds / Clock.StepLength, $"Nothing came of it in {seconds} s. {string.Join(" | ", complaints)}");
            Step();
        }
        return steps * Clock.StepLength;
    }

    /// <summary>Gives the hero exactly this value, whatever gear and skills add.</summary>
    protected void Have(Attrib attribute, float value)
    {
        var bonus = new RawAttributeBonus(attribute, value - hero.attributes.GetAttributeValue(attribute), 0, false);
        hero.AddRunBonus(bonus);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
