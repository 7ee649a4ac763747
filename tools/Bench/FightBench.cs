using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Benches;

/// <summary>
/// Measures the real game in a fight heavier than any of its own: monsters, effects and droplets are refilled at every step while the hero attacks.
/// The time of a step includes drawing its frame, but without a graphics card.
/// </summary>
sealed class FightBench
{
    const int Monsters = 40;
    const int Effects = 300;
    const int Droplets = 100;
    const int Steps = 6000;
    const int StepsASwing = 15;

    static readonly GenEffectType[] effects =
    [
        GenEffectType.MeleeHitEffect,
        GenEffectType.LargeDust,
        GenEffectType.Sparkle,
        GenEffectType.LargeExplosion,
        GenEffectType.MeleeHitEffectCritical,
        GenEffectType.FlameWaveTrail,
        GenEffectType.SmallExplosion,
        GenEffectType.IceNovaLarge,
        GenEffectType.PoisonBombExplosion,
        GenEffectType.StaticShock,
    ];

    readonly ScriptedGame game;
    readonly Paper paper = new();
    double withoutPicture;

    FightBench(string folder) => game = new ScriptedGame(Launcher.Start(folder));

    public static void Run(string folder)
    {
        var bench = new FightBench(folder);
        bench.SetOut();
        bench.Measure();
        Launcher.Stop();
    }

    void SetOut()
    {
        BeginRun(game);
        Game.player.StopWalking(0, null);
    }

    public static void BeginRun(ScriptedGame game)
    {
        game.WaitUntil(() => UI.IsInScreenGame() && !UI.TransitionInProgress(), 60);
        PlatformManager.saveData!.finishedTutorial = true;
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        var area = zone.areas[1];
        Game.InitiateGameLaunchSequence(new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[0], area, zone, StartGameEntryPoint.MapMode), 0);
        if (!game.WaitUntil(() => Game.state == GameState.Playing && UI.IsInHud() && !Game.startingGame, 20))
            throw new InvalidOperationException("The run did not begin");
        game.Wait(2);
    }

    void Measure()
    {
        // The first round fills the pools and lets the compiler finish, so it isn't measured.
        Play();
        var (kept, made) = (GC.GetTotalMemory(true), GC.GetAllocatedBytesForCurrentThread());
        var times = Play();
        (made, kept) = (GC.GetAllocatedBytesForCurrentThread() - made, GC.GetTotalMemory(true) - kept);
        Array.Sort(times);
        Console.WriteLine(
            $"fight: {Monsters} monsters, {Effects} effects, {Droplets} droplets, {paper.Pieces} pieces in the picture, {Game.currentStats!.kills} kills"
        );
        Console.WriteLine(
            $"fight: a step {times[Steps / 2]:0.00} ms (at most 1), the slowest hundredth {times[Steps * 99 / 100]:0.00} ms (at most 4), the slowest {times[^1]:0.0} ms"
        );
        Console.WriteLine(
            $"fight: {made / Steps} bytes a step (at most 8192), of which {Math.Max(kept, 0) / Steps} last; without a picture {Steps * Clock.StepLength * 1000 / withoutPicture:0} times as fast as life (at least 50)"
        );
    }

    double[] Play()
    {
        var times = new double[Steps];
        withoutPicture = 0;
        for (var i = 0; i < Steps; i++)
        {
            var start = Stopwatch.GetTimestamp();
            TopUp();
            if (i % StepsASwing == 0)
                Game.player.UseWeapon();
            game.Step();
            withoutPicture += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            paper.Draw();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            GoOn();
        }
        return times;
    }

    /// <summary>Rewards are announced and pause the run; those steps aren't counted.</summary>
    void GoOn()
    {
        if (Game.state == GameState.Playing)
            return;
        UI.CloseActiveSubscreenOrPopup();
        if (!game.WaitUntil(() => Game.state == GameState.Playing))
            throw new InvalidOperationException($"The fight has stopped: the game is {Game.state}, held by {string.Join(", ", Game.PausedBy)}");
    }

    static void TopUp()
    {
        Game.player.Invincible = true;
        var kinds = Game.Def.MonsterDefs.monsterDefs.Where(def => def.rarity == MonsterRarity.Basic);
        for (var i = ActorFactory.activeMonsterList.Count; i < Monsters; i++)
            ActorFactory.CreateMonster(kinds.ToList().RandElement()!, 1, -1, Ahead());
        for (var i = Game.currentGenEffects.Count; i < Effects; i++)
            Game.CreateGenEffect(Ahead().Vec2(), effects[Rng.Range(0, effects.Length)]);
        for (var i = Game.currentDroplets.Count; i < Droplets; i++)
            Game.CreateGoldDroplet(Ahead(), -1, 1);
    }

    static Vector3 Ahead() => new(Game.player.Position + new Vector2(Rng.Range(-2f, 2f), Rng.Range(1f, 6f)), 0);
}
