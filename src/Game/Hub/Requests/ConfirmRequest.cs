namespace Emberway;

/// <summary>A question with two answers.</summary>
public class ConfirmRequest() : UIRequest(UISubType.PopupConfirm, UIType.Popup)
{
    public string title = "";
    public string body = "";

    /// <summary>For yes, and for okay.</summary>
    public Action? confirmCallBack;

    /// <summary>For no, and for Escape.</summary>
    public Action? noCallBack;

    /// <summary>Empty is the usual word.</summary>
    public string yesText = "";
    public string noText = Game.TEXT("ui_confirmation_no");
    public bool showClose;
    public ButtonColorType yesColor = ButtonColorType.Green;
    public ButtonColorType noColor = ButtonColorType.Red;
    public bool closeOnConfirm = true;
    public UIPosition transInPos = UIPosition.BottomRight;
    public UIPosition transOutPos = UIPosition.BottomRight;
    public Curve? transInCurve;
    public Curve? transOutCurve;

    /// <summary>There is much to say.</summary>
    public bool isLegendaryPopUp;

    public virtual ConfirmRequestType RequestType => ConfirmRequestType.YesNo;
}
