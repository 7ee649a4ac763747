using System.Text.Json.Serialization;

namespace Emberway;

public sealed class UpgradeRequest : AuthenticatedServerRequest
{
    /// <summary>True while an upgrade is in progress; only one is allowed at a time.</summary>
    public static bool inRequest;

    public UpgradeType upgradeType;
    public int defId;

    [JsonIgnore]
    public Action? onSuccess;

    [StaticReset]
    internal static void ResetStatics() => inRequest = false;
}
