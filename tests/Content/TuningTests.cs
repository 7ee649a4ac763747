using Emberway.Engine;

namespace Emberway.Tests.Content;

public sealed class TuningTests : IDisposable
{
    public TuningTests()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
    }

    public void Dispose()
    {
        Launcher.Stop();
    }

    [Fact]
    public void Missing_tuning_values_have_their_defaults()
    {
        Assert.Equal(5, Game.Def.potionCapacity);
        Assert.Equal(0.25f, Game.Def.blockActiveTime);
        Assert.Equal(0.9f, Game.Def.jumpAirHeightMax);
    }

    [Fact]
    public void A_tuning_table_is_read_once() => Assert.Same(Game.Def.curves, Game.Def.curves);
}
