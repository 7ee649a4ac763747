namespace Emberway;

/// <summary>Asks the player to report an error.</summary>
public sealed class UIShowErrorReportPopup() : UIRequest(UISubType.PopupErrorReport, UIType.Popup)
{
    public string logMessage = "";
    public string stackTrace = "";
}
