using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Server;

public sealed class RunReportTests : RunTest
{
    [Fact]
    public void The_reports_of_a_lost_run_are_sent_in_order()
    {
        var told = new List<string>();
        void Note(LogLevel level, string line) => told.AddRange(line.StartsWith("[Metrics] ", StringComparison.Ordinal) ? [line["[Metrics] ".Length..]] : []);
        Log.Written += Note;
        Game.currentStats!.killedBy = new MonsterDef { subtype = MonsterSubType.Boss };
        Game.EndGame(BattleSessionEndType.Death, forced: false, UISubType.None, instant: true);
        game.Until(() => told.Count == 3);
        Log.Written -= Note;

        Assert.StartsWith($"player/playerDeath: area {FirstArea().area!.id}, level 1, ", told[0]);
        Assert.StartsWith("player/playerMetricsDump: Player ", told[1]);
        Assert.Matches(@"^player/generalMetricsDump: Sessions .*totalAreasRunTime_s=\d", told[2]);
    }

    [Fact]
    public void A_servers_answer_replaces_the_loot_of_a_run_and_all_that_it_brings_is_kept()
    {
        const int Sharpened = 3;
        const int KeenEdge = 1;
        Game.AddLootDrop(LootFinder.FindChest(Rarity.Basic, 1, false)!);
        var gear = DefManager.GenerateGearInstance(DefManager.GetGearDef(5)!, Rarity.Rare, 3);
        var chest = LootFinder.FindChest(Rarity.Rare, 1, false)!;
        var points = PlayerManager.CurrentClassInst!.skillPoints;
        PlayerManager.CurrentClassInst.AddSkillInstance(new SkillInst { skillDefId = KeenEdge });
        Game.SyncBattleStateResponse(
            new SubmitBattleStatsResponse
            {
                success = true,
                newGearInstances = [gear],
                newChestInstances = [chest],
                data = new()
                {
                    newPerks = [new PlayerPerkInst { perkDefId = Sharpened }],
                    levelUpData = new()
                    {
                        newCharacters = [Game.NewClass(CharacterClass.Mage)],
                        newSkills = [new SkillInst { skillDefId = KeenEdge, level = 2 }],
                        skillPoints = 2,
                    },
                },
            }
        );
        Game.SyncBattleStateResponse(new SubmitBattleStatsResponse { success = true });
        Assert.Equal([gear, chest], Game.currentStats!.collectedLoot);
        Assert.Equal([gear, chest], Game.currentStats.newLoot);

        game.Kill();
        using var again = new TestGame(game.Folder);
        Assert.Equal(points + 2, PlayerManager.CurrentClassInst!.skillPoints);
        Assert.Equal(2, PlayerManager.CurrentClassInst.GetSkillInstance(KeenEdge)!.level);
        Assert.True(PlayerManager.HasPlayerPerk(Sharpened));
        Assert.NotNull(PlayerManager.GetClassInstance(CharacterClass.Mage));
        Assert.NotNull(PlayerManager.GetGearById(5));
    }

    [Fact]
    public void New_loot_has_one_entry_for_each_thing_in_a_reward()
    {
        var (gear, kept) = (new GearInstance { gearDefId = 5 }.Init(), new GearInstance { gearDefId = 6 }.Init());
        var reward = new RewardData
        {
            gold = 20,
            keyItems = [new KeyItemInst { keyItemId = 1 }],
            gear = [gear],
            pendingGear = [kept],
            items = [new ItemInst { itemDefId = 7, count = 2 }],
        };
        Game.currentStats!.AddNewLootFromRewardData(reward);
        Assert.Empty(Game.currentStats.newLoot);
        reward.valid = true;
        Game.currentStats.AddNewLootFromRewardData(reward);
        Assert.Equal([reward.keyItems[0], gear, kept], Game.currentStats.newLoot.Take(3));
        Assert.Equal([(7, 1), (7, 1)], Game.currentStats.newLoot.Skip(3).Cast<ItemInst>().Select(item => (item.itemDefId, item.count)));
    }

    [Fact]
    public void A_player_removed_from_a_guild_is_told_once()
    {
        var refused = 0;
        ServerManager.gateway = new Guild();
        for (var i = 0; i < 2; i++)
            ServerManager.SendRequest(new AuthenticatedServerRequest { function = "GuildService.LoadGuild" }, _ => Assert.Fail(), _ => refused++);
        game.Until(() => UI.activePopup is PopupConfirm { state: UIBase.State.Active });
        game.Tap("PopupConfirm/Ok");
        game.Seconds(2);
        Assert.Equal((2, false), (refused, UI.IsShowingPopup()));
    }

    sealed class Guild : IGateway
    {
        public BaseServerResponse Answer(BaseServerRequest request) => new NotInGuildResponse { notInGuild = true };
    }

    [Theory]
    [InlineData("Yes", 2)]
    [InlineData("No", 1)]
    public void A_report_that_the_server_has_not_answered_is_sent_again_if_the_player_wants(string answer, int sent)
    {
        var (run, server) = (Game.currentStats!, new Witness());
        (run.battleId, run.kills, run.distance) = (7, 3, 123.9f);
        Game.AddLootDrop(DefManager.GenerateGearInstance(DefManager.GetGearDef(5)!, Rarity.Rare, 3));
        ServerManager.gateway = server;
        Game.EndGame(BattleSessionEndType.Quit, forced: false, UISubType.ScreenGame, instant: false);
        game.Until(() => UI.activePopup is PopupConfirm { state: UIBase.State.Active }, 20);
        Assert.True(UI.IsInScreenGame());
        server.answers = true;
        game.Tap($"PopupConfirm/{answer}");
        game.Until(() => !SubmitBattleStatsRequest.inRequest);
        game.Seconds(12);

        Assert.False(UI.IsShowingPopup());
        Assert.Equal(sent, server.reports.Count);
        var report = server.reports[^1];
        Assert.Equal((123, 3, 7L, 1), (report.distance, report.kills, report.syncData!.battleId, report.securedGearIds.Length));
        Assert.Equal(GameStats.NoBattle, run.battleId);
    }

    sealed class Witness : IGateway
    {
        public readonly List<SubmitBattleStatsRequest> reports = [];
        public bool answers;

        public BaseServerResponse? Answer(BaseServerRequest request)
        {
            if (request is SubmitBattleStatsRequest report)
                reports.Add(report);
            return answers ? new LocalGateway().Answer(request) : null;
        }
    }
}
