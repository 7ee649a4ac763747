using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>Measures each of Ludvig's minigames, with taps at regular intervals.</summary>
static class MinigameBench
{
    const int Games = 3;
    const int Steps = 2400;
    const int StepsATap = 40;
    const int Hold = 14;

    public static void Run(string folder)
    {
        for (var id = 0; id < Games; id++)
            Play(folder, id);
    }

    static void Play(string folder, int id)
    {
        var game = new ScriptedGame(Launcher.Start(folder));
        FightBench.BeginRun(game);
        PlayerManager.DiscoverMinigame(id, null);
        PlayerManager.minigameData.GetInst(id)!.isNew = false;
        Game.startedMinigameFromScreen = true;
        SideModes.EnterMinigame(id);
        if (!game.WaitUntil(() => Game.InMinigame, 20))
            throw new InvalidOperationException($"Minigame {id} did not begin");
        game.Wait(8);
        Measure(game, DefManager.GetMiniGameDef(id)!.type);
        Launcher.Stop();
    }

    static void Measure(ScriptedGame game, MinigameType type)
    {
        var paper = new Paper();
        var times = new double[Steps];
        var made = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Steps; i++)
        {
            if (i % StepsATap == 0)
                game.Press(Vector2.Zero);
            else if (i % StepsATap == Hold)
                game.Release(Vector2.Zero);
            var start = Stopwatch.GetTimestamp();
            game.Step();
            paper.Draw();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        made = (GC.GetAllocatedBytesForCurrentThread() - made) / Steps;
        Array.Sort(times);
        Console.WriteLine(
            $"{type}: a step {times[Steps / 2]:0.00} ms (at most 1), the slowest hundredth {times[Steps * 99 / 100]:0.00} ms (at most 4), {made} bytes (at most 8192), {paper.Pieces} pieces"
        );
    }
}
