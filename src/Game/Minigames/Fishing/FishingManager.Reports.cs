namespace Emberway;

/// <summary>Requests to the server. By the time it answers, it has charged, granted and saved everything.</summary>
public static partial class FishingManager
{
    const string Service = "FishingService.";

    /// <summary>True while a restock or a repair is being requested.</summary>
    static bool _inServerRequest;

    static bool _reporting;

    static void VisitNook(int nookId, Action<bool> answered) =>
        Ask<VisitNookResponse>(new VisitNookRequest { function = Service + "UpdateVisitedNook", nookId = nookId }, success =>
        {
            currentNookInstance = anglerData.GetNookInstance(nookId);
            answered(success && currentNookInstance is not null);
        });

    /// <summary>Reports all catches and losses since the last successful report. Those of a failed report are sent again with the next one.</summary>
    public static void SubmitFishyRequest()
    {
        if (_reporting || anglerData.caughtFish.Count + anglerData.fledFish.Count == 0)
            return;
        _reporting = true;
        Ask<FishyResponse>(new FishyRequest { function = Service + "FishingDataUpdate", nookId = _curNookDef?.id ?? -1 }, success =>
        {
            _reporting = false;
            // Reports what has happened since the request was sent.
            if (success)
                SubmitFishyRequest();
        });
    }

    /// <summary>Sends a request. Each one includes the latest catches.</summary>
    static void Ask<T>(FishyRequest request, Action<bool> answered)
        where T : FishyResponse, new()
    {
        request.caughtFish = [.. anglerData.caughtFish];
        request.fledFish = [.. anglerData.fledFish];
        ServerManager.SendRequest(
            request,
            json =>
            {
                var success = ServerManager.GetResponseOfType<T>(json, out var reply) && reply.success;
                if (success)
                    Confirm(request);
                answered(success);
            },
            _ => answered(false)
        );
    }

    static void Confirm(FishyRequest request)
    {
        if (anglerData.caughtFish.RemoveAll(request.caughtFish.Contains) + anglerData.fledFish.RemoveAll(request.fledFish.Contains) > 0)
            PlayerManager.SaveSoon();
    }

    public static void RestockRequest(bool forGems)
    {
        if (_inServerRequest || fishGodCometh)
            return;
        _inServerRequest = true;
        Ask<RestockNookResponse>(
            new RestockNookRequest
            {
                function = Service + "RestockNookRequest",
                nookId = _curNookDef!.id,
                forGems = forGems,
            },
            success => Helped(success, forGems, forGems ? MetricType.NOT_USED_22 : MetricType.NOT_USED_21, BeginRestock)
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
        Ask<RepairRodResponse>(
            new RepairRodRequest
            {
                function = Service + "RepairRod",
                nookId = _curNookDef!.id,
                forGems = forGems,
            },
            success => Helped(success, forGems, forGems ? MetricType.NOT_USED_18 : MetricType.NOT_USED_19, () => Game.StartRunCR(RodRepairCR(before)))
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
