namespace Emberway;

/// <summary>Reports which campaign a player came from. A desktop game has no such service: the calls are only logged, and nothing is sent.</summary>
public static class OrvAttribution
{
    static readonly OrvAttributionListener listener = new();

    /// <param name="playerId">Empty before the player is registered.</param>
    public static void Init(string playerId)
    {
        Log.Info($"[OrvAttribution] Started for {(playerId == "" ? "a player without a code" : "a registered player")}");
        listener.Start();
    }

    public static void AdClick(string adType) => Log.Info($"[OrvAttribution] AdClick {adType} 1");

    public static void AdWatch(string adType) => Log.Info($"[OrvAttribution] AdWatch {adType} 1");
}
