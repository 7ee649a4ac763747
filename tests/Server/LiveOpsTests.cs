/*
 * Checks the live data of the game: news, login rewards, the raid calendar, settings, discounts,
 * support gifts and the daily reset. The constructor saves a player who has finished the tutorial.
 * StartAgain then kills that game and opens another on its folder, at another time if one is
 * given, to show what was saved or what a new day changes. The other tests build or read LiveOps
 * data directly and compare the results.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Server;

public sealed class LiveOpsTests : IDisposable
{
    readonly TestGame first = new(greet: true);

    public LiveOpsTests()
    {
        PlatformManager.saveData!.finishedTutorial = true;
        // Saved at once because StartAgain kills the game, which would lose the change.
        PlayerManager.SavePlayerData(toCloud: false);
    }

    public void Dispose() => first.Dispose();

    /// <summary>
    /// The caller must dispose the game that is returned. It is opened on the folder of first,
    /// which this class disposes itself.
    /// </summary>
    TestGame StartAgain(DateTime? now = null)
    {
        first.Kill();
        return new TestGame(first.Folder, now: now, greet: true);
    }

    [Fact]
    public void The_built_in_server_provides_news_login_rewards_and_a_raid()
    {
        // Read before the restart, so that the comparison below shows that the player keeps the
        // same code.
        var code = PlatformManager.GetPlayerCode();
        using var game = StartAgain();
        game.Until(() => LiveOps.inst is not null);

        Assert.Equal(8, code.Length);
        Assert.Equal(code, OrvApiServer.PlayerCode);
        var post = Assert.Single(LiveOps.inst!.newsPosts, post => post.forceShow);
        Assert.True(post is { enabled: true, timeSpan.IsActive: true });
        // The post needs exactly one text for each language. Count is left out, as it is the
        // number of languages and not one of them.
        Assert.Equal(
            Enum.GetValues<LocalizedLanguage>().Where(language => language != LocalizedLanguage.Count),
            post.text.Select(text => text.language).Order()
        );
        Assert.Equal(7, LiveOps.inst.dailyLoginBonus!.rewards.Count);
        Assert.True(LiveOps.RaidActive);
    }

    /// <summary>Checks the calendar every few hours over five years.</summary>
    [Fact]
    public void A_raid_always_runs_or_is_announced()
    {
        // The key is the start time of a raid, so a raid that is met again in a later step is not
        // counted twice.
        Dictionary<string, (int Raid, int Event)> raids = [];
        var begin = new DateTime(2025, 12, 20, 0, 1, 0);
        var quiet = 0;
        // Steps of 5 hours do not divide a day evenly, so within five days they fall on each hour
        // of the day.
        for (var now = begin; now < begin.AddYears(5); now = now.AddHours(5))
        {
            // The time span of a raid compares itself with the clock, so the clock has to move
            // along with the loop.
            Clock.Use(() => 0, () => now);
            var raid = LiveCalendar.At(now).raid!;
            var isNew = raids.TryAdd(raid.timeSpan.startTime, (raid.raidId, raid.specialEvent.FirstOrDefault()?.id ?? 0));

            Assert.True(raid.timeSpan.IsActive || raid.timeSpan.TimeUntil > TimeSpan.Zero, $"there is no raid on {now}");
            Assert.True(raid.timeSpan.TimeUntil < TimeSpan.FromDays(1), $"nothing goes on from {now}");
            // Asking again about the same raid must give the same id, whatever the hour.
            Assert.Equal(raids[raid.timeSpan.startTime].Raid, raid.raidId);
            // Each raid is announced before it begins.
            Assert.False(isNew && now != begin && raid.timeSpan.IsActive);
            // Counts the steps that fall into a break between raids.
            quiet += raid.timeSpan.IsActive ? 0 : 1;
        }
        // One raid a week: five years have about 261 weeks, and the range allows 260 to 265.
        Assert.InRange(raids.Count, 5 * 52, 5 * 53);
        // There must be breaks, but on average no more than four steps of 5 hours, about 20 hours,
        // for each raid.
        Assert.InRange(quiet, 1, 5 * 53 * 4);
        // The calendar uses four different pairs of raid and event over the five years.
        Assert.Equal(4, raids.Values.Distinct().Count());
    }

    [Fact]
    public void Extreme_settings_from_a_server_are_limited()
    {
        // The large multiplier is cut to 20, while NaN and the negative count become 0. The
        // regeneration time is raised from 0.5 to 1, which is checked where Apply has put it.
        LiveOps.SetLiveOpsInstance(
            Json.Read<LiveOps>("""{ "globalSettings": { "goldMult": 1e30, "monsterXPMult": "NaN", "energyRegenTime": 0.5, "dailyAdRevives": -3 } }""", "")
        );
        var settings = LiveOps.inst!.globalSettings!;
        settings.Apply();

        Assert.Equal((20, 0, 0), (settings.goldMult, settings.monsterXPMult, settings.dailyAdRevives));
        Assert.Equal(1, DefManager.mapModeFile.energyRegenTime);
    }

    [Fact]
    public void Live_data_tables_show_their_state_and_remaining_time()
    {
        // A span of one calendar year. Counted from the present year, it gives a raid that is
        // running, news that is still to come and settings that are over, whenever the test runs.
        ServerTimeSpan In(int year) => new() { startTime = $"1/1/{year}", endTime = $"1/1/{year + 1}" };
        var now = ServerManager.CurrentDateTime.Year;
        var live = new LiveOps
        {
            globalSettings = new() { enabled = true, creation = "May" },
            dailyLoginBonus = new() { id = 1 },
            raid = new()
            {
                enabled = true,
                raidId = 3,
                timeSpan = In(now),
            },
            newsPosts = [new() { enabled = true, timeSpan = In(now + 1) }],
            timedSettings = [new() { enabled = true, timeSpan = In(now - 2) }],
        };
        string[] expected =
        [
            "ID:0 ENABLED:True CREATION:May",
            "ID:1 ENABLED:False CREATION: REWARDS:7",
            "ID:0 ENABLED:True CREATION: -- RAIDID:3 MONSTERLV:10 DIFFMULT:2 TIMELEFT:",
            "ID:0 ENABLED:True CREATION: VRSN:1.4.03 REWARDS:0 TIME UNTIL:",
            "ID:0 ENABLED:True CREATION: ",
        ];
        // The remaining time changes with the clock, so the text after LEFT: or UNTIL: is cut off
        // before comparing.
        Assert.Equal(expected, live.Tables.Select(table => Regex.Replace($"{table}", "(?<=LEFT:|UNTIL:).*", "")));
        // Green needs a record that is enabled and not outside its time span. The news and the
        // timed settings are enabled but grey, as one has not begun and the other has ended.
        Assert.Equal([Color.Green, Color.Grey, Color.Green, Color.Grey, Color.Grey], live.Tables.Select(table => table.GetColor()));
    }

    [Fact]
    public void Live_data_records_are_found_and_copied()
    {
        var milestones = new StarMilestonesData
        {
            defs =
            [
                new() { id = 4, value = 1 },
                new()
                {
                    id = 4,
                    value = 2,
                    enabled = true,
                },
            ],
        };
        // Two records share the id 4, and the enabled one with value 2 is found although it comes
        // second.
        var found = milestones.GetDefOfId(4)!;
        var copy = found.Clone();
        copy.value = 9;
        Assert.Equal((2, 9, true, null), (found.value, copy.value, copy.enabled, milestones.GetDefOfId(5)));

        var rung = new RaidReward { unlockType = StarMilestone.Unlock.Gems, rewardAmount = 5 };
        var next = rung.Clone();
        next.rewardAmount = 8;
        Assert.Equal(("Gems", "+5 gems", "+8 gems"), (rung.Name, rung.Desc, next.Desc));

        var print = new EmberPrint { loopCount = 2, loopingBonusIds = [7] };
        var other = EmberPrint.GetClone(print)!;
        // The clone must have a list of its own: this change leaves the 7 in print as it was.
        other.loopingBonusIds[0] = 8;
        Assert.Equal((-1, 2, 7, null), (other.startingNodeId, other.loopCount, print.loopingBonusIds[0], EmberPrint.GetClone(null)));

        Assert.Equal("Shop", new OrvLink { English = "Shop", German = "Laden" }.GetFinalLabel());
    }

    [Fact]
    public void The_last_of_two_energy_discounts_applies()
    {
        // Shared by both discounts. The test's clock has to lie between these two dates, or
        // neither discount applies.
        const string Always = """ "enabled": true, "useEnergyCostModifier": true, "timeSpan": { "startTime": "1/1/2020", "endTime": "1/1/2030" }, """;
        var live = Json.Read<LiveOps>(
            $$"""
            { "globalSettings": { "energyCostMult": 0.9 }, "timedSettings": [
                { {{Always}} "energyCostZoneId": 1, "energyCostModifier": 0.2 },
                { {{Always}} "energyCostZoneId": 4, "energyCostModifier": 0.5, "energyCostDifficulty": 1 } ] }
            """,
            ""
        );
        PlatformManager.saveData!.playerData.liveOpsInst = live;
        Assert.Equal(0.5f, EnergyDiscount.For(4, MapModeDifficulty.Hard));
        // Zone 1 does not get the 0.2 of the earlier setting, because the later one takes its
        // place. It falls back to the global 0.9.
        Assert.Equal(0.9f, EnergyDiscount.For(1, MapModeDifficulty.Normal));
    }

    [Theory]
    [InlineData(eSupportGiftType.Gold, 0, 50, true)]
    [InlineData(eSupportGiftType.Gems, 0, -50, true)]
    [InlineData(eSupportGiftType.Gear, 0, 1, false)]
    [InlineData(eSupportGiftType.Relic, 999, 1, false)]
    [InlineData(eSupportGiftType.SetLevel, 0, 3, true)]
    [InlineData(eSupportGiftType.SendInSaveData, 0, 0, false)]
    public void Support_gifts_are_saved_before_they_are_shown(eSupportGiftType type, int defId, int amount, bool shown)
    {
        var (gold, gems) = (PlayerManager.Gold, PlayerManager.Gems);
        // Cleared so that the count below holds just the popups that the gift asks for.
        UI.PopupRequests.Clear();
        V3ServerCalls.ProcessSupportGifts([
            new()
            {
                giftType = type,
                defId = defId,
                amount = amount,
            },
        ]);
        // Counted before the restart, so that popups of the new game do not mix in.
        var popups = UI.PopupRequests.Count;
        using var game = StartAgain();

        // Gems stay the same in every row: the gift of -50 is shown but takes nothing away.
        Assert.Equal((gold + (type == eSupportGiftType.Gold ? amount : 0), gems), (PlayerManager.Gold, PlayerManager.Gems));
        Assert.Equal(type == eSupportGiftType.SetLevel ? amount : 1, PlayerManager.PlayerLevel);
        // A new level unlocks gear, however it was reached.
        Assert.Equal(type == eSupportGiftType.SetLevel, DefManager.GetAllGearDefs().Exists(def => PlayerManager.HasNewGearData(def.id)));
        Assert.Equal(shown ? 1 : 0, popups);
    }

    [Theory]
    [InlineData("2024-05-02 03:59", false)]
    [InlineData("2024-05-02 04:01", true)]
    public void The_daily_reset_at_four_refills_daily_allowances(string now, bool turned)
    {
        // Done before the revives are taken, so that a refill made by this check cannot hide the
        // result of the later one.
        DailyRollover.Check();
        // Takes more than the player has, which leaves 0 and not a negative number.
        PlayerManager.ModifyAdRevives(-99, true);
        // The text is read as UTC, so the rows lie a minute before and after the reset in any time
        // zone.
        using var game = StartAgain(DateTime.Parse(now, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal));
        DailyRollover.Check();

        var player = PlatformManager.saveData!.playerData;
        Assert.Equal(turned ? DefManager.iapShopData.dailyAdRevives : 0, PlayerManager.AdRevives);
        // The next reset is 4:00 on the same day for 03:59, and 4:00 on the day after for 04:01.
        Assert.Equal(ServerManager.GetTimeLeftUnix(new DateTime(2024, 5, turned ? 3 : 2, 4, 0, 0)), player.dailyResetUnixStamp);
        Assert.NotEmpty(player.mapCompletion.relicOpportunities);
        Assert.All(player.mapCompletion.relicOpportunities, relic => Assert.NotNull(DefManager.GetRelicDef(relic.relicId)));
        Assert.True(Game.RUN_DAILY_LOGIN);
    }
}
