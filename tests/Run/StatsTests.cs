namespace Emberway.Tests.Run;

public sealed class StatsTests : IDisposable
{
    public void Dispose() => DefManager.Reset();

    [Theory]
    [InlineData(60, 50, 10, 10, 5)]
    [InlineData(60, 120, 5, 10, 0)]
    [InlineData(60, 62, 10, 10, 5)]
    [InlineData(60, 50, 3, 10, 4)]
    [InlineData(60, 50, 0, 10, 3)]
    [InlineData(60, 70, 10, 10, 2)]
    [InlineData(60, 50, 0, 0, 0)]
    public void The_grade_of_a_run_follows_its_time_and_kills(float ideal, float time, int kills, int spawned, int rank)
    {
        DefManager.globalPlayerDataFile = new GlobalPlayerDataFile { areaRankMultipliers = [0.5f, 0.75f, 1, 1.25f, 1.6f, 2] };
        var stats = new AreaStats(new MapAreaDef { idealTime = ideal, goldReward = 100 }, null)
        {
            time = time,
            kills = kills,
            totalSpawned = spawned,
        };
        stats.SetFinalAmounts();
        Assert.Equal((rank, (int)(100 * DefManager.globalPlayerDataFile.areaRankMultipliers[rank])), (stats.rank, stats.bonusGold));
    }
}
