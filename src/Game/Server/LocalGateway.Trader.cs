/*
 * Keeps one set of barter offers in the save and exchanges the player's items for rewards against
 * it. Trade calls Offers first, which hands back the stored set or, once that has expired, rolls a
 * new one under the next tradeId. A request made against another set gets the current offers back
 * and neither pays nor receives anything.
 */
namespace Emberway;

/// <summary>The travelling trader, who exchanges goods for items instead of gold.</summary>
public sealed partial class LocalGateway
{
    static RuzadoInstData Offers()
    {
        if (!Memory.trader.IsExpired)
            return Memory.trader;
        var file = DefManager.ruzadoDefFile;
        // Trade ids without a definition are dropped by OfType. Counting tradeId up, say from 4 to
        // 5, lets Trade recognise a request that still refers to the old offers.
        Memory.trader = new()
        {
            refreshTimestampUnix = ExpiresIn(file.refreshIntervalMinutes),
            tradeId = Memory.trader.tradeId + 1,
            availableTradeDefIds = [.. file.availableTradeDefIds],
            availableNodeDefIds = [.. file.availableNodeDefIds],
            trades =
            [
                .. file
                    .availableTradeDefIds.Select(file.GetTradeDef)
                    .OfType<RuzadoTradeDef>()
                    .Select(trade => new RuzadoTradeInst { defId = trade.id, remaining = Within(trade.minTradeLimit, trade.maxTradeLimit) }),
            ],
        };
        PlayerManager.SavePlayerData(toCloud: false);
        return Memory.trader;
    }

    static RuzadoTradeResponse Trade(RuzadoTradeRequest request)
    {
        var offers = Offers();
        if (offers.tradeId != request.tradeId)
            return new() { refreshed = true, ruzadoData = offers };
        // TryPay comes last because it takes the payment, so a refusal by any test before it costs
        // nothing. An area id of -1 means that no visit is required.
        if (
            offers.GetTradeInst(request.tradeDefId) is not { remaining: > 0 } trade
            || DefManager.ruzadoDefFile.GetTradeDef(trade.defId) is not { } def
            || PlayerManager.GetItemInstance(def.itemId) is not { } given
            || given.count < def.itemCount
            || (def.requiredVisitedAreaId != -1 && !PlayerManager.areaData.HasVisitedArea(def.requiredVisitedAreaId))
            || !PlayerManager.TryPay(def.currencyType, def.cost)
        )
            return new();
        var reply = new RuzadoTradeResponse { success = true, trade = trade };
        PlayerManager.SaveAsOne(() =>
        {
            trade.remaining--;
            // With 10 held and 3 asked for, 7 is written as the new count.
            PlayerManager.SetItemCountFromSoldInstance(new ItemInst { itemDefId = def.itemId, count = given.count - def.itemCount });
            reply.reward = Give([def.reward]);
        });
        return reply;
    }
}
