using Emberway.Engine;

namespace Emberway.Tests.Bosses;

/// <summary>Data that would leave a fight without an end is rejected when the file is read.</summary>
public sealed class BossDataTests : BossTest
{
    const string File = "tuning/Bosses/Patchtooth.json";

    static string Text => Resources.ReadText(File)!;

    static BossDef Read(string text) => Json.Read<BossDef>(text, File);

    [Fact]
    public void A_boss_file_has_no_faults_and_survives_saving()
    {
        var def = Read(Text);
        Assert.Empty(def.Faults());
        var again = Read(Json.Write(def));
        Assert.Equal(((PatchtoothBossData)def.additionalBossData!).buttSlamOffset, ((PatchtoothBossData)again.additionalBossData!).buttSlamOffset);
    }

    [Theory]
    [InlineData("\"name\": \"DEATH\"", "\"name\": \"REST\"", "he can't die")]
    [InlineData("\"name\": \"DEATH\"", "\"name\": \"DEATH\", \"coolDown\": 1", "must not have a cool-down")]
    [InlineData("\"stateId\": 35,", "\"stateId\": 1,", "share the number 1")]
    [InlineData("\"name\": \"JUMP_ATTACK\"", "\"name\": \"JUMP\"", "there is no state JUMP_ATTACK")]
    [InlineData("\"name\": \"JUMP_ATTACK\", \"stateId\": 4, \"minTime\": 4", "\"name\": \"JUMP_ATTACK\", \"stateId\": 4, \"minTime\": 2", "keeps him busy")]
    [InlineData("{ \"niceName\": \"axe\", \"stateId\": 3", "{ \"niceName\": \"axe\", \"stateId\": 77", "phase 0 may roll the state 77")]
    [InlineData("\"bossPhases\": [", "\"bossPhases\": [ {},", "phase 0 gives him nothing to do")]
    [InlineData("\"type\": \"PatchtoothBossData\",", "\"type\": \"PatchtoothBossData\", \"pillarCount\": 0,", "pillarCount must be above 0")]
    [InlineData("[1, 0, -4, 0]]", "[1, 0.5, 0, 0]]", "must end at 0")]
    [InlineData("\"Animations/monsters/patchtooth/goblin_onetooth_idle\",", "", "his clips must be")]
    [InlineData("\"World/Bosses/Patchtooth\"", "\"World/Bosses/Nobody\"", "there is no handler")]
    public void A_boss_file_that_could_freeze_the_fight_is_reported(string sound, string broken, string fault)
    {
        Assert.Contains(sound, Text);
        complaints.Clear();
        Read(Text.Replace(sound, broken));
        Assert.Contains(complaints, complaint => complaint.Contains(fault));
    }

    [Theory]
    [InlineData("Game")]
    [InlineData("")]
    public void A_boss_file_with_an_unknown_type_is_rejected(string type)
    {
        var error = Assert.Throws<ContentException>(() => Read(Text.Replace("\"type\": \"PatchtoothBossData\"", $"\"type\": \"{type}\"")));
        Assert.Contains("is none of", error.Message);
    }
}
