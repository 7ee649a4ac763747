using System.Diagnostics;
using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>
/// One running game for all cases of a class. Each case begins with the same hero: cases don't depend on each other. What a case finds
/// wrong with <see cref="TestHelper.SoftAssert"/> fails it when it is over, all of it at once, and is kept in a file.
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
