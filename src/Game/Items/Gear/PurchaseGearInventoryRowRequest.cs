namespace Emberway;

public sealed class PurchaseGearInventoryRowRequest : AuthenticatedServerRequest
{
    /// <summary>True while a purchase is in progress; only one is allowed at a time.</summary>
    public static bool inRequest;

    public int rowIndex;

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}
