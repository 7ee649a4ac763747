using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.LiveOperations;

public sealed class MailTests : PageTest
{
    const UISubType Mailbox = UISubType.SubScreenMailbox;
    const int Parcel = 1;

    static List<MailInstance> Letters => PlatformManager.saveData!.playerData.localServer.mails;

    /// <summary>Restarts the game: a player who has finished the tutorial then receives the letters.</summary>
    void ComeHome()
    {
        PlayerManager.SavePlayerData(toCloud: false);
        Restart();
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !UI.IsShowingPopup());
        game.Tap("CharTab");
        game.Seconds(1);
    }

    void TakeGifts()
    {
        Open("MailTab", Mailbox);
        game.Tap(Part("MailListingGrid").Transform.GetChild(0).Object.Find("BG")!);
        game.Tap(Part("Action1Button"));
        Opened(UISubType.PopupBonusCollected);
    }

    [Fact]
    public void The_welcome_letter_comes_once_and_its_gift_is_taken_once()
    {
        ComeHome();
        Assert.Single(Letters);
        TakeGifts();
        Assert.Equal(3, PlayerManager.GetItemInstance(7)!.count);
        ComeHome();
        Assert.Equal((3, true), (PlayerManager.GetItemInstance(7)!.count, Assert.Single(Letters).dataManaged));
        Assert.False(Emberway.Mailbox.HasWaiting);
        Assert.DoesNotContain(InnerScreenPlayer_V3.instance!.Object.GetAllInChildren<Transform>(false), child => child.Name == "MailTab");
    }

    [Fact]
    public void A_letter_is_shown_in_the_selected_language()
    {
        ComeHome();
        var letter = Letters[0];
        var english = (letter.Subject, letter.Body);
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);
        Assert.NotEqual(english.Subject, letter.Subject);
        Assert.NotEqual(english.Body, letter.Body);
    }

    [Fact]
    public void Mailed_items_beyond_a_full_stack_are_paid_in_gold()
    {
        ComeHome();
        var potion = DefManager.GetItemDef(7)!;
        PlayerManager.AddItems(new ItemInst { itemDefId = 7, count = potion.maxQuantity - 1 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: true);
        var gold = PlayerManager.Gold + DefManager.GetMailDefById(0)!.rewards.Where(gift => gift.rewardType == RewardType.Gold).Sum(gift => gift.amount);
        TakeGifts();
        var stack = PlayerManager.GetItemInstance(7)!;
        Assert.Equal((potion.maxQuantity, gold + 2 * stack.GetMerchantSellCost()), (stack.count, PlayerManager.Gold));
        Assert.True(stack.GetMerchantSellCost() > 0);
    }

    [Fact]
    public void An_old_letter_is_deleted_only_after_its_gift_was_taken()
    {
        ComeHome();
        var letter = Letters[0];
        letter.createdAtUnixTimestamp -= (DefManager.GetMailRetentionDays() + 1) * 86400;
        Emberway.Mailbox.Deliver();
        Assert.Single(Letters);
        letter.dataManaged = true;
        Emberway.Mailbox.Deliver();
        Emberway.Mailbox.Deliver();
        Assert.Empty(Letters);
    }

    [Fact]
    public void Mailed_gear_without_room_opens_the_loot_window_and_returns_to_the_mailbox()
    {
        PlayerManager.playerAchievements.ModProgress(Achieve.Hero, 1);
        ComeHome();
        Assert.Equal(Parcel, Letters[^1].defId);
        PlayerManager.SetGearInventoryRowCount(0);
        Assert.False(PlayerManager.HasEnoughRoomForNewGear(1));
        var gift = DefManager.GetMailDefById(Parcel)!.rewards.First(reward => reward.rewardType == RewardType.GearDefId).defId;
        TakeGifts();
        Assert.Null(PlayerManager.GetGearById(gift));
        Assert.True(PlayerManager.keyItems.HasKeyItem((int)KeyItemTypes.MonsterGuide));
        game.Until(() =>
        {
            game.Tap(Key.Escape);
            return UI.IsSubScreenActive(UISubType.SubScreenItemTransfer);
        });
        game.Until(() => IsUp(UISubType.SubScreenItemTransfer));
        Assert.Equal("1", TestGame.Find("SubScreenItemTransfer/FoundCount").Get<UILabel>()!.Text);
        game.Tap(Key.Escape);
        Opened(UISubType.PopupConfirm);
        game.Tap("PopupConfirm/Yes");
        game.Until(() => IsUp(Mailbox), 20);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    public void The_mail_list_scrolls_to_its_first_and_last_letter(int count)
    {
        ComeHome();
        while (Letters.Count < count)
            Letters.Add(
                new MailInstance
                {
                    id = 100 + Letters.Count,
                    createdAtUnixTimestamp = ServerManager.CurrentUnixTime,
                    dataManaged = true,
                }
            );
        Open("MailTab", Mailbox);
        var list = Part("MailListingScroll").Get<UIScrollView>()!;

        Rect DragBy(float distance)
        {
            for (var i = 0; i < 3; i++)
            {
                game.Press("MailboxInset");
                for (var step = 0; step < 10; step++)
                    game.Move(new(0, distance / 10));
                game.Steps(10);
                game.Release();
                game.Seconds(1);
            }
            return list.ContentBounds;
        }

        Assert.True(DragBy(24).Y > list.Panel.ClipArea.Y - 1);
        Assert.True(DragBy(-24).Top < list.Panel.ClipArea.Top + 1);
    }
}
