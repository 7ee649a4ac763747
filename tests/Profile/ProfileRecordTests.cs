using Emberway.Engine;

namespace Emberway.Tests.Profile;

public sealed class ProfileRecordTests
{
    [Fact]
    public void Fields_missing_in_a_save_have_their_defaults()
    {
        var read = Json.Read<PlayerData>("""{ "gold": 5, "neverHeardOf": [1] }""", "old save");

        Assert.Equal((5, 99, true), (read.gold, read.legendaryMaxLevel, read.hasLegendary));
        Assert.Equal((1, 200, -1), (read.displayData.level, read.displayData.hairStyleId, read.displayData.armorDefId));
        Assert.Empty(read.collectedNewsRewardIds);
        Assert.Null(read.freeItems);
    }

    [Fact]
    public void Temporary_state_is_not_saved()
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
