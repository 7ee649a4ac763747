namespace Emberway;

public sealed class ScrapGearRequest : AuthenticatedServerRequest
{
    /// <summary>One piece at a time.</summary>
    public static bool inRequest;

    public long gearId;

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}
