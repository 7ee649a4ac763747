/*
 * Checks the kill counts of monsters, their mastery tiers and the events that they raise. The
 * constructor writes small tuning files into the save folder and loads the mastery from them, with
 * 14 goblin kills already counted, so the numbers in both tests build on that state.
 */
using Emberway.Engine;

namespace Emberway.Tests.Profile;

public sealed class MonsterMasteryTests : ProfileTest
{
    readonly MonsterMastery mastery = new();
    readonly MonsterDef goblin = new() { id = 7, rarity = MonsterRarity.Basic };

    public MonsterMasteryTests()
    {
        var location = Game.GetSaveLocation();
        Launcher.Stop();
        // The location is noted before the launcher stops and set again afterwards, so that the
        // tuning files go into this test's own folder.
        Game.UseSaveLocation(location);
        var folder = Directory.CreateDirectory(Path.Combine(Game.GetSaveLocation(), "tuning"));
        File.WriteAllText(Path.Combine(folder.FullName, "GameDef.json"), "{}");
        File.WriteAllText(
            Path.Combine(folder.FullName, "MonsterMasteryKillDef.json"),
            """{ "data": [{ "rarity": 0, "killsTier1": 10, "killsTier2": 20, "killsTier3": 30 }] }"""
        );
        // The root must be added before Init, which takes the kills for each tier from the file.
        Resources.AddRoot(Game.GetSaveLocation());
        mastery.Init([new MonsterStats { monsterId = 7, killCount = 14 }]);
    }

    [Fact]
    public void Each_mastery_tier_counts_its_own_kills()
    {
        mastery.AddMonsterKill(goblin, false);

        // The new kill makes 15. Tier 1 has 15 / 10, tier 2 (15 - 10) / 20 and tier 3 (15 - 30) /
        // 30; the progress is limited neither at 1 nor at 0.
        Assert.Equal([1.5f, 0.25f, -0.5f], new[] { 1, 2, 3 }.Select(tier => mastery.GetProgress(goblin, tier, out _, out _)));
        Assert.Equal(1, mastery.GetMasteryLevel(goblin));
    }

    [Fact]
    public void First_kills_elite_kills_and_finished_mastery_tiers_raise_their_events()
    {
        var heard = new List<string>();
        mastery.OnFirstMonsterKill += def => heard.Add("first " + def.id);
        mastery.OnEliteKill += def => heard.Add("elite " + def.id);
        mastery.OnCompletedMastery += (_, _) => heard.Add("tier");

        mastery.AddMonsterKill(new MonsterDef { id = 8 }, true);
        mastery.AddMonsterKill(new MonsterDef { id = 8 }, true);
        mastery.AddMonsterKill(new MonsterDef { id = 1005 }, false);
        mastery.KilledByMonster(1000);
        for (var i = 0; i < 16; i++)
            mastery.AddMonsterKill(goblin, false);

        // Monster 8 is new only once, and its elite event comes before the first kill. Monster
        // 1005 raises nothing. The goblin goes from 14 to 30 kills, which completes tier 2 at 10 +
        // 20 and raises a single tier event.
        Assert.Equal(["elite 8", "first 8", "elite 8", "tier"], heard);
        Assert.False(mastery.HasSeenMonster(1000));
    }
}
