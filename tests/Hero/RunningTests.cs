using Emberway.Engine;

namespace Emberway.Tests.Hero;

public sealed class RunningTests : RoadTest
{
    [Fact]
    public void He_runs_up_the_road_from_section_to_section()
    {
        var first = hero.onSection;
        var places = new List<float>();
        Until(() =>
        {
            places.Add(hero.Position.Y);
            return hero.onSection != first;
        });
        Seconds(5);
        Assert.Equal(places.Order(), places);
        Assert.Equal(Player.maxPlayerSpeed, hero.finalVelocity, 0.01f);
        Assert.Equal("Run", hero.CurrentAnimation);
        Assert.Equal(Game.currentStats!.distance, places[^1] - places[0] + 5 * Player.maxPlayerSpeed, 1f);
        Assert.Empty(complaints);
    }
}
