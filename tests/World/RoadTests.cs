namespace Emberway.Tests.World;

public sealed class RoadTests : WorldTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(7)]
    public void A_long_run_shows_no_gap(int area)
    {
        Enter(area);
        var sections = new List<int>();
        while (Game.currentStats!.distance < 600)
        {
            Steps(1, 12);
            Assert.True(Map.currentSection!.Min.Y <= CameraController.Min.Y + 0.001f, "the road begins above the lower edge");
            Assert.True(Map.nextSection!.Max.Y >= CameraController.Max.Y, "the road ends below the upper edge");
            if (sections.LastOrDefault() != Map.currentMapNode!.id)
                sections.Add(Map.currentMapNode.id);
        }
        Assert.Empty(complaints);
    }
}
