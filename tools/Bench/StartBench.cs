using System.Diagnostics;
using Emberway.Engine;

namespace Emberway.Bench;

/// <summary>How long the game takes from nothing to the hub, without a window, and how much faster than life it then runs.</summary>
static class StartBench
{
    const int Seconds = 60;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("emberway-").FullName;
        Game.UseSaveLocation(folder);
        Game.gameSettings = new GameSettingsData { initialLanguageSet = true };
        Game.SaveGameSettingsToDisk();
        Measure(folder, "first start in the process");
        Measure(folder, "next start");
        Directory.Delete(folder, true);
    }

    static void Measure(string folder, string name)
    {
        var watch = Stopwatch.StartNew();
        var loop = new GameLoop(Launcher.Start(folder));
        while (!Game.loadComplete)
            loop.Step();
        Console.WriteLine($"{name}: hub after {watch.ElapsedMilliseconds} ms");
        watch.Restart();
        for (var i = 0; i < Seconds / Clock.StepLength; i++)
            loop.Step();
        Console.WriteLine($"{name}: the hub runs {Seconds / watch.Elapsed.TotalSeconds:0} times as fast as life");
        Launcher.Stop();
    }
}
