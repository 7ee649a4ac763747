using System.Runtime.InteropServices;

namespace Emberway;

/// <summary>Asks whether the player likes the game. Any answer stops further questions; Escape postpones the question.</summary>
public sealed class PopupRateUs : UIWindow
{
    OrvButton Close_OrvButton = null!;
    OrvButton Ok_OrvButton = null!;
    OrvButton Never_OrvButton = null!;
    OrvButton Later_OrvButton = null!;

    /// <summary>False once the player has answered on this machine.</summary>
    public static bool CanAsk => !Game.localDataInstance.neverRateUs;

    /// <summary>Asks again once a postponed question is due. No answer of this window postpones it at present.</summary>
    public static void AskIfDue()
    {
        if (CanAsk && Game.localDataInstance is { laterSet: true, rateUsLaterUnixTimestamp: > 0 and var due } && due <= ServerManager.CurrentUnixTime)
            UI.ShowPopup(UISubType.PopupRateUs);
    }

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.TopCenter;
        Later_OrvButton.Subscribe(Dismissed);
        Close_OrvButton.Subscribe(Dismissed);
        Never_OrvButton.Subscribe(Never);
        Ok_OrvButton.Subscribe(RateUs, SoundFXType.UiClickPositive);
    }

    public override void Init()
    {
        base.Init();
        MetricManager.Submit(MetricType.RateUsShown);
        OrvMetrics.rateUs.shown.Add(1);
    }

    void Dismissed() => Answer(OrvMetrics.PlayerMetrics?.dismissedRateUs, OrvMetrics.rateUs.dismissed);

    void RateUs()
    {
        if (!Answer(OrvMetrics.PlayerMetrics?.thumbsUp, OrvMetrics.rateUs.thumbsUp))
            return;
        MetricManager.Submit(MetricType.RatedUs);
        if (Game.Def.ratingPage != "")
            PlatformManager.Rate();
    }

    void Never()
    {
        if (!Answer(OrvMetrics.PlayerMetrics?.thumbsDown, OrvMetrics.rateUs.thumbsDown) || Game.Def.supportAddress == "")
            return;
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT("ui_email_us_title"),
                body = Game.TEXT("ui_email_us_body"),
                confirmCallBack = EmailSupport,
            }
        );
    }

    bool Answer(BoolMetric? player, IntMetric count)
    {
        if (!CanClick())
            return false;
        player?.Set(true, force: true);
        count.Add(1);
        Game.localDataInstance.neverRateUs = true;
        Game.SaveLocalDataToDisk();
        Close();
        return true;
    }

    /// <summary>Opens an e-mail to support in the player's mail program. Unlike a support request, it doesn't send the save.</summary>
    static void EmailSupport()
    {
        var body =
            "Please provide feedback here. Thank you!\n\n\n\n______\n\nPlease Do Not Modify This\n\n"
            + $"Device: {RuntimeInformation.OSArchitecture}\n\nOS: {RuntimeInformation.OSDescription}\n\nGame Version: {SubScreenOptions.VersionText}\n\n"
            + $"PlayerCode: {PlatformManager.GetPlayerCode()}\n\n______";
        WebLinks.Open($"mailto:{Game.Def.supportAddress}?subject={Uri.EscapeDataString("Feedback")}&body={Uri.EscapeDataString(body)}");
    }
}
