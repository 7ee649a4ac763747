namespace Emberway;

public sealed class PurchaseGearInventoryRowRequest : AuthenticatedServerRequest
{
    /// <summary>One purchase at a time.</summary>
    public static bool inRequest;

    public int rowIndex;

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}
