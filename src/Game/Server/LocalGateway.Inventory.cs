namespace Emberway;

public sealed partial class LocalGateway
{
    /// <summary>Rows are sold in their order, and for what they cost.</summary>
    static PurchaseGearInventoryRowResponse Buy(PurchaseGearInventoryRowRequest request)
    {
        if (request.rowIndex == PlayerManager.NumGearInventoryRows && DefManager.GetGearInventoryRowDef(request.rowIndex) is { } row && TryPay(row.currencyType, row.cost))
        {
            PlayerManager.SetGearInventoryRowCount(request.rowIndex + 1);
            PlayerManager.SavePlayerData(false);
            return Balances(true);
        }
        return Balances(false);
    }

    static PurchaseGearInventoryRowResponse Balances(bool success) =>
        new() { success = success, numGearRows = PlayerManager.NumGearInventoryRows, goldBalance = PlayerManager.Gold, gemBalance = PlayerManager.Gems };

    static bool TryPay(CurrencyType currency, int cost)
    {
        if (cost > (currency == CurrencyType.Gem ? PlayerManager.Gems : PlayerManager.Gold))
            return false;
        PlayerManager.ModifyCurrency(-cost, currency);
        return true;
    }
}
