/*
 * Spawns a top bar on the test's own board, changes the player's data or presses the bar's
 * buttons, and reads labels, scales, fills and positions from the bar's parts. The bar is also
 * reached through static members: RefreshAll redraws, and instance names the bar that is current,
 * which changes as bars are spawned and killed. Most effects run over time, so a test steps the
 * game between a change and its check. The test framework builds a new object for each test, so
 * each begins with a fresh game and bar.
 */
using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Hub;

public sealed class TopBarTests : WidgetTest
{
    /// <summary>
    /// Kill takes the bar by reference and sets it to null, hence a nullable field that tests may
    /// fill again.
    /// </summary>
    CmpTopInfo? bar;

    public TopBarTests()
    {
        PlatformManager.saveData!.finishedTutorial = true;
        game.Seconds(0.5f);
        // Cleared before the bar is spawned, so that complaints found later belong to the bar or
        // to the test.
        game.Complaints.Clear();
        bar = CmpTopInfo.Spawn(board);
    }

    /// <summary>
    /// Single throws when the name is missing or occurs twice, so a misspelt part fails the test
    /// and is not taken for a hidden one.
    /// </summary>
    static SceneObject PartOf(CmpTopInfo bar, string name) => bar.Object.GetAllInChildren<Transform>().Single(part => part.Name == name).Object;

    /// <summary>
    /// Null while the part is inactive or fully transparent. A visible part that is no label gives
    /// an empty text, so a check against null works for sprites too.
    /// </summary>
    string? Seen(string part) =>
        PartOf(bar!, part) is { ActiveInTree: true } item && item.Get<UIWidget>() is { FinalAlpha: > 0 } shown
            ? shown is UILabel label
                ? label.Text
                : ""
            : null;

    /// <summary>
    /// Calls the button's handler directly; no touch is sent, so it does not matter what lies over
    /// the button.
    /// </summary>
    void Press(string part) => PartOf(bar!, part).Get<OrvButton>()!.OnClick();

    /// <summary>
    /// The scale is 1 at rest and above 1 while a part pops.
    /// </summary>
    float Size(string part) => PartOf(bar!, part).Transform.LocalScale.X;

    [Fact]
    public void A_changed_balance_in_the_top_bar_updates_at_once_and_pops_once()
    {
        game.Seconds(0.5f);
        PlayerManager.ModifyGold(1234, false);
        // Checked without a step in between: the text has to change within the call, only the pop
        // takes time.
        Assert.Equal("1,234", Seen("GoldVal"));
        game.Steps(2);
        Assert.True(Size("GoldVal") > 1);
        Assert.Equal(1, Size("GemsVal"));
        game.Seconds(0.3f);
        // A refresh with an unchanged balance must not start a second pop.
        CmpTopInfo.RefreshAll();
        Assert.Equal(1, Size("GoldVal"));

        var style = PartOf(bar!, "GoldVal").Get<OrvLabel>()!;
        // Brings the gold to one below the maximum, where it is still white; the next coin reaches
        // the maximum and changes the colour.
        PlayerManager.ModifyGold((int)PlayerManager.GetMaxGoldAmount() - 1 - PlayerManager.Gold, true);
        Assert.Equal(UILabelColorType.White, style.newStyle.color);
        PlayerManager.ModifyGold(1, true);
        Assert.Equal(UILabelColorType.RarityRare, style.newStyle.color);

        // At the highest level the experience bar counts as full.
        Wearer.level = DefManager.MaxLevel;
        CmpTopInfo.RefreshAll();
        Assert.Equal(($"{Wearer.level}", 1), (Seen("HeroLv_L"), PartOf(bar!, "HeroXpBarFill").Get<UISprite>()!.FillAmount));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_top_bar_writes_its_numbers_in_a_newly_chosen_language()
    {
        PlayerManager.ModifyGold(1234, false);
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);
        // No refresh is called here: the change of language alone has to rewrite the number with
        // its own separator.
        Assert.Equal("1.234", Seen("GoldVal"));
    }

    [Fact]
    public void The_top_bar_shows_when_energy_grows_back()
    {
        game.Steps(2);
        Assert.Equal(($"{PlayerManager.MaxEnergy}/{PlayerManager.MaxEnergy}", null, null), (Seen("EnergyVal"), Seen("EnergyTimeLabel"), Seen("EnergyBarFill")));
        game.Seconds(2);
        // One point takes 300 seconds. After 61 of them 239 are left, which is 03m 59s, and the
        // bar has filled to 61/300, about 0.2.
        DefManager.mapModeFile.energyRegenTime = 300;
        PlayerManager.ModifyEnergy(-1, false);
        game.Seconds(61);
        Assert.Equal(($"{PlayerManager.MaxEnergy - 1}/{PlayerManager.MaxEnergy}", "03m 59s"), (Seen("EnergyVal"), Seen("EnergyTimeLabel")));
        Assert.Equal(0.2f, PartOf(bar!, "EnergyBarFill").Get<UISprite>()!.FillAmount, 0.01f);
    }

    [Fact]
    public void The_top_bar_below_becomes_current_when_the_upper_one_closes()
    {
        var (first, above) = (bar, CmpTopInfo.Spawn(board));
        // Kill clears the variable it is given, so a second reference is needed to recognise the
        // bar when it is used again.
        var killed = above;
        Assert.Same(above, CmpTopInfo.instance);
        CmpTopInfo.Kill(ref above);
        Assert.Null(above);
        Assert.Same(first, CmpTopInfo.instance);
        PlayerManager.ModifyEnergy(-3, false);
        game.Steps(2);
        Assert.StartsWith($"{PlayerManager.MaxEnergy - 3}/", Seen("EnergyVal"));
        // A deactivated screen keeps its bar, which must not be given to another screen.
        board.SetActive(false);
        var other = CmpTopInfo.Spawn(UI.Main_T);
        Assert.Same(killed, other);
        board.SetActive(true);
        Assert.NotSame(bar, other);
        CmpTopInfo.Kill(ref bar);
        // The reference is null by now, and killing it once more must leave the current bar alone.
        CmpTopInfo.Kill(ref bar);
        Assert.Same(other, CmpTopInfo.instance);
    }

    [Fact]
    public void Buttons_lead_into_the_shop_from_every_tab()
    {
        var shop = InnerScreenShop.instance!;
        Press("Energy");
        game.Until(() => ScreenGame.selectedInnerScreen == shop && !ScreenGame.instance!.inTransition);
        // The requested section of the shop stops below the bar.
        foreach (
            var (button, shelf) in new[]
            {
                ("Energy", IAPShopSectionType.EnergyBundles),
                ("ButtonChestsIcon", IAPShopSectionType.Chests),
                ("ButtonItemsIcon", IAPShopSectionType.Items),
                ("ButtonCoinIcon", IAPShopSectionType.GoldBundles),
                ("ButtonExpansionsIcon", IAPShopSectionType.EnergyBundles),
                ("Gold", IAPShopSectionType.GoldBundles),
            }
        )
        {
            Press(button);
            game.Seconds(2);
            Assert.InRange(shop.Section(shelf)!.transform.Position.Y * 150, 60, 100);
        }

        // In this focus the button must leave the shop where it is.
        Game.focus = GameFocus.AdventureMode;
        var place = shop.Section(IAPShopSectionType.EnergyBundles)!.transform.Position;
        Press("Energy");
        game.Seconds(1);
        Assert.Equal(place, shop.Section(IAPShopSectionType.EnergyBundles)!.transform.Position);
    }

    [Fact]
    public void The_shop_shortcuts_reverse_their_slide_from_where_they_are()
    {
        float Shelf() => PartOf(bar!, "IAPShortcuts").Transform.LocalPosition.Y;
        bar!.ShowIAPShortcutBanner();
        game.Seconds(0.1f);
        var half = Shelf();
        // A tenth of a second in, the banner is still on its way between its hidden place at 50
        // and its lower end.
        Assert.InRange(half, 16, 49);
        bar.HideIAPShortcutBanner();
        game.Steps(1);
        // One step after the reversal it may have moved by 5 at most; a slide restarted from its
        // end would jump further.
        Assert.InRange(Shelf(), half, half + 5);
        game.Seconds(0.5f);
        Assert.Equal(50, Shelf());
    }

    [Fact]
    public void Maintenance_announcements_appear_at_their_times()
    {
        // Looks at the current bar, whichever that is. The banner is at -20 when fully out, and
        // counts as out below 20.
        float Place() => PartOf(CmpTopInfo.instance!, "MaintenanceModeContainer").Transform.LocalPosition.Y;
        bool Out() => Place() < 20;
        CmpTopInfo.SetMaintenanceModeStartTime(-1);
        game.Steps(2);
        Assert.False(Out());
        CmpTopInfo.SetMaintenanceModeStartTime(ServerManager.CurrentUnixTime + 250);
        game.Seconds(1);
        Assert.Equal(-20, Place());
        // Of the 250 seconds one has passed, and 249 are 4:09.
        Assert.Equal("Road works in 4:09", PartOf(bar!, "MaintenanceModeLabel").Get<UILabel>()!.Text);
        // The bar is removed while its banner is shown; the next bar shows the banner again, and once more at each remaining time limit.
        CmpTopInfo.Kill(ref bar);
        bar = CmpTopInfo.Spawn(board);
        var slides = new List<int>();
        for (var (second, was) = (1, false); second < 260; second++)
        {
            game.Seconds(1);
            // Only the change from hidden to shown is noted, so a banner that stays out for
            // several seconds counts once.
            if (Out() && !was)
                slides.Add(second);
            was = Out();
        }
        // Adding 2 and cutting to tens forgives a few seconds: 128 to 137 become 130, and a result
        // of 0 becomes 1. About 249 seconds were left at the start, so 130 and 190 are where some
        // 120 and 60 remain.
        Assert.Equal([1, 130, 190], slides.Select(second => (second + 2) / 10 * 10 is 0 ? 1 : (second + 2) / 10 * 10));
        // The loop runs past the start of the maintenance, and the countdown has to stop at zero.
        Assert.Equal("Road works in 00", PartOf(bar!, "MaintenanceModeLabel").Get<UILabel>()!.Text);
    }

    [Fact]
    public void The_experience_bar_glitters_during_an_experience_blessing()
    {
        // The bar keeps watching this very object, so setting its duration to zero below ends the
        // glitter.
        var blessing = new StatusEffect(StatusEffectType.Haste, null, 1) { currentDuration = 5 };
        CmpTopInfo.SetXPBlessing(blessing);
        Assert.NotNull(Seen("HeroXpBarFlash"));
        game.Seconds(1);
        // The flash is over after a second, while the bonus part stays visible as long as the
        // blessing lasts.
        Assert.Equal((null, ""), (Seen("HeroXpBarFlash"), Seen("HeroXpBarBonus")));
        blessing.currentDuration = 0;
        game.Seconds(1);
        Assert.Null(Seen("HeroXpBarBonus"));
    }

    [Fact]
    public void Unread_news_are_marked_for_players_who_are_no_beginners()
    {
        var post = new LiveOps.NewsPost
        {
            id = 9,
            enabled = true,
            timeSpan = new ServerTimeSpan { startTime = "1/1/2020", endTime = "1/1/2090" },
        };
        (PlatformManager.saveData!.playerData.liveOpsInst ??= new LiveOps()).newsPosts = [post];
        // Asks the rule and the marker on the bar together, so that the two can not drift apart.
        void Shows(bool wanted)
        {
            CmpTopInfo.RefreshAll();
            Assert.Equal(wanted, ScreenGame.ShowNewsNotif());
            Assert.Equal(wanted, Seen("NewsNotif") is not null);
        }
        Shows(false);
        Wearer.level = 5;
        Shows(true);
        Game.localDataInstance.seenNews.Add(9);
        Shows(false);
        // A reward not yet collected marks the post again, although it has been seen.
        post.rewards.Add(new RewardDef());
        Shows(true);
        PlatformManager.saveData.playerData.collectedNewsRewardIds.Add(9);
        Shows(false);
        // With the post unseen again, the required version is left as the reason to hide it.
        Game.localDataInstance.seenNews.Clear();
        post.requiredVersion = "99.0";
        Shows(false);
    }
}
