using System.Diagnostics;
using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>
/// One running game for all cases of a class. Each case starts with the same hero, so cases don't depend on each other. Failures of <see
/// cref="TestHelper.SoftAssert"/> are collected, fail the case at its end, and are written to a file.
/// </summary>
public abstract class OrvTests : IClassFixture<OrvTests.RunningGame>, IDisposable
{
    readonly Stopwatch stopWatch = Stopwatch.StartNew();

    protected readonly TestHelper helper;

    protected OrvTests(RunningGame running)
    {
        helper = new TestHelper(running.Game);
        helper.ResetHero();
    }

    public void Dispose()
    {
        if (!helper.testFailed)
            return;
        var (name, found) = (GetType().Name, helper.outputText);
        var file = TestHelper.SendToFile(FormattableString.Invariant($"{found}\n{name} took {stopWatch.Elapsed.TotalSeconds:0.0} seconds"), name);
        Assert.Fail($"{found}It is kept in {file}");
    }

    public sealed class RunningGame : IDisposable
    {
        public TestGame Game { get; } = new();

        public void Dispose() => Game.Dispose();
    }
}
