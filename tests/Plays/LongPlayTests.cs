/*
 * Plays whole games through a simulated session with fixed seeds and judges them by what was
 * recorded: the run reports, the views seen and the list of complaints. A typical test creates a
 * Session, prepares the profile with Guest, lets a scripted actor such as Life, Doors, Modes or
 * Monkey play, and only then asserts. Disposing the session ends the game, so whatever needs it
 * must be read before. The sets of views in StoryTests and ModeTests serve twice: their own tests
 * demand that the views were seen, and ViewTests counts them as covered when it looks for views
 * that no play opens.
 */
using Emberway.Engine;
using Emberway.Pilot;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Plays;

// Long tests with the scripted player, each in its own class so that they can run in parallel. When the player can't continue, the test ends with a
// DeadEndException that describes the situation.

public sealed class TourTests
{
    [Fact]
    public void Every_area_is_beaten_on_every_difficulty_by_the_classes_in_turn()
    {
        using var session = new Session(2);
        // ToList completes the tour here, before the stars and complaints below are read. Runs
        // that didn't finish are dropped, so a lost attempt that was repeated with success does no
        // harm.
        var won = Tour.Play(session, Skill.Good, lead: 12).Where(run => run.End == RunEnd.Finished).ToList();
        // Sets ignore how often a road was won. A missing road fails here, and the next line
        // compares the plain number of victories, so that each of them must have brought exactly
        // one star.
        Assert.Equal(Road.All.ToHashSet(), won.Select(run => run.Road).ToHashSet());
        Assert.Equal(won.Count, PlayerManager.Stars);
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }
}

public sealed class StoryTests
{
    /// <summary>Views that open by themselves on the way to the end of the game.</summary>
    internal static readonly HashSet<UISubType> uninvited =
    [
        UISubType.SubScreenGrades,
        UISubType.SubScreenMysteryChestBonus,
        UISubType.SubScreenEmberprint,
        UISubType.SubScreenMiniEntrance,
        UISubType.SubScreenRuzado,
        UISubType.ScreenShop,
        UISubType.PopupStory,
        UISubType.PopupTip,
        UISubType.PopupDialog,
        UISubType.PopupNewThing,
        UISubType.PopupReveal_V3,
        UISubType.PopupPopupSlots_V3,
        UISubType.PopupWheel_V3,
        UISubType.PopupRateUs,
        UISubType.PopupDailyLogin,
        UISubType.PopupNews,
        UISubType.PopupEventInfo,
        UISubType.PopupFishingInstructions,
        UISubType.ScreenCreditRoll,
    ];

    /// <summary>
    /// Play stops as soon as the last expected view was seen, or after three hours. Reaching the
    /// time limit isn't a failure by itself; the assertion at the end decides.
    /// </summary>
    [Fact]
    public void A_new_player_gets_to_the_credits_and_meets_on_the_way_whatever_comes_by_itself()
    {
        using var session = new Session(8, teach: true);
        var life = new Life(session, Skill.Good);
        // The trader only comes by chance, perhaps after the credits.
        life.PlayUntil(() => uninvited.IsSubsetOf(session.Seen) || session.Played > TimeSpan.FromHours(3));
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        // The first argument is the superset: further views may have been seen, but none of the
        // uninvited ones may be missing.
        Assert.Subset(session.Seen, uninvited);
    }

    /// <summary>
    /// The profile starts at legend 4, and both turns expect 5. So the count must rise once after
    /// the roads are cleared, and must stay at 5 when they are cleared again.
    /// </summary>
    [Fact]
    public void A_player_who_has_cleared_every_road_of_the_last_legend_plays_on()
    {
        using var session = new Session(8);
        new Walker(session).GoHome();
        var profile = PlatformManager.saveData!.playerData;
        (profile.legendaryCount, profile.legendaryMaxLevel) = (4, 139);
        // The hero gets the same level, 139, that the profile names as its legendary maximum.
        Guest.Become(CharacterClass.Adventurer, profile.legendaryMaxLevel);
        var life = new Life(session, Skill.Good);
        for (var runs = 1; runs <= 2; runs++)
        {
            // The roads are marked as completed directly in the profile, in both turns, since
            // playing them all would take far too long.
            foreach (var road in Road.All)
                profile.mapCompletion.CompletedArea(road.Area, road.Difficulty, out _);
            // The life keeps its reports over both turns, so the second turn waits for a total of
            // two runs and thereby plays one more.
            life.PlayUntil(() => life.Runs.Count == runs);
            Assert.Equal(5, profile.legendaryCount);
        }
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }
}

public sealed class DoorTests
{
    [Fact]
    public void Every_view_of_the_hub_opens_by_its_door_and_can_be_left_without_the_sound_of_a_refusal()
    {
        using var session = new Session(9, later: TimeSpan.FromDays(7));
        Guest.BecomeRich(session, 20);
        var sounds = new SoundLog();
        // The log replaces the sound device only after the hero became rich, so sounds from the
        // preparation don't count.
        SoundSource.Device = sounds;
        foreach (var (view, way) in Doors.Ways)
        {
            Doors.Visit(session, view, way);
            // The log is never emptied. Checking it after each visit makes the message name the
            // first view that refused something.
            Assert.False(sounds.Begun.Contains("refuse"), $"{view} refuses something");
        }
        // Taking away exactly what he owns leaves no gold. This must come after the loop, whose
        // doors are visited by a rich hero, and the refusal sound isn't checked any more.
        PlayerManager.ModifyGold(-PlayerManager.Gold, true);
        Doors.Visit(session, UISubType.PopupNotEnoughGold, "CharTab CharacterButton ToolTab Bg Upgrade Buy");
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }

    [Fact]
    public void Every_view_of_the_developer_s_screen_opens_and_can_be_left()
    {
        var folder = Directory.CreateTempSubdirectory("emberway-developer-").FullName;
        // The settings must lie in the folder before the session starts on it, because they are
        // what switches the developer's screen on.
        File.WriteAllText(Path.Combine(folder, "settings.dat"), """{"initialLanguageSet":true,"developer":true}""");
        try
        {
            // The session is declared inside the try block, so it is disposed before the finally
            // block deletes its folder.
            using var session = new Session(9, folder);
            Guest.BecomeRich(session, 20);
            foreach (var (view, way) in Doors.DeveloperWays)
                Doors.Visit(session, view, way);
            Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        }
        finally
        {
            Session.DeleteFolder(folder);
        }
    }
}

public sealed class ViewTests
{
    /// <summary>Views that are always open, that every other test meets, or that only appear after a failure.</summary>
    static readonly UISubType[] plain =
    [
        UISubType.ScreenLoad,
        UISubType.ScreenGame,
        UISubType.ScreenHUD,
        UISubType.ScreenLabelOverlay,
        UISubType.ScreenDebug,
        UISubType.PopupErrorReport,
    ];

    /// <summary>
    /// No game is played here. The test compares the views that exist with the lists that the other
    /// tests work through, so a new view fails until it is added to a list whose test opens it.
    /// </summary>
    [Fact]
    public void Every_view_is_opened_by_some_play()
    {
        GameContent.Open();
        var met = Doors.Ways.Concat(Doors.DeveloperWays).Concat(Doors.AtPond).Select(door => door.View);
        // Enum.Parse throws if the exhibit has a name that isn't a UISubType, which also fails the
        // test.
        var all = new ViewExhibit().Names.Select(Enum.Parse<UISubType>);
        // Except works in one direction: it reports views that no list contains, but not listed
        // views that the exhibit lacks. Lists may overlap, as with SubScreenMiniEntrance. The last
        // two views are added by hand because single tests in DoorTests and in this class open
        // them.
        Assert.Empty(all.Except([.. met, .. StoryTests.uninvited, .. ModeTests.ends, .. plain, UISubType.PopupNotEnoughGold, UISubType.ScreenBattleOver]));
    }

    [Fact]
    public void A_defeat_is_shown_and_leads_to_the_hub()
    {
        using var session = new Session(13);
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Adventurer, 1);
        // A hero of level 1 in the sixth area, played with Skill.Watches, has to fall, which is
        // the precondition for the screen checked below.
        Assert.Equal(RunEnd.Fallen, Guest.Play(session, Skill.Watches, new Road(6)).End);
        // Walking home after the defeat proves that the way back to the hub isn't blocked.
        new Walker(session).GoHome();
        Assert.Contains(UISubType.ScreenBattleOver, session.Seen);
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }

    /// <summary>Only letters keep the language in which they were first read.</summary>
    [Fact]
    public void A_new_language_reaches_every_view_that_was_opened_before()
    {
        using var session = new Session(9, later: TimeSpan.FromDays(7));
        Guest.BecomeRich(session, 20);
        // The stencil must speak before the first round, so that the texts of that round carry the
        // tokens by which old labels are recognized later.
        Stencil.Speak();
        foreach (var (view, way) in Doors.Ways)
            Doors.Visit(session, view, way);
        Game.gameSettings.ChangeSelectedLanguage(LocalizedLanguage.Russian);
        var old = new HashSet<string>();
        // The handler is added after the change of language, so from here on a visible label with
        // tokens still shows its old text. Collecting names in a set lists each label once,
        // however many steps it was visible for.
        session.Stepped += () =>
            old.UnionWith(
                Showing.Labels.Where(label => label.IsVisible && label.Name != "SubjectLabel" && Stencil.TokensOf(label.Text).Any()).Select(label => label.Name)
            );
        // The second round opens the same views again. Only views that were already opened in the
        // first can reveal a text that was kept.
        foreach (var (view, way) in Doors.Ways)
            Doors.Visit(session, view, way);
        Assert.Empty(old);
    }
}

public sealed class ModeTests
{
    /// <summary>
    /// Views that must have been seen once the modes were played. ViewTests relies on that when it
    /// counts them as covered.
    /// </summary>
    internal static readonly HashSet<UISubType> ends =
    [
        UISubType.ScreenDungeonComplete,
        UISubType.ScreenRaidComplete,
        UISubType.SubScreenItemTransfer,
        UISubType.SubScreenMiniEntrance,
        UISubType.PopupBonusCollected,
        UISubType.PopupCaughtAFish,
        UISubType.PopupChooseChestRoundOver,
        UISubType.PopupConfirm,
    ];

    [Fact]
    public void Each_game_dungeon_pond_raid_and_race_is_played_to_its_end()
    {
        using var session = new Session(12);
        Guest.BecomeRich(session, 55);
        // The modes are played one after the other in the same session, so each must leave the
        // game in a state from which the next can be entered. ToList plays them all before
        // anything is asserted.
        var runs = Modes.All.Keys.SelectMany(mode => Modes.Visit(session, mode, Skill.Good)).ToList();
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        // A run may end in other ways than by a victory, but the hero mustn't fall.
        Assert.All(runs, run => Assert.NotEqual(RunEnd.Fallen, run.End));
        Assert.Empty(ends.Except(session.Seen));
    }

    [Fact]
    public void The_buttons_of_a_pond_open_their_windows()
    {
        using var session = new Session(10);
        Guest.BecomeRich(session, 20);
        Modes.All["pond 1"](session);
        foreach (var (view, button) in Doors.AtPond)
        {
            Doors.Follow(session, button.Split(' '));
            // While no view is open, Eyes.View is null and the comparison is false, so the walker
            // goes on until the window is there.
            new Walker(session).ReadUntil($"{view}", () => Eyes.View?.subType == view);
            session.Hand.Escape();
            // The next button may only be pressed when the window has gone and the fishing is idle
            // again.
            session.Expect("The pond", () => Eyes.IsCalm && FishingManager.IsIdle());
        }
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }

    /// <summary>Each case is a different week. The two towers have three bosses in total.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_bosses_of_a_raid_are_beaten_on_the_way_up(int week)
    {
        // Week 0 starts without any shift of the clock, week 1 seven days later.
        using var session = new Session(11, later: TimeSpan.FromDays(7 * week));
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Warrior, 60);
        session.Wait(1);
        // A raid is as strong as the hero, who wouldn't get as far as the third boss every time.
        LiveOps.inst!.raid!.difficultyBase = 10;
        var floors = new Fairgoer(session).Climb(Skill.Good, 15).ToList();
        Assert.All(floors, floor => Assert.Equal(RunEnd.Finished, floor.End));
        // A floor without a boss has null as its BossHealth, which doesn't match 0. So only bosses
        // that were really beaten are counted.
        Assert.Equal(3, floors.Count(floor => floor.BossHealth is 0));
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }
}

public sealed class LaunchTests
{
    [Fact]
    public void Two_hundred_launches_and_ends_leave_no_more_behind_than_fifty()
    {
        using var session = new Session(3);
        new Walker(session).GoHome();
        // The windows that open at this level must appear before the first measurement.
        Guest.Become(CharacterClass.Adventurer, 5);
        // The first 50 launches warm the game up: what is loaded once or pooled is then already
        // part of the early gauge.
        Launches.Play(session, 50);
        var early = Gauge.Read();
        // Only the growth during these 150 launches is limited. One routine left behind by every
        // 15th launch would make 10 and fail.
        Launches.Play(session, 150);
        var late = Gauge.Read();
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        // The profile grows during the test, and pools grow for new finds. A leak of four objects or 20 kB for each run would exceed the limits.
        Assert.True(late.Objects - early.Objects < 600 && late.Routines - early.Routines < 10 && late.Held - early.Held < 3_000_000, $"From {early} to {late}");
    }
}

public sealed class KilledProcessTests
{
    [Fact]
    public void A_killed_process_loses_and_doubles_nothing()
    {
        var kills = Kills.Play(4, 6).ToList();
        // The snapshots before and after a kill must be equal, so both a lost and a doubled reward
        // are found.
        Assert.All(kills, kill => Assert.Equal(kill.Before, kill.After));
        // Equal snapshots prove little if nothing changes between the kills, so at least three
        // different ones are required.
        Assert.True(kills.DistinctBy(kill => kill.Before).Count() > 2, "He has hardly won anything between the kills");
    }
}

public sealed class ReturnTests
{
    [Fact]
    public void A_player_who_returns_after_days_can_continue()
    {
        var folder = Directory.CreateTempSubdirectory("emberway-return-").FullName;
        try
        {
            // Index pairs each number of days with its position: the third visit has visit 2 and
            // days 40, and must play Road 3.
            foreach (var (visit, days) in ((int[])[0, 2, 40]).Index())
            {
                // The sessions share one folder, and each is disposed at the end of its turn, so
                // the next one continues from what it saved. The days serve as the seed too.
                using var session = new Session(days, folder, teach: true, later: TimeSpan.FromDays(days));
                var life = new Life(session, Skill.Good);
                life.Play(TimeSpan.FromMinutes(1));
                // Single demands exactly one run in the minute. Its road shows that the progress
                // of the earlier visits was kept.
                Assert.Equal(new Road(visit + 1), Assert.Single(life.Runs).Road);
                Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
            }
        }
        finally
        {
            Session.DeleteFolder(folder);
        }
    }
}

public sealed class MonkeyTests
{
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void Random_taps_cause_no_error_and_get_stuck_nowhere(int seed, bool isNew)
    {
        using var session = new Session(seed, teach: isNew);
        // The case with a new player keeps the teaching and starts from nothing; the other one
        // starts with a rich hero and without teaching.
        if (!isNew)
            Guest.BecomeRich(session, 20);
        var monkey = new Monkey(session);
        monkey.Play(TimeSpan.FromMinutes(12));
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        // A monkey that is stuck causes no complaint, so the number of different views shows that
        // it got around.
        Assert.True(session.Seen.Count >= 5, string.Join(", ", session.Seen));
    }
}

public sealed class MonkeyHauntTests
{
    /// <summary>
    /// Gives one case for each mode. The property hides the class of the same name, which is why
    /// that is written as Pilot.Modes here.
    /// </summary>
    public static TheoryData<string> Modes => [.. Pilot.Modes.All.Keys];

    [Theory]
    [MemberData(nameof(Modes))]
    public void Random_taps_cause_no_error_in_any_mode(string mode)
    {
        using var session = new Session(12);
        Guest.BecomeRich(session, 50);
        new Monkey(session).Haunt(Pilot.Modes.All[mode], TimeSpan.FromMinutes(1.5));
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }
}
