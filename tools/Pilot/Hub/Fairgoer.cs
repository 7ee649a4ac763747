namespace Emberway.Pilot;

/// <summary>Visits the fair: climbs the raid as far as possible, and returns to collect its rewards.</summary>
public sealed class Fairgoer(Session session)
{
    readonly Walker walker = new(session);

    /// <summary>True when the player has the level and the energy, and hasn't been there yet.</summary>
    public static bool IsTempted =>
        LiveOps.RaidActive
        && LiveOps.inst!.raid is { } raid
        && PlayerManager.PlayerLevel >= raid.minPlayerLevelEntry
        && PlayerManager.Energy >= raid.raidEntryCost
        && MapRaids.CurrentCompletion is { entryCount: 0 };

    public void OpenTab()
    {
        walker.GoHome();
        walker.Tap("RaidTab");
        // The progress bars are animated to their new values, and take no taps meanwhile.
        walker.GoHome();
    }

    /// <param name="floors">The number of floors after which the climb ends.</param>
    /// <returns>A report for each floor.</returns>
    public IEnumerable<RunReport> Climb(Skill skill, int floors)
    {
        OpenTab();
        walker.Tap("PlayButton");
        for (var floor = 1; floor <= floors; floor++)
        {
            var next = floor;
            walker.ReadUntil($"Floor {floor}", () => MapRaids.currentFloor == next && Walker.IsFighting);
            var run = new Fighter(session, skill).Run();
            yield return run;
            if (run.End == RunEnd.Finished)
                continue;
            walker.GoHome();
            yield break;
        }
        walker.ReadUntil("The floor above", () => MapRaids.currentFloor > floors && Walker.IsFighting);
        walker.Leave();
    }

    /// <summary>Collects the rewards of the ladders and the day's challenges, and buys the first affordable thing in the shop.</summary>
    public void Collect()
    {
        OpenTab();
        while (Eyes.All<CmpEventReward>().Find(rung => rung.canCollect) is { } rung)
        {
            walker.Tap(rung, "RewardIcon");
            walker.GoHome();
        }
        if (SpecialEventCompletion.Instance is not { } progress || SpecialEvent.Instance is not { } running)
            return;
        if (progress.CanCollectChallenge())
        {
            Open("SeasonChallengeButton");
            while (progress.CanCollectChallenge())
                walker.Tap("LongtermRewardCollect");
            walker.GoHome();
        }
        if (running.currencyRewards.FindIndex(entry => progress.CanPurchase(entry, entry.index)) < 0)
            return;
        Open("SeasonRewardButton");
        walker.Tap(Eyes.All<CmpEventShopItem>().First(row => progress.CanPurchase(row.def, row.index)), "EntryButton");
        walker.GoHome();
    }

    /// <summary>The rows of the window appear one after another.</summary>
    void Open(string button)
    {
        walker.Tap(button);
        session.Wait(2);
    }
}
