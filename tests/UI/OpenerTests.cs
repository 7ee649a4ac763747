namespace Emberway.Tests.Views;

/// <summary>Special cases when a view is requested.</summary>
public sealed class OpenerTests : ViewTest
{
    static T Asked<T>()
        where T : UIRequest => Assert.IsType<T>(UI.PopupRequests.Dequeue());

    [Fact]
    public void Every_view_request_has_the_type_of_its_view()
    {
        var requests = typeof(UIRequest)
            .Assembly.GetTypes()
            .Where(type =>
                type.IsSubclassOf(typeof(UIRequest))
                && type.GetConstructor([]) is not null
                && type != typeof(PopupTipContent)
                && type != typeof(MerchantContent)
            );
        var wrong = requests
            .Select(type => (UIRequest)Activator.CreateInstance(type)!)
            .Where(request => !request.subType.ToString().StartsWith(request.type.ToString(), StringComparison.OrdinalIgnoreCase));
        Assert.Empty(wrong.Select(request => $"{request.GetType().Name}: {request.type} {request.subType}"));
    }

    [Fact]
    public void A_purchase_without_enough_gold_shows_the_missing_amount_and_leads_to_the_shop()
    {
        PlayerManager.ModifyGold(100 - PlayerManager.Gold, false);
        Assert.True(UI.CanCompleteGoldPurchase(100));
        Assert.Empty(UI.PopupRequests);
        var led = 0;
        var shop = InnerScreenShop.instance;
        InnerScreenShop.instance = null;
        Assert.False(UI.CanCompleteGoldPurchase(101, () => led++));
        Assert.Null(Asked<OkRequest>().confirmCallBack);
        InnerScreenShop.instance = shop;
        Assert.False(UI.CanCompleteGoldPurchase(101, () => led++));
        Asked<ConfirmRequest>().confirmCallBack!();
        game.Until(() => led == 1 && ScreenGame.selectedInnerScreen == shop);
        foreach (var (cost, missing) in new[] { (20_000_101L, 20_000_001L), (5, 0) })
        {
            UI.ShowNotEnoughGoldPopup("Test", cost);
            Assert.Equal(missing, Asked<UINotEnoughGoldPopupRequest>().goldAmount);
        }
        UI.ShowNotEnoughGearSpace(5);
        Assert.Contains("5", Asked<OkRequest>().body);
    }

    [Fact]
    public void The_shop_is_not_covered_by_the_page_that_led_to_it()
    {
        UI.ShowSubScreen(SubScreen);
        game.Until(() => UI.IsSubScreenActive(SubScreen) && !UI.TransitionInProgress());
        UI.ShowNotEnoughGems(canRedirect: true);
        game.Until(() => UI.IsPopupActive(UISubType.PopupConfirm) && !UI.TransitionInProgress());
        game.Tap("PopupConfirm/Yes");
        game.Until(() => !UI.IsShowingSubscreen() && ScreenGame.selectedInnerScreen == InnerScreenShop.instance);
    }

    [Fact]
    public void A_declined_promotion_is_not_shown_again()
    {
        var player = PlatformManager.saveData!.playerData;
        var promo = new GamePromoDef
        {
            FollowURL = "https://example.org/a",
            MinimumTimeMins = 0,
            TimeSpan = new ServerTimeSpan { startTime = "1/1/2020", endTime = "1/1/2100" },
        };
        (player.liveOpsInst ??= new LiveOps()).globalSettings = new LiveOps.GlobalSettings { gamePromoDef = promo };
        Assert.True(UI.CanShowGamePromo());
        player.GamePromoNoThanksURLS.Add(promo.FollowURL);
        Assert.False(UI.TryShowingGamePromo());
        promo.FollowURL = "https://example.org/b";
        Assert.True(UI.TryShowingGamePromo());
        Asked<PopupGamePromoRequest>();
        promo.MinimumLevel = 99;
        Assert.False(UI.CanShowGamePromo());
    }

    [Fact]
    public void A_dialogue_routine_ends_when_its_window_closes()
    {
        Write("UI/Popups/PopupDialog.xml", """<Object name="PopupDialog"><UIPanel /><PlainView /></Object>""");
        var ended = 0;
        Game.StartCR(UI.ShowDialogPopupCR(Character.None), () => ended++);
        Game.StartCR(UI.ShowDialogPopupCR(Character.None, "One", "Two"), () => ended++);
        game.Until(() => UI.IsPopupActive(UISubType.PopupDialog));
        game.Seconds(1);
        Assert.Equal(1, ended);
        UI.activePopup!.Close();
        game.Until(() => ended == 2);
    }

    [Fact]
    public void A_merchant_who_can_not_open_can_be_touched_again()
    {
        var called = 0;
        UI.ShowMerchant(-1, true, () => called++);
        game.Until(() => called == 1);
        Assert.False(CmpTransition.IsActive);
    }
}
