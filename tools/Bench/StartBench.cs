using System.Diagnostics;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Bench;

/// <summary>From nothing to a hub that can be used, in a window; then how much faster than life the game runs without one.</summary>
static class StartBench
{
    const int Steps = 6000;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("emberway-bench-").FullName;
        Console.WriteLine($"start: a new player's hub after {InWindow(folder):0.0} s, a known one's after {InWindow(folder):0.0} s (at most 2)");

        var game = new ScriptedGame(Launcher.Start(folder));
        game.WaitUntil(() => Game.loadComplete, 60);
        var watch = Stopwatch.StartNew();
        game.Step(Steps);
        Console.WriteLine($"hub without a window: {Steps * Clock.StepLength / watch.Elapsed.TotalSeconds:0} times as fast as life (at least 50)");
        Launcher.Quit();
        Directory.Delete(folder, true);
    }

    static double InWindow(string folder)
    {
        var watch = Stopwatch.StartNew();
        using var window = new GameWindow("Bench");
        using var graphics = new RaylibGraphics(window);
        using var input = new RaylibInput(window);
        window.Run(new GameHost(Launcher.Start(folder), graphics, input), () => !Game.loadComplete && watch.Elapsed.TotalSeconds < 60);
        var time = watch.Elapsed.TotalSeconds;
        Launcher.Quit();
        return time;
    }
}
