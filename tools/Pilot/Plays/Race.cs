namespace Emberway.Pilot;

/// <summary>The rush that is open, by its button under the games.</summary>
public static class Race
{
    public static RunReport Play(Session session, Skill skill)
    {
        var walker = new Walker(session);
        walker.GoHome();
        // The map tells what is open when one comes to it.
        walker.Tap("CharTab");
        walker.GoHome();
        walker.Tap("BattleTab");
        walker.GoHome();
        walker.Tap("GamesButton");
        walker.ReadUntil("The games", () => Eyes.View is SubScreenMain_V3);
        walker.Tap("Rush");
        walker.ReadUntil("The rush", () => Eyes.View is SubScreenRush);
        walker.Tap(Eyes.Button("Play") is null ? "Pay" : "Play");
        walker.ReadUntil("The race", () => Game.InRush && Walker.IsFighting);
        var run = new Fighter(session, skill).Run();
        walker.GoHome();
        return run;
    }
}
