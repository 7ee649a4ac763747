using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Hero;

/// <summary>The hero on a short road of the meadow, with the steps of a run and nobody in his way.</summary>
public abstract class RoadTest : World.WorldTest
{
    const string Map = """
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

    readonly string folder = Directory.CreateTempSubdirectory("emberway").FullName;
    protected readonly Player hero;

    protected RoadTest()
    {
        Game.UseSaveLocation(folder);
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlatformManager.saveData.finishedTutorial = true;
        PlayerManager.SetData(PlatformManager.saveData.playerData);
        PlayerManager.RefreshDisplayData();
        Game.player = hero = ActorFactory.CreatePlayer();
        PlayerManager.hero = hero;
        hero.Init(PlayerManager.CurrentClassInst!);
        Start();
    }

    /// <summary>From the beginning of the road.</summary>
    protected void Start()
    {
        var map = MapReader.Read("map", Map);
        var area = map.mapAreaDefs[0];
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, area, null, map.mapZoneDefs[0].areas[0], map.mapZoneDefs[0], default);
        CameraController.Reset();
        Emberway.Map.SetMap(map, Game.currentStartGameParams);
        hero.Reset();
        hero.SnapToPath();
    }

    /// <summary>The part of a step that moves him and what he walks on.</summary>
    protected void Step()
    {
        Clock.BeginStep();
        Game.dt = Clock.StepLength;
        OrvAnimator.UpdateActiveAnimators(Game.dt);
        Emberway.Map.Tick(Game.dt);
        hero.Tick(Game.dt);
        CameraController.Tick(Game.dt);
        Routines.Advance(Game.dt);
        Scene.Sweep();
    }

    protected void Seconds(float seconds)
    {
        for (var left = (int)MathF.Round(seconds / Clock.StepLength); left > 0; left--)
            Step();
    }

    protected void Until(Func<bool> holds, float seconds = 30)
    {
        for (var left = seconds / Clock.StepLength; !holds(); left--)
        {
            Assert.True(left > 0, $"Nothing came of it. {string.Join(" | ", complaints)}");
            Step();
        }
    }

    protected void Give(Attrib attribute, float value) => hero.AddRunBonus(new RawAttributeBonus(attribute, value, 0, false));

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
