using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

/// <summary>Rewards are granted before they are shown; the popup only displays them, one chest at a time.</summary>
public sealed class BonusTests : PopupTest
{
    static GearInstance Gear(int id) => DefManager.GenerateGearInstance(DefManager.GetGearDef(id)!, Rarity.Basic, 1);

    static List<string> Lines =>
        [.. TestGame.Find("PopupBonusCollected").GetAllInChildren<UILabel>(false).Where(label => label.Name == "desc").Select(label => label.Text)];

    void Next()
    {
        game.Until(() => Seen("OkButton") is not null);
        game.Seconds(0.6f);
    }

    [Fact]
    public void Rewards_are_saved_before_their_chests_are_shown_in_turn()
    {
        var (ends, twin) = (new List<string>(), Gear(3));
        var heap = new RewardData
        {
            valid = true,
            gold = 500,
            newGoldBalance = 7,
            gear = [Gear(3), twin],
            chestRewardInsts =
            [
                new ChestRewardInst
                {
                    chestDefId = 2,
                    rewardData = new RewardData { gems = 4 },
                },
            ],
        };
        Game.HandleRewards(heap, () => ends.Add("closed"), rewardSequenceFinished: () => ends.Add("finished"));
        var (gold, gems) = (500 + twin.GetGoldSellCost(), 4);
        Assert.Equal((gold, gems), (PlayerManager.Gold, PlayerManager.Gems));

        Opened(UISubType.PopupBonusCollected);
        Next();
        Assert.Equal(3, Lines.Count);
        Assert.Contains(Lines, line => line.Contains(gold.ToCommaString()));
        game.Tap("PopupBonusCollected/OkButton");
        game.Steps(5);
        Assert.Null(Seen("OkButton"));
        Next();
        Assert.Contains("4", Assert.Single(Lines));
        Assert.Empty(ends);
        game.Tap(Key.Escape);
        Closed();
        Assert.Equal(["closed", "finished"], ends);

        Restart();
        Assert.Equal((gold, gems, true), (PlayerManager.Gold, PlayerManager.Gems, PlayerManager.GetGearById(3) is not null));
    }

    [Fact]
    public void The_first_press_on_a_reward_only_skips_its_animation()
    {
        Game.HandleRewards(new RewardData { valid = true, gems = 1 });
        Opened(UISubType.PopupBonusCollected);
        game.Tap(Key.Escape);
        game.Tap(Key.Escape);
        game.Seconds(1);
        Assert.Single(Lines);
        game.Tap(Key.Escape);
        Closed();
    }

    [Fact]
    public void Reward_gear_without_room_leads_to_the_loot_window_and_is_saved()
    {
        var finished = false;
        Game.HandleRewards(new RewardData { valid = true, pendingGear = [Gear(5)] }, rewardSequenceFinished: () => finished = true);
        Opened(UISubType.PopupBonusCollected);
        Next();
        UILootTransferRequest? handedOn = null;
        game.Tap("PopupBonusCollected/OkButton");
        game.Until(() =>
        {
            handedOn ??= UI.SubScreenRequests.OfType<UILootTransferRequest>().FirstOrDefault();
            return !UI.IsShowingPopup() || handedOn is not null;
        });
        Assert.Equal((LootTransferMode.Rewards, 5, false), (handedOn?.mode, (handedOn?.lootToTransfer[0] as GearInstance)?.gearDefId, finished));
        Restart();
        Assert.NotNull(PlayerManager.GetGearById(5));
    }
}
