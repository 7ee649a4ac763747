namespace Emberway;

public sealed class PurchaseGearInventoryRowResponse : BaseServerResponse
{
    public bool success;
    public int numGearRows;
    public long goldBalance;
    public long gemBalance;
}
