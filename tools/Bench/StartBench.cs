using System.Diagnostics;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Benches;

/// <summary>
/// Measures the time from the start to a usable hub, in a window; then how much faster than real time the game runs without a window.
/// </summary>
static class StartBench
{
    const int Steps = 6000;

    public static void Run(string folder)
    {
        // The first start is a cold one, and is measured from the start of the process.
        var (picture, hub) = InWindow(folder, Process.GetCurrentProcess().StartTime);
        Console.WriteLine($"start: the first picture after {picture:0.0} s (at most 2), a new player's hub {hub - picture:0.0} s later (at most 2)");

        var game = new ScriptedGame(Launcher.Start(folder));
        game.WaitUntil(() => Game.loadComplete, 60);
        var watch = Stopwatch.StartNew();
        game.Step(Steps);
        Console.WriteLine($"hub without a window: {Steps * Clock.StepLength / watch.Elapsed.TotalSeconds:0} times as fast as life (at least 50)");
        Launcher.Quit();
    }

    static (double Picture, double Hub) InWindow(string folder, DateTime start)
    {
        using var window = new GameWindow("Bench");
        using var graphics = new RaylibGraphics(window);
        var input = new RaylibInput(window);
        double? picture = null;
        window.Run(new GameHost(Launcher.Start(folder), graphics, input), () =>
        {
            if (UI.IsScreenActive(UISubType.ScreenLoad))
                picture ??= Passed();
            return !Game.loadComplete && Passed() < 60;
        });
        var hub = Passed();
        Console.WriteLine(
            $"definitions: read in {BenchIt.BenchList.Find(sample => sample.SampleName == "Defs.LoadAllDefs")?.Elapsed.TotalMilliseconds:0} ms (at most 300)"
        );
        Launcher.Quit();
        return (picture ?? hub, hub);

        double Passed() => (DateTime.Now - start).TotalSeconds;
    }
}
