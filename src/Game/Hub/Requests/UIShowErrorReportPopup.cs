namespace Emberway;

/// <summary>Something has failed, and the player may tell us.</summary>
public sealed class UIShowErrorReportPopup() : UIRequest(UISubType.PopupErrorReport, UIType.Popup)
{
    public string logMessage = "";
    public string stackTrace = "";
}
