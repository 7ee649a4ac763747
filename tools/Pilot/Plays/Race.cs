namespace Emberway.Pilot;

/// <summary>The current rush event, opened with its button below the minigames.</summary>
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
