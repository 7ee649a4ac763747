using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class ContentTests : WorldTest
{
    [Fact]
    public void Everything_on_the_road_has_its_pictures()
    {
        Assert.NotNull(Game.Def.obstacleDefs.template);
        Assert.NotNull(Game.Def.pickupDefs.template);
        Assert.NotNull(Game.Def.breakableDefs.template);
        Assert.NotNull(Game.Def.genericEffectDefs.genEffectTemplate);
        Assert.All(Game.Def.obstacleDefs.data, def => Assert.True(def.idleClip is not null || def.type == ObstacleType.InvisibleBlocker, def.type.ToString()));
        Assert.All(Game.Def.pickupDefs.data, def => Assert.True(def.idleClip is not null, def.type.ToString()));
        Assert.All(Game.Def.breakableDefs.data, def => Assert.True(def.idleClip is not null || def.lifeCycle.Length > 0, def.type.ToString()));
        Assert.All(["Meadow", "Autumn", "Ruins", "Fireflies"], air => Assert.NotNull(Resources.Load<EnviroAtmosphere>("Air/" + air)));
        Assert.Empty(complaints);
    }
}
