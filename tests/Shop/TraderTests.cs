using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Platform;
using Emberway.Tests.Run;

namespace Emberway.Tests.Shop;

/// <summary>The travelling trader, met at an outpost of the game's real road.</summary>
public sealed class TraderTests : RunTest
{
    const int Landing = 550;
    const int ScrapIron = 60;
    const int HealthVial = 7;

    /// <summary>The trader's carpet is on the right of the road; another person stands on the left.</summary>
    static Clickable? Trader => Game.currentClickables.Find(person => person.Position.X > Hero.Position.X);

    /// <summary>The trader's place is random, so the hero returns to the outpost until the trader is there.</summary>
    void FindTrader()
    {
        for (var tries = 0; Trader is null; tries++)
        {
            Assert.InRange(tries, 0, 30);
            Game.WarpToNode(Map.CurrentMap!.GetMapNode(Landing)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
            game.Until(() => Hero.reachedOutpostCenter && !UI.TransitionInProgress() && !ScreenHUD.instance!.inScreenTransition, 20);
            game.Seconds(1);
            // The old fire beside the trader may open an offer.
            if (UI.IsShowingSubscreen())
                game.Tap(Key.Escape);
            game.Until(() => !UI.IsShowingSubscreen() && !ScreenHUD.instance!.inScreenTransition);
        }
        game.TapWorld(Trader!.Position + new Vector2(0, 0.5f));
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenRuzado) && !UI.TransitionInProgress());
        ReadAll();
    }

    void ReadAll()
    {
        game.Seconds(1);
        while (UI.IsShowingPopup())
        {
            game.Tap(Key.Escape);
            game.Seconds(1);
        }
    }

    static SceneObject TopTrade => TestGame.Find("SubScreenRuzado/TradeButton");

    [Fact]
    public void A_trade_can_be_repeated_until_the_trader_has_no_more()
    {
        using var moments = new Moments();
        game.Seconds(2);
        PlayerManager.AddItems(new ItemInst { itemDefId = ScrapIron, count = 35 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        FindTrader();
        Assert.Equal(GameState.Paused, Game.state);
        var trade = PlayerManager.ruzadoData!.GetTradeInst(0)!;
        var (times, had) = (trade.remaining, PlayerManager.GetItemInstance(HealthVial)?.count ?? 0);
        for (var i = 0; i < times; i++)
        {
            game.Tap(TopTrade);
            game.Until(() => UI.IsPopupActive(UISubType.PopupBonusCollected));
            ReadAll();
        }
        Assert.Equal((35 - 10 * times, had + 2 * times), (PlayerManager.GetItemInstance(ScrapIron)!.count, PlayerManager.GetItemInstance(HealthVial)!.count));
        Assert.Equal(0, PlayerManager.ruzadoData!.GetTradeInst(0)!.remaining);
        Assert.Equal(times, moments.Told.Count(moment => moment == "NOT_USED_24 TradeId=0"));

        game.Kill();
        using var next = new TestGame(game.Folder);
        Assert.Equal((35 - 10 * times, had + 2 * times), (PlayerManager.GetItemInstance(ScrapIron)!.count, PlayerManager.GetItemInstance(HealthVial)!.count));
        Assert.Equal(0, PlatformManager.saveData!.playerData.localServer.trader.GetTradeInst(0)!.remaining);
    }

    [Fact]
    public void A_trade_without_the_wanted_items_does_nothing_and_expired_offers_are_replaced()
    {
        game.Seconds(2);
        FindTrader();
        game.Tap(TopTrade);
        game.Seconds(1);
        Assert.Null(UI.activePopup);

        // The server already has new offers, but the player still sees the old ones.
        PlayerManager.AddItems(new ItemInst { itemDefId = ScrapIron, count = 10 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        var server = PlatformManager.saveData!.playerData.localServer;
        server.trader = new() { tradeId = server.trader.tradeId };
        game.Tap(TopTrade);
        game.Until(() => UI.IsShowingPopup());
        ReadAll();
        Assert.Equal((10, server.trader.tradeId), (PlayerManager.GetItemInstance(ScrapIron)!.count, PlayerManager.ruzadoData!.tradeId));

        // The trader's offers expire while the view is open.
        PlayerManager.ruzadoData.refreshTimestampUnix = server.trader.refreshTimestampUnix = 0;
        var before = server.trader.tradeId;
        game.Seconds(1);
        Assert.Equal(before + 1, PlayerManager.ruzadoData!.tradeId);
        game.Tap("SubScreenRuzado/Close");
        game.Until(() => !UI.IsShowingSubscreen());
        Assert.Equal(GameState.Playing, Game.state);
    }

    [Fact]
    public void A_failed_refresh_of_trades_is_reported_once_and_can_be_repeated()
    {
        game.Seconds(2);
        FindTrader();
        var (server, old) = (ServerManager.gateway, PlayerManager.ruzadoData!.tradeId);
        PlayerManager.ruzadoData.refreshTimestampUnix = PlatformManager.saveData!.playerData.localServer.trader.refreshTimestampUnix = 0;
        ServerManager.gateway = null;
        game.Until(() => UI.IsShowingPopup());
        game.Seconds(3);
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingPopup() && !UI.IsShowingSubscreen(), 5);
        Assert.Equal(GameState.Playing, Game.state);

        ServerManager.gateway = server;
        FindTrader();
        Assert.Equal(old + 1, PlayerManager.ruzadoData.tradeId);
    }
}
