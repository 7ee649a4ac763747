/*
 * Reports up to two offered bonuses to the server. SendTracking drops a report, rather than
 * queueing it, while another is in flight, when both bonuses are null or when the run has no
 * battle id.
 */
namespace Emberway;

/// <summary>Reports the bonuses that a fire has offered.</summary>
public sealed class EmberBonusTrackRequest : AuthenticatedServerRequest
{
    /// <summary>
    /// Sent for a missing bonus: an offer of bonus 7 alone goes out as 7 and -1.
    /// </summary>
    const int NoBonus = -1;

    static bool sendingRequest;

    public int battleId;
    public int bonusId1;
    public int bonusId2;
    public bool watchedAd;
    public bool isLooping;

    /// <summary>Sends a report during a run, unless another one is still being sent.</summary>
    public static void SendTracking(EmberBonusDef? bonusDef1, EmberBonusDef? bonusDef2, bool watchedAd, bool isLooping)
    {
        if (sendingRequest || bonusDef1 is null && bonusDef2 is null || Game.currentStats is not { battleId: not GameStats.NoBattle } stats)
            return;
        sendingRequest = true;
        var request = new EmberBonusTrackRequest
        {
            function = "TrackingService.TrackEmberBonus",
            battleId = (int)stats.battleId,
            bonusId1 = bonusDef1?.id ?? NoBonus,
            bonusId2 = bonusDef2?.id ?? NoBonus,
            watchedAd = watchedAd,
            isLooping = isLooping,
        };
        // Both callbacks lower the flag; if it stayed up, no later report would go out until
        // ResetStatics.
        ServerManager.SendRequest(request, _ => sendingRequest = false, _ => sendingRequest = false);
    }

    [StaticReset]
    internal static void ResetStatics() => sendingRequest = false;
}
