namespace Emberway.Pilot;

/// <summary>A player's long session: run after run, and everything that the hub offers between them.</summary>
/// <param name="wish">The class to change to as soon as possible.</param>
public sealed class Life(Session session, Skill skill, CharacterClass wish = CharacterClass.Adventurer)
{
    /// <summary>The number of levels that monsters may be ahead of the hero on a chosen road, while the hero can still gain levels.</summary>
    const int Daring = 4;

    /// <summary>The highest floor of a raid that is played, to limit the time.</summary>
    const int HighestFloor = 10;

    readonly Walker walker = new(session);
    readonly Steward steward = new(session);

    /// <summary>True to climb each raid once. It makes the hero stronger than the road alone would.</summary>
    public bool VisitsFair { get; init; }

    public List<RunReport> Runs { get; } = [];

    /// <summary>Reports of the raids' floors, which aren't among the runs.</summary>
    public List<RunReport> Floors { get; } = [];

    /// <summary>The gold that was spent, less what chests gave meanwhile.</summary>
    public int Spent { get; private set; }

    /// <summary>Time spent waiting for energy.</summary>
    public TimeSpan Stalled { get; private set; }

    /// <summary>The number of runs after which the bags were full.</summary>
    public int FullBags { get; private set; }

    /// <summary>Raised in the hub after each run, when everything there is done.</summary>
    public event Action<RunReport>? CameHome;

    /// <summary>A run that is in progress when the time is over is played to its end.</summary>
    public void Play(TimeSpan length) => PlayUntil(() => session.Played >= length);

    public void PlayUntil(Func<bool> done)
    {
        for (walker.Arrive(); !done(); )
        {
            if (!Eyes.IsOnRoad)
                SetOut();
            Runs.Add(new Fighter(session, skill).Run());
            walker.GoHome();
            FullBags += PlayerManager.HasEnoughRoomForNewGear(1) ? 0 : 1;
            if (PlayerManager.CurrentCharacterClass != wish && PlayerManager.GetClassInstance(wish) is not null)
                steward.SwitchTo(wish);
            var gold = PlayerManager.Gold;
            steward.SeeToEverything();
            VisitFair();
            Spent += Math.Max(0, gold - PlayerManager.Gold);
            CameHome?.Invoke(Runs[^1]);
        }
    }

    /// <summary>Visits the fair once in each raid.</summary>
    void VisitFair()
    {
        if (!VisitsFair || !Fairgoer.IsTempted)
            return;
        var fair = new Fairgoer(session);
        Floors.AddRange(fair.Climb(skill, HighestFloor));
        fair.Collect();
    }

    void SetOut()
    {
        if (Road.All.All(road => road.IsBeaten))
            BecomeLegend();
        var road = ChooseRoad();
        new Shopper(session).BuyEnergy(road.Energy);
        var before = session.Played;
        session.Expect("Energy", () => PlayerManager.Energy >= road.Energy, 3600);
        Stalled += session.Played - before;
        walker.SetOut(road);
    }

    static bool Dares(Road road) => PlayerManager.PlayerLevel >= DefManager.MaxLevel || road.MonsterLevel <= PlayerManager.PlayerLevel + Daring;

    /// <summary>The easiest road that isn't cleared. After two defeats the player trains on the hardest cleared road, which has no boss.</summary>
    Road ChooseRoad()
    {
        var dared = Road.All.Where(Dares).ToList();
        var ahead = dared.Where(road => road.IsNext).OrderBy(road => road.MonsterLevel);
        var humbled = Runs is [.., { End: RunEnd.Fallen }, { End: RunEnd.Fallen }];
        var behind = dared.Where(road => road.IsBeaten && !(humbled && road.HasBoss)).OrderByDescending(road => road.MonsterLevel);
        // For a legend, even the first road is far above the hero's level.
        return (humbled ? behind.Concat(ahead) : ahead.Concat(behind))
            .Concat(Road.All.OrderBy(road => road.IsNext ? 0 : 1).ThenBy(road => road.MonsterLevel))
            .First();
    }

    /// <summary>Starts the whole map again at a higher difficulty, unless this was the last legend.</summary>
    void BecomeLegend()
    {
        walker.OpenTab("BattleTab");
        if (Eyes.Button("LegendaryButton") is null)
            return;
        walker.Tap("LegendaryButton");
        walker.Tap("Yes");
        session.Expect("A new map", () => PlayerManager.Stars == 0);
        walker.GoHome();
        steward.SeeToEverything();
    }
}
