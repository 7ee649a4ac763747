namespace Emberway;

/// <summary>The current offers of the travelling trader.</summary>
public sealed class RuzadoInstData
{
    public int refreshTimestampUnix;

    /// <summary>The number changes with every new set of offers.</summary>
    public long tradeId;

    public RuzadoTradeInst[] trades = [];
    public int[] availableTradeDefIds = [];
    public int[] availableNodeDefIds = [];

    public bool IsExpired => ServerManager.IsOver(refreshTimestampUnix, DefManager.ruzadoDefFile.refreshIntervalMinutes);

    public RuzadoTradeInst? GetTradeInst(int defId) => Array.Find(trades, trade => trade.defId == defId);

    public void UpdateTradeFromServer(RuzadoTradeInst? inst)
    {
        if (inst is not null)
            trades = [.. trades.Where(trade => trade.defId != inst.defId), inst];
    }
}
