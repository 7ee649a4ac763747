/*
 * Opens the windows about the hero, over the hub or over a run, and compares what they show with
 * the state of the game. Tests that need a run begin with StartRun; a window opened during it has
 * to pause the game, and closing it has to let the game go on. The tests of scores and
 * achievements post straight to the leaderboards or the account and read the stored result back,
 * in one case after a restart. The last test walks through pages and popups to see that each leads
 * back to where it was opened.
 */
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Hub;

/// <summary>The windows about the hero: status, world map, attributes, ranking, and longer texts.</summary>
public sealed class StatusTests : PageTest
{
    /// <summary>
    /// Returns once the run is playing with its HUD up and no transition left, so that the next tap
    /// lands. The hero is made invincible because the tests let time pass without steering him.
    /// </summary>
    void StartRun()
    {
        ScreenGame.StartFirstRun(0);
        game.Until(() => Game.state == GameState.Playing && UI.IsInHud() && !UI.TransitionInProgress());
        Game.player.Invincible = true;
        game.Seconds(2);
    }

    [Fact]
    public void The_status_popup_pauses_a_run_and_its_map_marks_the_hero()
    {
        StartRun();
        game.Tap("ScreenHUD/Status");
        Opened(UISubType.PopupPlayerStatus);
        // Taken after the popup has opened; if it is unchanged a second later, the run stands
        // still behind the window.
        var place = Game.player.Transform.Position;
        game.Tap("PopupPlayerStatus/TabMap");
        game.Seconds(1);
        Assert.Equal((GameState.Paused, place), (Game.state, Game.player.Transform.Position));
        // The marker has a depth as well, while the map node knows only x and y, so two
        // coordinates are compared.
        var marker = Run.TestGame.Find("PopupPlayerStatus/MapPlayerMarker").Transform.LocalPosition;
        Assert.Equal(Map.currentMapNode!.uiMapPos, new System.Numerics.Vector2(marker.X, marker.Y));
        game.Tap(Key.Escape);
        Closed();
        game.Until(() => Game.state == GameState.Playing);
    }

    [Fact]
    public void Active_effects_and_blessings_share_one_order()
    {
        ServerManager.gateway!.Answer(new BlessingActivateRequest { blessingId = BlessingDef.XP_BONUS_ID, freeUse = true });
        StartRun();
        // The longer effect is added first, so a list in the order of adding would fail: 500
        // seconds must come before 9000.
        foreach (var (type, seconds) in new[] { (StatusEffectType.DefUp, 9000), (StatusEffectType.AtkUp, 500) })
            Game.player.AddStatusEffect(new StatusEffect(type, Game.player, 1) { currentDuration = seconds, totalDuration = seconds });
        game.Tap("ScreenHUD/Status");
        Opened(UISubType.PopupPlayerStatus);
        // Keyed by name, so two active effects of the same name would throw here.
        var names = PlayerManager.GetActiveEffects().ToDictionary(effect => effect.GetActiveEffectName(), effect => effect.GetActiveEffectSecondsLeft());
        // The popup has many other labels; only those whose text is the name of an effect are
        // kept, in the order of the tree.
        var shown = UI.activePopup!.Object.GetAllInChildren<UILabel>(false).Select(label => label.Text).Where(names.ContainsKey).ToList();
        Assert.Equal(names.OrderBy(effect => effect.Value).Select(effect => effect.Key), shown);
        // Sorted by the time left, the blessing is the last but one: just one effect, the one of
        // 9000 seconds, outlasts it.
        Assert.Equal(BlessingManager.Active.Single().GetActiveEffectName(), shown[^2]);
    }

    [Fact]
    public void Clouds_of_the_world_map_stay_within_its_edges()
    {
        UI.ShowPlayerStatusPopup(PlayerStatusTab.Map);
        Opened(UISubType.PopupPlayerStatus);
        var clouds = UI.activePopup!.Object.GetAllInChildren<Transform>().FindAll(child => child.Name == "CmpWorldMapCloud");
        // Four rounds of 20 seconds each follow the same clouds for 80 seconds, long enough to
        // catch one that drifts away; 20 units beyond either edge are allowed.
        for (var minute = 0; minute < 4; minute++)
        {
            game.Seconds(20);
            Assert.All(clouds, cloud => Assert.InRange(cloud.LocalPosition.X, -20, Game.Def.WorldMap.ChunkSize + 20));
        }
    }

    [Fact]
    public void The_ranking_pauses_a_run_and_shows_the_best_score()
    {
        // The best score is posted between two lower ones, so showing the first or the latest post
        // would be noticed.
        Leaderboards.Post(LeaderboardType.Distance, -1, 900);
        Leaderboards.Post(LeaderboardType.Distance, -1, 1234);
        Leaderboards.Post(LeaderboardType.Distance, -1, 1000);
        StartRun();
        UI.ShowLeaderboardPopup(LeaderboardType.Distance, -1, LeaderboardTimeframe.Overall);
        Opened(UISubType.PopupLeaderboard);
        var place = Game.player.Transform.Position;
        game.Seconds(2);
        Assert.Equal((GameState.Paused, place, "1,234"), (Game.state, Game.player.Transform.Position, Seen("Score")));
        game.Tap(Key.Escape);
        Closed();
        game.Until(() => Game.state == GameState.Playing);
    }

    [Fact]
    public void Achievements_and_scores_reported_to_the_account_are_saved()
    {
        var answers = new List<bool>();
        OrvSOCIAL.LogIn(null);
        game.Until(() => OrvSOCIAL.IsLoggedIn);
        // The later report of 20 is accepted too, but must not lower the 40 that is read after the
        // restart.
        OrvSOCIAL.ReportAchievementProgress("emberway_1", 40, answers.Add);
        OrvSOCIAL.ReportAchievementProgress("emberway_1", 20, answers.Add);
        OrvSOCIAL.UnlockAchievement("", answers.Add);
        // Given as a fraction and stored in percent: 0.25 becomes 25.
        DesktopPlatform.SubmitAchProgress("emberway_2", 0.25f);
        OrvSOCIAL.SubmitLeaderboardScore(812, "Distance", answers.Add);
        OrvSOCIAL.SubmitLeaderboardScore(9000, "", answers.Add);
        OrvSOCIAL.SubmitLeaderboardScore(9000, "Hops", answers.Add);
        // Six calls carry the callback, yet five answers are expected, in the order of the calls:
        // the two scores of 9000, for an empty and an unknown board, bring a single false between
        // them.
        Assert.Equal([true, true, false, true, false], answers);
        // Restart keeps only what was saved, so the reports have to be written out first.
        PlayerManager.SavePlayerData(toCloud: false);
        Restart();
        Assert.Equal(40, PlatformManager.saveData!.playerData.localServer.achievementReports["emberway_1"]);
        Assert.Equal(25, PlatformManager.saveData!.playerData.localServer.achievementReports["emberway_2"]);
        Assert.Equal(812, Leaderboards.GetBest(LeaderboardType.Distance, -1, LeaderboardTimeframe.Overall)!.score);
        Assert.Equal(PlayerManager.displayData.name, OrvSOCIAL.GetUserName());
        OrvSOCIAL.LogIn(null);
        game.Until(() => OrvSOCIAL.IsLoggedIn);
        OrvSOCIAL.ShowAchievementsUI();
        game.Until(() => IsUp(UISubType.SubScreenHandbook));
        Assert.Equal(Game.TEXT("ui_common_achievements"), Says("Title"));
    }

    [Fact]
    public void Dungeon_rankings_keep_the_shortest_time_and_restart_every_week()
    {
        // Dungeon scores are times in milliseconds, so the smaller one is the better and the later
        // 83,000 must not replace it.
        Leaderboards.Post(LeaderboardType.Dungeon, 7, 65_000);
        Leaderboards.Post(LeaderboardType.Dungeon, 7, 83_000);
        Assert.Equal(65_000, Leaderboards.GetBest(LeaderboardType.Dungeon, 7, LeaderboardTimeframe.Overall)!.score);
        // Moves the stored record into the week before. The weekly ranking is then empty, and even
        // the slower 90,000 becomes its best.
        PlatformManager.saveData!.playerData.localServer.scores[0].week--;
        Assert.Null(Leaderboards.GetBest(LeaderboardType.Dungeon, 7, LeaderboardTimeframe.Weekly));
        Leaderboards.Post(LeaderboardType.Dungeon, 7, 90_000);
        Assert.Equal(90_000, Leaderboards.GetBest(LeaderboardType.Dungeon, 7, LeaderboardTimeframe.Weekly)!.score);
        // 65,000 milliseconds are 65 seconds, written as 1:05.
        Assert.Equal("1:05", new LeaderboardEntryData { score = 65_000 }.GetScoreString(LeaderboardType.Dungeon));
    }

    [Fact]
    public void Closing_the_terms_or_the_attributes_returns_to_the_view_before()
    {
        UI.ShowSubScreen(UISubType.SubScreenOptions);
        game.Until(() => IsUp(UISubType.SubScreenOptions));
        game.Tap(Part("TOSButton"));
        Opened(UISubType.PopupTextReader);
        // The fallback for a missing text would also fill the label, so it is ruled out by name.
        Assert.NotEqual(Game.TEXT("ui_text_missing"), Seen("MessageBodyLabel"));
        game.Tap("PopupTextReader/CancelButton");
        game.Until(() => IsUp(UISubType.SubScreenOptions));
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen());

        Open("CharacterButton", UISubType.SubScreenPlayer_V3);
        game.Tap(Part("HeroStatsButton"));
        game.Until(() => IsUp(UISubType.SubScreenAttributes));
        // The grid must hold one row for each displayed attribute.
        Assert.Equal(Game.displayAttribs.Length, Part("MiniDescGrid").Transform.ChildCount);
        game.Tap(Key.Escape);
        game.Until(() => IsUp(UISubType.SubScreenPlayer_V3));
        Assert.Empty(game.Complaints);
    }
}
