namespace Emberway;

/// <summary>A merchant's shop.</summary>
public sealed class ScreenShop : UIBase
{
    /// <summary>Whose shop is open; none while the player stands in no shop.</summary>
    public static MerchantContent? content;

    [StaticReset]
    internal static void ResetStatics() => content = null;
}
