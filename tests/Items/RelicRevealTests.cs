using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

public sealed class RelicRevealTests : PopupTest
{
    static List<Relic> All => AI_DefManager.relicsData.relics.FindAll(relic => relic.enabled);

    static int Found => All.Sum(relic => Wearer.GetRelicInstance(relic.id)?.level ?? 0);

    /// <summary>Shows a relic in the same way as the result of an area.</summary>
    void Reveal(Relic relic)
    {
        Wearer.AddRelicInst(new RelicInst { defId = relic.id, level = 1 }, false);
        UI.PopupRequests.Enqueue(new PopupReveal_V3.Content { reward = relic });
        Opened(UISubType.PopupReveal_V3);
    }

    [Fact]
    public void A_relic_strike_replaces_the_relic_and_uses_free_strikes_first()
    {
        // Only one relic is below its highest level, so every strike gives that one.
        var (shown, open) = (All[0], All[1]);
        foreach (var relic in All.Skip(2))
            Wearer.AddRelicInst(new RelicInst { defId = relic.id, level = relic.maxLevel }, false);
        var before = Found;
        PlayerManager.ModifyFreeRelicStrikes(-100, false);
        PlayerManager.ModifyFreeRelicStrikes(1, false);
        PlayerManager.ModifyGems(DefManager.mapModeFile.relicStrikeGemCost);
        Reveal(shown);
        game.Tap("PopupReveal_V3/ReRollButton");
        Assert.Equal((0, DefManager.mapModeFile.relicStrikeGemCost, before + 1), (PlayerManager.FreeRelicStrikes, PlayerManager.Gems, Found));
        for (var tap = 0; tap < 2; tap++)
        {
            game.Seconds(0.9f);
            game.Tap("PopupReveal_V3/ReRollButton");
        }
        Assert.Equal((0, before + 1), (PlayerManager.Gems, Found));
        Assert.Contains(Seen("RelicTitleLabel"), new[] { shown.Name, open.Name });
        Restart();
        Assert.Equal((0, before + 1), (PlayerManager.Gems, Found));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    public void A_relic_strike_for_gems_waits_until_the_player_pauses(int tapsPerSecond)
    {
        PlayerManager.ModifyFreeRelicStrikes(1 - PlayerManager.FreeRelicStrikes, false);
        PlayerManager.ModifyGems(100);
        Reveal(All[0]);
        for (var tap = 0; tap < 6 * tapsPerSecond; tap++)
        {
            game.Tap("PopupReveal_V3/ReRollButton");
            game.Seconds(1f / tapsPerSecond - 0.08f);
        }
        Assert.Equal((0, 100), (PlayerManager.FreeRelicStrikes, PlayerManager.Gems));
        game.Seconds(0.8f);
        game.Tap("PopupReveal_V3/ReRollButton");
        Assert.Equal(100 - DefManager.mapModeFile.relicStrikeGemCost, PlayerManager.Gems);
    }

    [Fact]
    public void A_relic_that_was_paid_out_in_gold_can_not_be_struck()
    {
        UI.PopupRequests.Enqueue(new PopupReveal_V3.Content { reward = All[0], paidOut = true });
        Opened(UISubType.PopupReveal_V3);
        Assert.Null(Seen("ReRollButton"));
        game.Tap(Key.Escape);
        Closed();
    }
}
