namespace Emberway.Pilot;

/// <summary>A player's evening: run after run, and between them all that the hub offers him.</summary>
/// <param name="wish">The class that he changes to as soon as he may.</param>
public sealed class Life(Session session, Skill skill, CharacterClass wish = CharacterClass.Adventurer)
{
    /// <summary>Levels that monsters may have more than he, before he shuns them.</summary>
    const int Daring = 4;

    /// <summary>He has other things to do.</summary>
    const int HighestFloor = 10;

    readonly Walker walker = new(session);
    readonly Steward steward = new(session);

    /// <summary>He climbs each raid once. It makes him stronger than the road alone would.</summary>
    public bool VisitsFair { get; init; }

    public List<RunReport> Runs { get; } = [];

    /// <summary>Of the raids, which aren't among his runs.</summary>
    public List<RunReport> Floors { get; } = [];

    /// <summary>Gold, less what his chests gave him meanwhile.</summary>
    public int Spent { get; private set; }

    /// <summary>How long he has waited for energy.</summary>
    public TimeSpan Stalled { get; private set; }

    /// <summary>Told when he is home again and has seen to everything.</summary>
    public event Action<RunReport>? CameHome;

    /// <summary>The run that is under way when the time is over is played to its end.</summary>
    public void Play(TimeSpan length) => PlayUntil(() => session.Played >= length);

    public void PlayUntil(Func<bool> done)
    {
        for (walker.Arrive(); !done(); )
        {
            if (!Eyes.IsOnRoad)
                SetOut();
            Runs.Add(new Fighter(session, skill).Run());
            walker.GoHome();
            if (PlayerManager.CurrentCharacterClass != wish && PlayerManager.GetClassInstance(wish) is not null)
                steward.SwitchTo(wish);
            var gold = PlayerManager.Gold;
            steward.SeeToEverything();
            VisitFair();
            Spent += Math.Max(0, gold - PlayerManager.Gold);
            CameHome?.Invoke(Runs[^1]);
        }
    }

    /// <summary>Once in each raid.</summary>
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

    /// <summary>The easiest of those that he hasn't beaten. After two defeats he gathers strength on the hardest that he has, where no boss waits.</summary>
    Road ChooseRoad()
    {
        var dared = Road.All.Where(road => road.MonsterLevel <= PlayerManager.PlayerLevel + Daring).ToList();
        var ahead = dared.Where(road => road.IsNext).OrderBy(road => road.MonsterLevel);
        var humbled = Runs is [.., { End: RunEnd.Fallen }, { End: RunEnd.Fallen }];
        var behind = dared.Where(road => road.IsBeaten && !(humbled && road.HasBoss)).OrderByDescending(road => road.MonsterLevel);
        // A legend's first road lies far above him.
        return (humbled ? behind.Concat(ahead) : ahead.Concat(behind)).FirstOrDefault(Road.All.Where(road => road.IsNext).MinBy(road => road.MonsterLevel));
    }

    /// <summary>The whole map once more, and harder.</summary>
    void BecomeLegend()
    {
        walker.OpenTab("BattleTab");
        walker.Tap("LegendaryButton");
        walker.Tap("Yes");
        session.Expect("A new map", () => PlayerManager.Stars == 0);
        walker.GoHome();
        steward.SeeToEverything();
    }
}
