namespace Emberway.Pilot;

/// <summary>Visits the people who have returned to the town, and nobody twice without a reason.</summary>
public sealed class Townsman(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>True when the town was visited before; the first visit only looks at it.</summary>
    bool knowsTown;

    public void VisitTown()
    {
        if (!PlayerManager.IsVellTownUnlocked() || knowsTown && PlayerManager.npcStateData.GetNewVellTownResidents().Length == 0)
            return;
        knowsTown = true;
        walker.OpenTab("BattleTab");
        walker.Tap("TownButton");
        walker.ReadUntil("The town", IsInTown);
        for (var i = 0; i < Eyes.All<CmpTownHouse>().Count; i++)
        {
            walker.Tap(Eyes.All<CmpTownHouse>()[i], "Door");
            walker.ReadUntil("The town again", IsInTown);
        }
        walker.GoHome();
    }

    static bool IsInTown() => Eyes.IsCalm && Eyes.View is ScreenTownView;
}
