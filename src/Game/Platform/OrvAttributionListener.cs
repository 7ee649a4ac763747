/*
 * Writes each report of an attribution service to the log through one shared helper, with the
 * reporting method's name before the text; a store link is opened as well.
 */
namespace Emberway;

/// <summary>Receives the reports of an attribution service.</summary>
public sealed class OrvAttributionListener
{
    public void Start() => Log.Info("[OrvAttribution] Listening; no campaign is known to this machine");

    public void ConversionDataReceived(string data) => Report(nameof(ConversionDataReceived), data);

    public void ConversionDataError(string error) => Report(nameof(ConversionDataError), error);

    public void AppOpenAttribution(string data) => Report(nameof(AppOpenAttribution), data);

    public void AppOpenAttributionFailure(string error) => Report(nameof(AppOpenAttributionFailure), error);

    public void InviteLinkGenerated(string link) => Report(nameof(InviteLinkGenerated), link);

    public void StoreLinkGenerated(string link)
    {
        // Logged before opening, so the link is in the log even if opening it throws.
        Report(nameof(StoreLinkGenerated), link);
        WebLinks.Open(link);
    }

    static void Report(string what, string text) => Log.Info($"[OrvAttribution] {what} {text}");
}
