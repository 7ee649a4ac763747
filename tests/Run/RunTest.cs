using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>In the middle of a run through the first area, with an invincible hero.</summary>
public abstract class RunTest : IDisposable
{
    protected readonly TestGame game = new();

    protected RunTest()
    {
        game.UntilInHub();
        PlatformManager.saveData!.finishedTutorial = true;
        Launch(FirstArea());
        Hero.Invincible = true;
    }

    protected static Player Hero => Game.player;

    protected static StartGameParams FirstArea(StartGameType type = StartGameType.MapMode, StartGameEntryPoint entryPoint = StartGameEntryPoint.MapMode)
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        var area = zone.areas[0];
        return new StartGameParams(type, area.def, area.difficulties.FirstOrDefault(), area, zone, entryPoint);
    }

    protected void Launch(StartGameParams run)
    {
        Game.InitiateGameLaunchSequence(run, 0);
        game.UntilInRun();
        game.Seconds(1);
    }

    /// <summary>Attacks whatever is in the way until the condition is met.</summary>
    protected void Fight(Func<bool> until, float seconds)
    {
        for (var left = seconds; !until(); left -= 0.25f)
        {
            Assert.True(left > 0, $"He has come to {Hero.Position}");
            game.TapWorld(CameraController.worldBounds.Center.Vec2() + new Vector2(1.5f, 0));
            game.Steps(10);
        }
    }

    /// <summary>Reads all tips and closes them.</summary>
    protected void CloseTips()
    {
        while (UI.IsShowingPopup())
        {
            game.Until(() => !UI.TransitionInProgress());
            game.Tap(Key.Escape);
            game.Seconds(1);
        }
    }

    protected static Vector2 CameraPlace => CameraController.camTransform!.Position.Vec2();

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }
}
