using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Bosses;

/// <summary>What a victory brings is given and saved when the boss dies, many seconds before the results open.</summary>
public sealed class VictoryTests : RunTest
{
    const int Patchtooth = 87;
    const int Fortress = (int)DungeonId.GoblinFortress;

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    static int Relic => AI_DefManager.relicsData.relics[0].id;

    static (int Completions, int Stars, int RelicLevel) Won(int area) =>
        (Progress.TimesCompleted(area, default), PlayerManager.Stars, PlayerManager.CurrentClassInst!.GetRelicInstance(Relic)?.level ?? 0);

    /// <summary>Beats the boss of an area that pays gold and hides a relic.</summary>
    /// <returns>The area's id, and the gold that the hero had before.</returns>
    (int Area, int Gold) BeatBoss()
    {
        Game.MiniCleanup();
        BossExhibit.GoTo(Patchtooth);
        var area = Game.currentStartGameParams!.zoneArea!.GetId();
        Progress.collectedMilestoneIds = [.. AI_DefManager.milestoneData.defs.Select(def => def.id)];
        Progress.relicOpportunities = [new RelicOpportunity { areaId = area, relicId = Relic }];
        game.Until(() => BossExhibit.HasMet(false), 60);
        Game.currentBoss!.monster.disableRewards = true;
        var gold = PlayerManager.Gold;
        Kill();
        return (area, gold);
    }

    void Kill()
    {
        Game.currentBoss!.monster.InstaKill();
        game.Steps(2);
    }

    /// <summary>Closes the results and whatever they show.</summary>
    void CloseAll()
    {
        PlatformManager.saveData!.playerData.dailyWheelsLeft = 0;
        game.Until(
            () =>
            {
                game.Tap(Key.Escape);
                return UI.IsInScreenGame();
            },
            40
        );
    }

    static int Bonus => Game.currentStartGameParams!.difficulty!.bonusGold;

    [Fact]
    public void A_victory_counts_when_the_game_closes_before_the_results()
    {
        var (area, gold) = BeatBoss();
        var bonus = Bonus;
        using var next = Restart();
        Assert.Equal((1, 1, 1), Won(area));
        Assert.Equal(gold + bonus, PlayerManager.Gold);
    }

    [Fact]
    public void The_results_show_what_the_victory_has_brought_and_give_nothing_again()
    {
        var (area, gold) = BeatBoss();
        Assert.True(Bonus > 0);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 30);
        game.Until(() => UI.IsPopupActive(UISubType.PopupReveal_V3), 10);
        Assert.Equal(Bonus.ToCommaString(), TestGame.Find("SubScreenGrades/BonusGoldAmount").Get<UILabel>()!.Text);
        CloseAll();
        Assert.Equal((1, 1, 1), Won(area));
        Assert.Equal(gold + Bonus, PlayerManager.Gold);
    }

    [Fact]
    public void The_gold_of_a_victory_leaves_room_for_what_the_boss_has_dropped()
    {
        BeatBoss();
        var full = (int)PlayerManager.GetMaxGoldAmount();
        PlayerManager.ModifyGold(full - PlayerManager.Gold, allowGoldOverCap: true);
        Game.CreateGoldDroplet(Hero.Transform.Position, 1, 7);
        game.Until(() => PlayerManager.Gold == full + 7);
    }

    [Fact]
    public void A_victory_counts_when_the_player_quits_before_the_results()
    {
        var (area, gold) = BeatBoss();
        Game.QuitRun();
        game.UntilInHub(30);
        game.Seconds(2);
        Assert.Equal((1, 1, 1), Won(area));
        Assert.Equal((gold + Bonus).ToCommaString(), TestGame.Find("ScreenGame/GoldVal").Get<UILabel>()!.Text);
    }

    [Fact]
    public void The_wall_at_the_end_of_a_land_falls_when_its_boss_is_beaten()
    {
        static bool Stands() => Scene.Find("ScreenGame")?.GetAllInChildren<Transform>(false).Any(part => part.Name == "Wall") == true;

        Progress.CompletedArea(1, default, out _);
        Progress.CompletedArea(2, default, out _);
        Game.QuitRun();
        game.UntilInHub(30);
        Assert.True(Stands());
        BeatBoss();
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 30);
        CloseAll();
        Assert.True(Stands());
        game.Until(
            () =>
            {
                CloseTips();
                return !Stands();
            },
            20
        );
    }

    TestGame Restart()
    {
        game.Kill();
        return new TestGame(game.Folder);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_beaten_dungeon_counts_once_even_when_the_game_closes_before_its_results(bool closes)
    {
        PlayerManager.DiscoverDungeon(DungeonId.GoblinFortress, null);
        Assert.True(SideModes.LaunchDungeon(DungeonId.GoblinFortress));
        game.Until(() => Game.InDungeon);
        game.UntilInRun();
        Hero.Invincible = true;
        Game.currentStats!.distance = Map.totalDistance - 1;
        game.Until(
            () =>
            {
                ActorFactory.KillAllActiveMonsters(other => !other.IsBoss);
                return Game.currentBoss.OrNone() is { playedIntro: true };
            },
            90
        );
        Kill();
        var time = (int)(Game.currentDungeon!.currentDungeonTime * 1000);
        using var next = closes ? Restart() : null;
        if (!closes)
            game.Until(() => UI.IsScreenActive(UISubType.ScreenDungeonComplete), 40);
        var state = PlayerManager.dungeonData.GetInst(Fortress)!;
        Assert.Equal((1, 1, time), (state.playTimes, state.completedTimes, state.fastestTimeMiliseconds));
    }
}
