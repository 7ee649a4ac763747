using Emberway.Engine;

namespace Emberway.Tests.Debug;

public sealed class BenchTests : IDisposable
{
    readonly List<string> said = [];

    public BenchTests()
    {
        BenchIt.Reset();
        BenchIt.IsManualLog = true;
        Log.Written += Note;
    }

    void Note(LogLevel level, string message) => said.Add(message);

    public void Dispose()
    {
        Log.Written -= Note;
        BenchIt.Reset();
        Bench.Reset();
    }

    [Fact]
    public void Nested_bench_samples_end_from_the_innermost_outwards()
    {
        BenchIt.End();
        BenchIt.Begin("A");
        BenchIt.Begin("B");
        BenchIt.End();
        BenchIt.End();
        BenchIt.End();
        Assert.Equal(["BEGIN:A", "BEGIN:B", "END:B", "END:A"], said);
        Assert.Equal(["A", "B"], BenchIt.BenchList.Select(sample => sample.SampleName));
        Assert.StartsWith("Sample `A` Time 0.0", BenchIt.LogOrderedBenches());
        BenchIt.TagPrefix = "B";
        Assert.DoesNotContain("`A`", BenchIt.LogOrderedBenches());
    }

    [Fact]
    public void A_bench_sample_can_be_named_after_its_calling_method()
    {
        BenchIt.Function();
        Assert.StartsWith(nameof(A_bench_sample_can_be_named_after_its_calling_method), BenchIt.BenchList[0].SampleName);
    }

    [Fact]
    public void A_bench_block_reports_its_time_in_milliseconds()
    {
        Assert.Equal("[BENCH (Block)] ==> Min: 1 Sec: 5 Ms: 65250", Bench.Describe("Block", TimeSpan.FromSeconds(65.25)));
        using (Bench.Begin("Loud", showLog: true)) { }
        using (Bench.Begin("Quiet", showLog: false)) { }
        Assert.Single(said);
        Assert.StartsWith("[BENCH (Quiet)]", Bench.results);
    }

    [Theory]
    [InlineData(29.5f, "29.50 FPS", "Yellow")]
    [InlineData(9.99f, "9.99 FPS", "Red")]
    [InlineData(30, "30.00 FPS", "Green")]
    public void A_low_frame_rate_is_red(float rate, string text, string color) =>
        Assert.Equal((text, (Color)typeof(Color).GetField(color)!.GetValue(null)!), DebugGUI.Describe(rate));
}
