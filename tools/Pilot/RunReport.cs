using Emberway.Engine;

namespace Emberway.Pilot;

public enum RunEnd { Finished, Fallen, Left, Stuck }

/// <summary>How a run went, as somebody beside the player would write it down.</summary>
public sealed class RunReport
{
    readonly Dictionary<Monster, (float Health, int Blows)> known = [];
    readonly List<Monster> gone = [];
    readonly int goldBefore = PlayerManager.Gold;
    readonly int gemsBefore = PlayerManager.Gems;
    readonly int potionsBefore = PlayerManager.NumHealthPotions;
    float health;
    double began = Clock.Time;
    double crowd;
    double crowded;
    long steps;

    public RunEnd End { get; private set; }
    public double Seconds { get; private set; }
    public int Level { get; } = Game.player.GetLevel();
    public int LevelAfter { get; private set; }
    public float LeastHealth { get; private set; } = 1;

    /// <summary>In parts of his full health.</summary>
    public float Lost { get; private set; }
    public int Gold { get; private set; }
    public int Gems { get; private set; }
    public int Potions { get; private set; }
    public int Distance { get; private set; }
    public MonsterDef? KilledBy { get; private set; }
    public Average PlainBlows { get; } = new();
    public Average EliteBlows { get; } = new();
    public int MostAtOnce { get; private set; }

    /// <summary>While anybody is there.</summary>
    public double UsualCrowd => crowded > 0 ? crowd / crowded : 0;

    /// <summary>The part of the time in which nobody was there.</summary>
    public double Empty => steps > 0 ? 1 - crowded / steps : 0;

    public int Kills => PlainBlows.Count + EliteBlows.Count;

    /// <summary>Once a step. Tells when the run is over.</summary>
    public RunEnd? Watch()
    {
        if (Game.currentStats is { showedAreaComplete: true })
            return RunEnd.Finished;
        if (ScreenHUD.instance.OrNone() is { showingReviveUI: true } || UI.IsScreenActive(UISubType.ScreenBattleOver))
            return RunEnd.Fallen;
        if (Game.state is GameState.Idle or GameState.GameOver && !Game.startingGame)
            return RunEnd.Left;
        if (Game.state != GameState.Playing)
            return null;
        steps++;
        var there = ActorFactory.currentOnScreenMonsters.Count;
        MostAtOnce = Math.Max(MostAtOnce, there);
        if (there > 0)
            (crowd, crowded) = (crowd + there, crowded + 1);
        WatchHealth();
        WatchMonsters();
        return null;
    }

    void WatchHealth()
    {
        var now = Sight.Health;
        if (now < health)
            Lost += health - now;
        health = now;
        LeastHealth = MathF.Min(LeastHealth, now);
    }

    void WatchMonsters()
    {
        foreach (var monster in ActorFactory.activeMonsterList)
        {
            if (!known.TryGetValue(monster, out var seen) && monster.CurHP <= 0)
                continue;
            var (before, blows) = seen.Health > 0 ? seen : (monster.MaxHP, 0);
            if (monster.CurHP < before)
                blows++;
            known[monster] = (monster.CurHP, blows);
        }
        foreach (var (monster, (left, blows)) in known)
        {
            if (left > 0 && ActorFactory.activeMonsterList.Contains(monster))
                continue;
            gone.Add(monster);
            if (left <= 0 && monster.monsterDef.tier != MonsterTier.Boss)
                (monster.isElite || monster.monsterDef.rarity != MonsterRarity.Basic ? EliteBlows : PlainBlows).Add(blows);
        }
        foreach (var monster in gone)
            known.Remove(monster);
        gone.Clear();
    }

    public RunReport Close(RunEnd end)
    {
        End = end;
        Seconds = Clock.Time - began;
        LevelAfter = Game.player.GetLevel();
        Gold = PlayerManager.Gold - goldBefore;
        Gems = PlayerManager.Gems - gemsBefore;
        Potions = potionsBefore - PlayerManager.NumHealthPotions;
        Distance = (int)(Game.currentStats?.distance ?? 0);
        KilledBy = end == RunEnd.Fallen ? Game.currentStats?.killedBy : null;
        return this;
    }
}
