using Emberway.Engine;

namespace Emberway.Tests.Server;

public sealed class RunReportTests : Run.RunTest
{
    [Fact]
    public void A_lost_run_is_told_about_in_its_order()
    {
        var told = new List<string>();
        void Note(LogLevel level, string line) => told.AddRange(line.StartsWith("[Metrics] ") ? [line["[Metrics] ".Length..]] : []);
        Log.Written += Note;
        Game.currentStats!.killedBy = new MonsterDef { subtype = MonsterSubType.Boss };
        Game.EndGame(BattleSessionEndType.Death, forced: false, UISubType.None, instant: true);
        game.Until(() => told.Count == 3);
        Log.Written -= Note;

        Assert.StartsWith($"player/playerDeath: area {FirstArea().area!.id}, level 1, ", told[0]);
        Assert.StartsWith("player/playerMetricsDump: Player ", told[1]);
        Assert.Matches(@"^player/generalMetricsDump: Sessions .*totalAreasRunTime_s=\d", told[2]);
    }
}
