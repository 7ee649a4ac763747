namespace Emberway;

/// <summary>A question with two answers.</summary>
public class ConfirmRequest() : UIRequest(UISubType.PopupConfirm, UIType.Popup)
{
    public string title = "";
    public string body = "";

    /// <summary>Called for yes and OK.</summary>
    public Action? confirmCallBack;

    /// <summary>Called for no and Escape.</summary>
    public Action? noCallBack;

    /// <summary>When empty, the button says yes.</summary>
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

    /// <summary>A taller window, whose text may contain markup.</summary>
    public bool isLegendaryPopUp;

    public virtual ConfirmRequestType RequestType => ConfirmRequestType.YesNo;
}
