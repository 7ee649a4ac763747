namespace Emberway;

/// <summary>
/// Shown after an error was logged: the player can add a description, and the report is written. The game should then be restarted, so the only
/// button saves and quits. Escape declines the report before it is written.
/// </summary>
public sealed class PopupErrorReport : UIWindow
{
    OrvButton Submit_OrvButton = null!;
    OrvButton Restart_OrvButton = null!;
    UILabel Body_UILabel = null!;
    UILabel Thanks_UILabel = null!;
    UIInput ErrorInfoEntry_UIInput = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;

    UIShowErrorReportPopup? _request;

    protected override void OnMade()
    {
        Submit_OrvButton.Subscribe(SubmitPressed, SoundFXType.UiClickPositive);
        Restart_OrvButton.Subscribe(ClosePressed);
    }

    public override void SetContent(UIRequest request)
    {
        if (request is not UIShowErrorReportPopup wanted)
            return;
        _request = wanted;
        ShowEntry(true);
        Thanks_UILabel.Object.SetActive(false);
        Restart_OrvButton.Object.SetActive(false);
        Spinner_OrvUIAnim.Object.SetActive(false);
        ErrorInfoEntry_UIInput.Value = "";
        UIPointer.Select(ErrorInfoEntry_UIInput.Object);
    }

    void ShowEntry(bool shown)
    {
        Body_UILabel.Object.SetActive(shown);
        Submit_OrvButton.Object.SetActive(shown);
        ErrorInfoEntry_UIInput.Object.SetActive(shown);
    }

    void SubmitPressed()
    {
        if (!CanClick() || _request is not { } request)
            return;
        var told = ErrorInfoEntry_UIInput.Value;
        ShowEntry(false);
        Spinner_OrvUIAnim.Object.SetActive(true);
        Game.SubmitError(told == "" ? request.logMessage : $"{request.logMessage}\n\nThe player says: {told}", request.stackTrace, ShowThanks);
    }

    void ShowThanks(bool written)
    {
        Spinner_OrvUIAnim.Object.SetActive(false);
        Thanks_UILabel.Text = written ? Game.TEXT("ui_error_thanks").Replace("{FILE}", ErrorReports.FilePath) : Game.TEXT("ui_error_no_report");
        Thanks_UILabel.Object.SetActive(true);
        Restart_OrvButton.Object.SetActive(true);
    }

    void ClosePressed()
    {
        if (!CanClick())
            return;
        PlayerManager.SavePlayerData(toCloud: false);
        Launcher.Leave();
    }
}
