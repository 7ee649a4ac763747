namespace Emberway;

/// <summary>What is told to the server, and asked of it. It has charged, given and saved when it answers.</summary>
public static partial class FishingManager
{
    const string Service = "FishingService.";

    /// <summary>A restock or a repair was asked for.</summary>
    static bool _inServerRequest;

    static bool _reporting;

    static void VisitNook(int nookId, Action<bool> answered) =>
        Ask<VisitNookResponse>(new VisitNookRequest { function = Service + "UpdateVisitedNook", nookId = nookId }, success =>
        {
            currentNookInstance = anglerData.GetNookInstance(nookId);
            answered(success && currentNookInstance is not null);
        });

    /// <summary>Whatever was caught or lost since the last report that arrived. One that fails is sent again with the next.</summary>
    public static void SubmitFishyRequest()
    {
        if (_reporting || anglerData.caughtFish.Count + anglerData.fledFish.Count == 0)
            return;
        _reporting = true;
        Ask<FishyResponse>(new FishyRequest { function = Service + "FishingDataUpdate", nookId = _curNookDef?.id ?? -1 }, success =>
        {
            _reporting = false;
            // What has happened meanwhile.
            if (success)
                SubmitFishyRequest();
        });
    }

    /// <summary>Every request brings the latest catches along.</summary>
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

    /// <summary>Seconds until the next look when no answer has come.</summary>
    const int LookInterval = 10;

    static int _nextLookForFish;

    /// <summary>The player has waited at an empty pond until new fish came by themselves.</summary>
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

    /// <summary>After a refusal the player is told, and asked again.</summary>
    static void Helped(bool success, bool forGems, MetricType help, Action show)
    {
        _inServerRequest = false;
        if (success)
            MetricManager.Submit(help);
        // The player may have left meanwhile; what was paid for waits.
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
