namespace Emberway;

/// <summary>Requests to the server. By the time it answers, it has charged, granted and saved everything.</summary>
public static partial class FishingManager
{
    const string Service = "FishingService.";

    /// <summary>True while a restock or a repair is being requested.</summary>
    static bool _inServerRequest;

    static void VisitNook(int nookId, Action<bool> answered) =>
        ServerManager.SendRequest(
            new VisitNookRequest { function = Service + "UpdateVisitedNook", nookId = nookId },
            json =>
            {
                var success = ServerManager.GetResponseOfType<VisitNookResponse>(json, out var reply) && reply is { success: true, nookInstance: not null };
                if (success)
                    TakeOver(reply.anglerData, reply.nookInstance);
                answered(success);
            },
            _ => answered(false)
        );

    /// <summary>Reports all catches and losses since the last successful report. Those of a failed report are sent again with the next one.</summary>
    public static void SubmitFishyRequest()
    {
        if (FishyRequest.inRequest || anglerData.caughtFish.Count + anglerData.fledFish.Count + anglerData.lostLures.Count == 0)
            return;
        FishyRequest.inRequest = true;
        Ask<FishyResponse>(new FishyRequest { function = Service + "FishingDataUpdate" }, ReceiveFishyResponse);
    }

    static void ReceiveFishyResponse(FishyResponse? reply)
    {
        FishyRequest.inRequest = false;
        // Reports what has happened since the request was sent.
        if (reply is not null)
            SubmitFishyRequest();
    }

    /// <summary>Sends a request with the latest catches and losses.</summary>
    /// <param name="answered">Gets null when the request failed.</param>
    static void Ask<T>(FishyRequest request, Action<T?> answered)
        where T : FishyResponse, new()
    {
        FillFishyRequestData(request);
        ServerManager.SendRequest(
            request,
            json =>
            {
                if (!ServerManager.GetResponseOfType<T>(json, out var reply) || !reply.success)
                {
                    answered(null);
                    return;
                }
                Confirm(request);
                TakeOver(reply.anglerData, (reply as RestockNookResponse)?.nookInstance);
                answered(reply);
            },
            _ => answered(null)
        );
    }

    static void FillFishyRequestData(FishyRequest request) =>
        request.SetFishyRequestData(
            _curNookDef?.id ?? -1,
            anglerData.caughtFish,
            anglerData.fledFish,
            anglerData.lostLures,
            anglerData.lastRodRepairTickUnixTimestamp
        );

    static void Confirm(FishyRequest request)
    {
        if (anglerData.caughtFish.RemoveAll(request.caughtFish.Contains) + anglerData.fledFish.RemoveAll(request.fledFish.Contains) > 0)
            PlayerManager.SaveSoon();
        // More of the same lures may have been lost meanwhile.
        anglerData.lostLures.RemoveAll(lure => Array.Exists(request.lostLures, sent => (sent.defId, sent.lureCount) == (lure.defId, lure.lureCount)));
    }

    /// <summary>Takes over the server's records of the player and the pond.</summary>
    static void TakeOver(AnglerData? angler, FishNookInstance? nook)
    {
        if (angler is not null)
            anglerData.UpdateAnglerData(angler);
        if (nook is null)
            return;
        anglerData.SetNookData(nook);
        currentNookInstance = nook;
    }

    public static void RestockRequest(bool forGems)
    {
        if (_inServerRequest || fishGodCometh)
            return;
        _inServerRequest = true;
        Ask<RestockNookResponse>(new RestockNookRequest { function = Service + "RestockNookRequest", forGems = forGems }, reply =>
            Helped(reply is not null, forGems, forGems ? MetricType.NOT_USED_22 : MetricType.NOT_USED_21, BeginRestock)
        );
    }

    /// <summary>Seconds until the next request when there was no answer.</summary>
    const int LookInterval = 10;

    static int _nextLookForFish;

    /// <summary>Called when the player has waited at an empty pond until the free restock is due.</summary>
    static void LookForNewFish()
    {
        if (_inServerRequest || fishGodCometh)
            return;
        (_inServerRequest, _nextLookForFish) = (true, ServerManager.CurrentUnixTime + LookInterval);
        VisitNook(_curNookDef!.id, success =>
        {
            _inServerRequest = false;
            if (success && fishing)
                PlaceFish();
        });
    }

    static void BeginRestock()
    {
        Audio.PlaySound(SoundFXType.FishingFishRestocked);
        (_outtaFish, fishGodCometh) = (false, true);
        Game.StartRunCR(FishGodCR());
    }

    public static void RepairRodRequest(bool forGems)
    {
        if (_inServerRequest || _rodRecovering)
            return;
        _inServerRequest = true;
        var before = anglerData.rodDurability;
        Ask<RepairRodResponse>(new RepairRodRequest { function = Service + "RepairRod", forGems = forGems }, reply =>
            Helped(reply is not null, forGems, forGems ? MetricType.NOT_USED_18 : MetricType.NOT_USED_19, () => Game.StartRunCR(RodRepairCR(before)))
        );
    }

    /// <summary>Handles the answer to a restock or a repair. After a refusal the player gets a message, and then the offer again.</summary>
    static void Helped(bool success, bool forGems, MetricType help, Action show)
    {
        _inServerRequest = false;
        if (success)
            MetricManager.Submit(help);
        // The player may have left meanwhile. What was paid for is kept for the next visit.
        if (!fishing)
            return;
        if (!success)
        {
            if (UI.IsPopupActive(UISubType.PopupGemsAdOrLeave))
                PopupGemsAdOrLeave.instance!.StepAside(TellOfRefusal);
            else
                TellOfRefusal(null);
            return;
        }
        if (forGems)
            Audio.PlaySound(SoundFXType.UiSpendGems);
        PopupGemsAdOrLeave.instance.OrNone()?.Settle();
        show();
    }

    static void TellOfRefusal(Action? onOkay) => UI.Tell("ui_server_error_title", "ui_server_high_load_message", onOkay);
}
