using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Bench;

/// <summary>A long fight: 300 sprite effects at once, and a new one for each that ends.</summary>
static class EffectBench
{
    const int Effects = 300;
    const int Steps = 3000;

    static readonly GenEffectType[] types =
    [
        GenEffectType.MeleeHitEffect, GenEffectType.LargeDust, GenEffectType.Sparkle, GenEffectType.LargeExplosion, GenEffectType.MeleeHitEffectCritical,
        GenEffectType.FlameWaveTrail, GenEffectType.SmallExplosion, GenEffectType.IceNovaLarge, GenEffectType.PoisonBombExplosion, GenEffectType.StaticShock,
    ];

    public static void Run()
    {
        Launcher.Stop();
        GameContent.Open();
        var watch = Stopwatch.StartNew();
        var defs = Game.Def.genericEffectDefs;
        var reading = watch.Elapsed.TotalMilliseconds;
        Game.state = GameState.Playing;
        Game.dt = Clock.StepLength;
        CameraController.worldBounds = Bounds.FromMinMax(new Vector3(-2.6f, -4.7f, 0), new Vector3(2.6f, 4.7f, 0));
        watch.Restart();
        Game.Preload(defs.Template, Effects);
        var making = watch.Elapsed.TotalMilliseconds;
        var times = new double[Steps];
        long bytes = 0;
        var made = 0;
        for (var i = -Steps; i < Steps; i++)
        {
            if (i == 0)
                (bytes, made) = (GC.GetAllocatedBytesForCurrentThread(), 0);
            var start = Stopwatch.GetTimestamp();
            made += Step();
            times[Math.Max(i, 0)] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Math.Max(made, 1);
        Array.Sort(times);
        Console.WriteLine($"effects: {Effects} at once, {made * 60 / Steps} new ones a second, a step {times[Steps / 2]:0.00} ms, the slowest hundredth {times[Steps * 99 / 100]:0.00} ms, "
            + $"{bytes} bytes a new one; read in {reading:0} ms, made in {making:0} ms");
    }

    static int Step()
    {
        var made = 0;
        for (; Game.currentGenEffects.Count < Effects; made++)
            Game.CreateGenEffect(new Vector2(Rng.Range(-2.5f, 2.5f), Rng.Range(-4.5f, 4.5f)), types[Rng.Range(0, types.Length)]);
        OrvAnimator.UpdateActiveAnimators(Game.dt);
        Routines.Advance(Game.dt);
        Game.UpdateGenEffects(Game.dt);
        return made;
    }
}
