namespace Emberway.Pilot;

/// <summary>A raid, from the fair's tab up its floors until the hero falls.</summary>
public static class Climb
{
    /// <param name="floors">Above these he turns back.</param>
    /// <returns>A report for each floor.</returns>
    public static IEnumerable<RunReport> Play(Session session, Skill skill, int floors)
    {
        var walker = new Walker(session);
        walker.GoHome();
        walker.Tap("RaidTab");
        // The ladders run up to what is new, and hold his finger meanwhile.
        walker.GoHome();
        walker.Tap("PlayButton");
        for (var floor = 1; floor <= floors; floor++)
        {
            var next = floor;
            walker.ReadUntil($"Floor {floor}", () => MapRaids.currentFloor == next && Walker.IsFighting);
            var run = new Fighter(session, skill).Run();
            yield return run;
            if (run.End != RunEnd.Finished)
            {
                walker.GoHome();
                yield break;
            }
        }
        walker.ReadUntil("The floor above", () => MapRaids.currentFloor > floors && Walker.IsFighting);
        walker.Leave();
    }
}
