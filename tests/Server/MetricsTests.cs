using Emberway.Engine;

namespace Emberway.Tests.Server;

public sealed class MetricsTests : Profile.ProfileTest
{
    readonly List<string> lines = [];

    public MetricsTests()
    {
        StartSaved();
        Log.Written += Note;
        OrvMetrics.Init(Data.playerMetrics);
    }

    public override void Dispose()
    {
        Log.Written -= Note;
        OrvMetrics.metricTables = [];
        base.Dispose();
    }

    void Note(LogLevel level, string message) => lines.Add(message);

    /// <summary>The new log entries since the last call.</summary>
    string Told()
    {
        for (var i = 0; i < 5; i++)
            Routines.Advance(Clock.StepLength);
        var told = string.Join(
            '\n',
            lines.Where(line => line.StartsWith("[Metrics]", StringComparison.Ordinal) || line.StartsWith("[Analytics]", StringComparison.Ordinal))
        );
        lines.Clear();
        return told;
    }

    [Fact]
    public void Each_metric_change_is_sent_once()
    {
        OrvMetrics.session.totalAreasRunTime_s.Set(60);
        OrvMetrics.pushNotifs.AddTo(LocalNotificationType.TEST_NOTIF);
        OrvMetrics.SendInDump();
        Assert.Equal("[Metrics] player/generalMetricsDump: Sessions totalSessions=1, totalAreasRunTime_s=60", Told());

        OrvMetrics.SendInDump();
        Assert.Equal("", Told());

        OrvMetrics.session.totalAreasRunTime_s.Set(60);
        OrvMetrics.SendInDump();
        Assert.Contains("totalAreasRunTime_s=60", Told());
    }

    [Fact]
    public void Player_metrics_are_saved_and_sent_only_when_changed()
    {
        PlayerManager.ModifyGems(7 - PlayerManager.Gems);
        OrvMetrics.SendInPlayerDump();
        Assert.Contains(" gems=7", Told());
        OrvMetrics.SendInPlayerDump();
        Assert.DoesNotContain("gems", Told());

        Start();
        Assert.Equal((7, 1), (Data.playerMetrics!.gems.value, Data.playerMetrics.totalSessions.value));
    }

    [Fact]
    public void Analytics_events_have_their_documented_names()
    {
        MetricManager.SubmitFtue(FtueStep.P1_DefeatGrunt3);
        MetricManager.SubmitClassLevel(CharacterClass.Mage, 11);
        MetricManager.SubmitClassLevel(CharacterClass.Mage, 0);
        MetricManager.SubmitRewardsGiven(MetricType.IAPFreeItem, new RewardData { gold = 5 });
        MetricManager.SubmitRewardsGiven(MetricType.IAPFreeItem, new RewardData());
        MetricManager.SubmitProgressChest(new() { level = 2 }, MetricType.DistChestPresented, null);
        MetricManager.SubmitMysteryChest(new(), MetricType.MystChestPresented, new RewardData { gems = 3, items = [new()] });

        Assert.Equal(
            [
                "[Analytics] FTUE_P1 Step=DefeatGrunt3",
                "[Analytics] ProgressLevelMage LevelGroup=1",
                "[Analytics] ProgressLevelMage LevelGroup=0",
                "[Analytics] IAPFreeItem Reward_Gold=5",
                "[Analytics] IAPFreeItem",
                "[Analytics] DistChestPresented Level=2",
                "[Analytics] MystChestPresented Type=Mystery Reward_Gems=3 Reward_Items=1",
            ],
            Told().Split('\n')
        );
    }

    [Fact]
    public void The_SQL_for_metric_tables_has_every_table_and_column()
    {
        OrvMetrics.rateUs.shown.Add(1);
        var all = OrvMetrics.SQLTableGeneration(onlyNewFields: false, onlyNewTables: false).ReplaceLineEndings("\n");
        Assert.Equal(OrvMetrics.metricTables.Length, all.Split("CREATE TABLE").Length - 1);
        Assert.Contains(
            """

            DROP TABLE IF EXISTS `metric_rateus`;
            CREATE TABLE `metric_rateus`(__
              `date` DATE NOT NULL,_
              `shown` INT(11) DEFAULT 0 NOT NULL,
              `dismissed` INT(11) DEFAULT 0 NOT NULL,
              `thumbsUp` INT(11) DEFAULT 0 NOT NULL,
              `thumbsDown` INT(11) DEFAULT 0 NOT NULL,
              PRIMARY KEY (`date`)_
            );


            """.Replace('_', ' ').Replace("metric rateus", "metric_rateus"),
            all
        );
        Assert.Equal(
            "\r\nALTER TABLE `metric_specialevent`\r\n  ADD COLUMN IF NOT EXISTS `currencyEarnedFromEnemies` INT(11) DEFAULT 0 NOT NULL;\r\n"
                + Environment.NewLine,
            OrvMetrics.SQLTableGeneration(onlyNewFields: true, onlyNewTables: true)
        );
        Assert.Equal(1, OrvMetrics.rateUs.shown.value);
    }
}
