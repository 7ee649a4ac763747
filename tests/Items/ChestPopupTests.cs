/*
 * Drives the chest popup, its follow-up popups and the gold counter of the top bar through taps
 * and keys. The tests put a chest straight into PlayerManager, show it, call Opened before
 * pressing anything, and compare what is visible with the chest's state and the player's balance.
 * Rewards reach PlayerManager before the bar shows them, which is why gold is read in two places.
 */
using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Items;

public sealed class ChestPopupTests : PopupTest
{
    static ChestInst OwnChest(int defId)
    {
        var chest = new ChestInst { defId = defId, level = 1 };
        PlayerManager.AddChestInstance(chest);
        return chest;
    }

    /// <summary>
    /// Works for buttons of PopupChestDetails alone, because the path is fixed; other popups are
    /// tapped by their full path. The five steps let the game react before the caller asserts.
    /// </summary>
    void Press(string button)
    {
        game.Tap($"PopupChestDetails/{button}");
        game.Steps(5);
    }

    [Fact]
    public void A_chest_is_unlocked_hurried_and_opened_and_gives_its_contents_once()
    {
        var chest = OwnChest(3);
        UI.ShowChestDetailsPopup(chest, true);
        Opened(UISubType.PopupChestDetails);
        Press("UnlockButton");
        Assert.Equal(ChestState.Unlocking, chest.CurrentState);
        Assert.Contains(":", Seen("TimeRemaining"));

        var price = chest.SpeedUpUnlockingGemCost;
        // One gem short leads to a confirmation and leaves the chest unlocking. The single gem
        // added afterwards makes the balance exactly the price, so the successful purchase must
        // end at 0.
        PlayerManager.ModifyGems(price - 1);
        Press("SpeedUpUnlockingButton");
        Opened(UISubType.PopupConfirm);
        Assert.Equal(ChestState.Unlocking, chest.CurrentState);
        PlayerManager.ModifyGems(1);
        // Requested while the confirmation is still open; the details appear once Escape has
        // dismissed it.
        UI.ShowChestDetailsPopup(chest, true);
        game.Tap(Key.Escape);
        Opened(UISubType.PopupChestDetails);
        Press("SpeedUpUnlockingButton");
        Assert.Equal((0, ChestState.Unlocked), (PlayerManager.Gems, chest.CurrentState));

        Press("OpenButton");
        Opened(UISubType.PopupBonusCollected);
        Assert.Equal(0, PlayerManager.GetChestCount());
        // The speed-up left 0 gems, so the gems counted here come from the chest itself.
        var def = chest.ChestDef!;
        Assert.InRange(PlayerManager.Gold, def.minGold, def.maxGold);
        Assert.InRange(PlayerManager.Gems, def.minGems, def.maxGems);
    }

    [Fact]
    public void A_double_click_asks_only_once_about_missing_gems()
    {
        // This chest is still unlocking for 100 seconds, which is why the popup of the other one
        // offers OpenImmediatelyButton.
        OwnChest(3).openedAfterUnixTime = ServerManager.CurrentUnixTime + 100;
        UI.ShowChestDetailsPopup(OwnChest(3), true);
        Opened(UISubType.PopupChestDetails);
        // Ten taps per second for 0.2 seconds make a double click. If each tap queued its own
        // confirmation, another popup would still be pending after No.
        game.TapOn(TestGame.PlaceOf(TestGame.Find("PopupChestDetails/OpenImmediatelyButton")), perSecond: 10, seconds: 0.2f);
        Opened(UISubType.PopupConfirm);
        game.Tap("PopupConfirm/No");
        Closed();
        Assert.False(UI.IsBusyWithPopups());
    }

    [Fact]
    public void The_top_bar_counts_the_gold_of_a_chest_only_when_it_has_been_shown()
    {
        var chest = OwnChest(3);
        // An end time one second in the past makes the chest ready to open without the unlocking
        // step.
        chest.openedAfterUnixTime = ServerManager.CurrentUnixTime - 1;
        UI.ShowChestDetailsPopup(chest, true);
        Opened(UISubType.PopupChestDetails);
        game.Tap("PopupChestDetails/OpenButton");
        OpensWithAtMost(0);
        var first = PlayerManager.Gold;
        // The next chest comes while the bar still counts the gold of this one.
        Game.HandleRewards(new RewardData { valid = true, gold = 5000 });
        // The bar may have counted up to the first chest's gold by now, but the 5000 must stay
        // hidden until their own popup has closed.
        OpensWithAtMost(first);
        game.Seconds(1.5f);
        Assert.Equal((first + 5000, first + 5000), (PlayerManager.Gold, GoldOnBar()));

        // Checks the bar on every poll until the reward popup is active, so even a brief early
        // jump fails. The first Escape brings up OkButton and the second closes the popup, with
        // one more check in between.
        void OpensWithAtMost(int gold)
        {
            game.Until(() =>
            {
                Assert.InRange(GoldOnBar(), 0, gold);
                return UI.IsPopupActive(UISubType.PopupBonusCollected) && UI.activePopup!.state == UIBase.State.Active;
            });
            game.Tap(Key.Escape);
            game.Until(() => Seen("OkButton") is not null);
            Assert.InRange(GoldOnBar(), 0, gold);
            game.Tap(Key.Escape);
            Closed();
        }
    }

    [Fact]
    public void The_top_bar_shows_the_gold_of_a_slot_machine_that_is_closed_early()
    {
        UI.ShowSlotRewardsPopup([new AreaRewardOverride { rewardType = RewardType.Gold, count = 70 }]);
        Opened(UISubType.PopupPopupSlots_V3);
        game.Seconds(1);
        game.Tap("PopupPopupSlots_V3/SpinButton");
        // The spin pays the 70 at once while the bar still shows 0. Leaving early must not lose
        // the update, so the bar has to reach 70 after the popup is gone.
        Assert.Equal((70, 0), (PlayerManager.Gold, GoldOnBar()));
        game.Tap("PopupPopupSlots_V3/ContinueButton");
        Closed();
        game.Seconds(1.2f);
        Assert.Equal(70, GoldOnBar());
    }

    [Fact]
    public void A_second_chest_can_only_be_opened_for_gems_while_another_unlocks()
    {
        OwnChest(1).openedAfterUnixTime = ServerManager.CurrentUnixTime + 100;
        UI.ShowChestDetailsPopup(OwnChest(2), true);
        Opened(UISubType.PopupChestDetails);
        Assert.Null(Seen("UnlockButton"));
        Assert.NotNull(Seen("OpenImmediatelyButton"));
    }

    [Fact]
    public void A_chest_for_sale_shows_its_price_and_a_failed_request_leaves_a_chest_usable()
    {
        var bought = 0;
        UI.ShowChestDefDetailsPopup(1, 5, -1, () => bought++, "25", CurrencyType.Gem);
        Opened(UISubType.PopupChestDetails);
        Assert.Equal(("25", null, null), (Seen("BuyButtonLabel"), Seen("Area"), Seen("UnlockButton")));
        Press("BuyButton");
        Closed();
        Assert.Equal(1, bought);

        // Without a gateway the unlock request fails. Both flags must be down again:
        // inUnlockingRequest is static, so a leftover would outlast this chest.
        ServerManager.gateway = null;
        var chest = OwnChest(2);
        UI.ShowChestDetailsPopup(chest, true);
        Opened(UISubType.PopupChestDetails);
        Press("UnlockButton");
        Assert.Equal((false, false), (chest.hasPendingRequest, ChestInst.inUnlockingRequest));
        Assert.NotNull(Seen("UnlockButton"));
    }
}
