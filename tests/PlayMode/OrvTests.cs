using Emberway.Tests.Run;

namespace Emberway.Tests.PlayMode;

/// <summary>One running game for all cases of a class. Each case begins with the same hero: cases don't depend on each other.</summary>
public abstract class OrvTests : IClassFixture<OrvTests.RunningGame>
{
    protected readonly TestHelper helper;

    protected OrvTests(RunningGame running)
    {
        helper = new TestHelper(running.Game);
        helper.ResetHero();
    }

    public sealed class RunningGame : IDisposable
    {
        public TestGame Game { get; } = new();

        public void Dispose() => Game.Dispose();
    }
}
