using Emberway.Engine;

namespace Emberway.Tests.Profile;

public sealed class ProfileRecordTests
{
    [Fact]
    public void A_record_keeps_its_defaults_where_the_text_is_silent()
    {
        var read = Json.Read<PlayerData>("""{ "gold": 5, "neverHeardOf": [1] }""", "old save");

        Assert.Equal((5, 99, true), (read.gold, read.legendaryMaxLevel, read.hasLegendary));
        Assert.Equal((1, 200, -1), (read.displayData.level, read.displayData.hairStyleId, read.displayData.armorDefId));
        Assert.Empty(read.collectedNewsRewardIds);
        Assert.Null(read.freeItems);
    }

    [Fact]
    public void State_of_the_moment_is_not_written()
    {
        var text = Json.Write(
            new ItemInst
            {
                itemDefId = 3,
                count = 2,
                equippedCount = 1,
                activeServerRequest = true,
            }
        );

        Assert.Equal("""{"itemDefId":3,"count":2,"isNew":false}""", text);
    }
}
