namespace Emberway.Pilot;

/// <summary>Every area on every difficulty, chosen on the map, by each class in turn.</summary>
public static class Tour
{
    const int Tries = 3;

    /// <param name="lead">The number of levels that the hero is above the monsters.</param>
    public static IEnumerable<RunReport> Play(Session session, Skill skill, int lead)
    {
        var walker = new Walker(session);
        walker.GoHome();
        var classes = DefManager._classDefs.Keys.Order().ToList();
        foreach (var (turn, road) in Road.All.OrderBy(road => road.Difficulty).Index().ToList())
        {
            for (var tries = 0; !road.IsBeaten; tries++)
            {
                if (tries == Tries)
                    throw session.DeadEnd($"The road {road} can't be beaten");
                Guest.Become(classes[turn % classes.Count], road.MonsterLevel + lead);
                walker.SetOut(road);
                yield return new Fighter(session, skill).Run();
                walker.GoHome();
            }
        }
    }
}
