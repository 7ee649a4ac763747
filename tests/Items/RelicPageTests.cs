using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

public sealed class RelicPageTests : PageTest
{
    const UISubType Relics = UISubType.SubScreenRelics_V3;

    static SubScreenRelics_V3 Page => (SubScreenRelics_V3)UI.activeSubscreen!;

    static List<Relic> All => AI_DefManager.relicsData.relics;

    static int Found => All.Sum(relic => Wearer.GetRelicInstance(relic.id)?.level ?? 0);

    void Open()
    {
        Open("RelicButton", Relics);
        game.Seconds(1);
    }

    [Fact]
    public void Every_relic_is_listed_with_its_bonus()
    {
        var second = All.Where(relic => relic.group == 0).ElementAt(1);
        Wearer.AddRelicInst(
            new RelicInst
            {
                defId = second.id,
                level = 3,
                isNew = true,
            },
            false
        );
        Open();
        Assert.Equal(All.OrderBy(relic => relic.group), Page.cmps.SelectMany(group => group.cmps).Select(cell => cell.def));
        Assert.Equal(("--", true), (Says("CurrentLabel"), Part("RelicFrame").Find("LockFade")!.ActiveSelf));
        game.Tap(Page.cmps[0].cmps[1].gameObject);
        Assert.Equal((second.Name, second.Total(3), $"3/{second.maxLevel}"), (Says("RelicTitleLabel"), Says("CurrentLabel"), Says("AmountLabel")));
        Assert.Single(Page.cmps.SelectMany(group => group.cmps), cell => cell.selected);
    }

    [Fact]
    public void A_bought_relic_is_shown_in_its_chest_and_then_in_the_list()
    {
        PlayerManager.ModifyGems(PlayerManager.RandomRelicsCost);
        Open();
        game.Tap(Part("RandomRelicBuyButton"));
        game.Tap(Key.Escape);
        Opened(UISubType.PopupNewThing);
        Assert.True(UI.IsSubScreenActive(Relics) && Shows("RandomRelicPurchaseContainer"));
        game.Seconds(2);
        game.Tap(Key.Escape);
        game.Until(() => IsUp(Relics) && !Shows("RandomRelicPurchaseContainer"));
        Assert.Equal((0, 1, 1), (PlayerManager.Gems, Found, Page.selectedRelic!.inst!.level));

        game.Seconds(1);
        game.Tap(Part("RandomRelicBuyButton"));
        Opened(UISubType.PopupConfirm);
        Assert.Equal(1, Found);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_bought_relic_survives_a_game_killed_before_its_chest_opens()
    {
        PlayerManager.ModifyGems(PlayerManager.RandomRelicsCost);
        Open();
        game.Tap(Part("RandomRelicBuyButton"));
        Restart();
        Assert.Equal((0, 1), (PlayerManager.Gems, Found));
    }

    [Fact]
    public void A_purchase_of_several_relics_costs_only_those_still_missing()
    {
        DefManager.iapShopData.randomRelicCount = 3;
        var price = DefManager.iapShopData.randomRelicGemCost;
        var full = PlayerManager.RandomRelicsCost;
        foreach (var relic in All)
            Wearer.AddRelicInst(new RelicInst { defId = relic.id, level = relic.maxLevel }, false);
        Wearer.GetRelicInstance(All.First(relic => relic.weight > 0).id)!.level--;
        PlayerManager.ModifyGems(full);
        Assert.Single(PlayerManager.BuyRandomRelics());
        Assert.Equal((3 * price, 2 * price), (full, PlayerManager.Gems));
        Assert.Empty(PlayerManager.BuyRandomRelics());
        Assert.Equal(2 * price, PlayerManager.Gems);
    }

    [Fact]
    public void A_reward_tells_the_bonus_of_all_its_levels()
    {
        const int Glove = 16;
        string Card(int levels) =>
            UIMarkup.Strip(
                new RewardDef
                {
                    rewardType = RewardType.Relic,
                    defId = Glove,
                    amount = levels,
                }.Desc
            );
        Assert.Equal(("1% chance to hit twice.", "3% chance to hit twice."), (Card(1), Card(3)));
    }

    [Fact]
    public void No_random_relics_are_offered_when_all_are_complete()
    {
        foreach (var relic in All)
            Wearer.AddRelicInst(new RelicInst { defId = relic.id, level = relic.maxLevel }, false);
        Open();
        Assert.False(Shows("RandomRelicComponent"));
    }
}
