namespace Emberway;

public sealed class ScrapGearRequest : AuthenticatedServerRequest
{
    /// <summary>True while a piece is being scrapped; only one is allowed at a time.</summary>
    public static bool inRequest;

    public long gearId;

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}
