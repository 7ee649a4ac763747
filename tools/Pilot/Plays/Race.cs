namespace Emberway.Pilot;

/// <summary>The rush that is open, by its button under the games.</summary>
public static class Race
{
    public static RunReport Play(Session session, Skill skill)
    {
        var walker = new Walker(session);
        Doors.Follow(session, "BattleTab GamesButton Rush Play|Pay");
        walker.ReadUntil("The race", () => Game.InRush && Walker.IsFighting);
        var run = new Fighter(session, skill).Run();
        walker.GoHome();
        return run;
    }
}
