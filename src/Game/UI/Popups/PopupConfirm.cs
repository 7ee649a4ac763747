namespace Emberway;

/// <summary>Shows a question or a message. The callback runs before the window closes.</summary>
public sealed class PopupConfirm : UIWindow
{
    // The frame's lower edge, and the height of everything in the frame but the text.
    const int Bottom = -6;
    const int HeightWithoutBody = 63;
    const int BodyFoot = 40;

    Transform Layout_T = null!;
    UISprite BG_UISprite = null!;
    UILabel Title_UILabel = null!;
    UILabel Body_UILabel = null!;
    OrvLabel Body_OrvLabel = null!;
    OrvButton Yes_OrvButton = null!;
    OrvButton No_OrvButton = null!;
    OrvButton Ok_OrvButton = null!;
    OrvButton Close_OrvButton = null!;
    OrvLabel Yes_LBL_OrvLabel = null!;
    OrvLabel No_LBL_OrvLabel = null!;
    UILabel Ok_LBL_UILabel = null!;
    UISprite Yes_Icon_UISprite = null!;

    Action? yesCallback;
    Action? noCallback;
    Action<int>? purchaseCallback;
    int _cost;
    ConfirmRequestType _requestType;
    bool closeOnConfirm;

    public override void SetContent(UIRequest request)
    {
        (yesCallback, noCallback, purchaseCallback) = (null, null, null);
        if (request is not ConfirmRequest question)
        {
            Log.Error("[PopupConfirm] --> UIRequest Could not be cast to a ConfirmRequest.");
            return;
        }
        (Title_UILabel.Text, Body_UILabel.Text, No_LBL_OrvLabel.label.Text) = (question.title, question.body, question.noText);
        (transInPos, transOutPos) = (question.transInPos, question.transOutPos);
        (transInCurve, transOutCurve) = (question.transInCurve ?? new Curve(), question.transOutCurve ?? new Curve());
        (_requestType, closeOnConfirm, canClick) = (question.RequestType, question.closeOnConfirm, true);
        Close_OrvButton.Object.SetActive(question.showClose);
        Close_OrvButton.Subscribe(Close);
        Paint(No_OrvButton, No_LBL_OrvLabel, question.noColor);
        Paint(Yes_OrvButton, Yes_LBL_OrvLabel, question.yesColor);
        LayOut(question.isLegendaryPopUp);
        ShowAnswers(question);
    }

    static void Paint(OrvButton button, OrvLabel label, ButtonColorType color)
    {
        button.SetButtonColor(color);
        label.Stroke = color switch
        {
            ButtonColorType.Red => UILabelStrokeType.Red,
            ButtonColorType.Blue => UILabelStrokeType.Blue,
            _ => UILabelStrokeType.DarkGreen,
        };
    }

    /// <summary>Fits the height of the window to the text, with a minimum.</summary>
    void LayOut(bool legendary)
    {
        // Other messages may contain brackets that are not markup.
        Body_OrvLabel.useBBCode = Body_UILabel.Tags = legendary;
        var needed = (int)Body_UILabel.PrintedSize.Y + HeightWithoutBody;
        var height = int.Max(legendary ? 138 : 91, needed);
        Body_UILabel.Transform.LocalPosition = new Vector3(0, BodyFoot + (height - needed) / 2, 0);
        SetHeight(BG_UISprite, height);
        Layout_T.LocalPosition = new Vector3(0, -Bottom - height / 2, 0);
    }

    void ShowAnswers(ConfirmRequest question)
    {
        var asks = _requestType is ConfirmRequestType.YesNo or ConfirmRequestType.GoldPurchase;
        Show(Yes_OrvButton, asks);
        Show(No_OrvButton, asks);
        Show(Ok_OrvButton, _requestType == ConfirmRequestType.OK);
        Yes_Icon_UISprite.Object.SetActive(_requestType == ConfirmRequestType.GoldPurchase);
        Yes_LBL_OrvLabel.label.Transform.LocalPosition = Yes_LBL_OrvLabel.label.Transform.LocalPosition with { X = 0 };
        switch (question)
        {
            case GoldPurchaseRequest purchase:
                (purchaseCallback, _cost) = (purchase.purchaseCallBack, purchase.purchaseCost);
                Yes_LBL_OrvLabel.label.Text = _cost.ToCommaString();
                UIComponents.CenterCurrencyIconAndPriceLabel(Yes_Icon_UISprite, Yes_LBL_OrvLabel.label);
                break;
            case OkRequest:
                yesCallback = question.confirmCallBack;
                Ok_LBL_UILabel.Text = question.yesText == "" ? Game.TEXT("ui_confirmation_ok") : question.yesText;
                break;
            case not ErrorRequest:
                (yesCallback, noCallback) = (question.confirmCallBack, question.noCallBack);
                Yes_LBL_OrvLabel.label.Text = question.yesText == "" ? Game.TEXT("ui_confirmation_yes") : question.yesText;
                break;
        }
    }

    static void Show(OrvButton button, bool shown)
    {
        button.Object.SetActive(shown);
        button.EnableButton(shown);
    }

    public override void Init()
    {
        Yes_OrvButton.Subscribe(_requestType == ConfirmRequestType.GoldPurchase ? ClickedPurchase : ClickedYes, SoundFXType.UiClickPositive);
        No_OrvButton.Subscribe(ClickedNo, SoundFXType.UiClickNegative);
        Ok_OrvButton.Subscribe(ClickedYes, SoundFXType.UiClickPositive);
        base.Init();
    }

    void ClickedYes() => Answer(() => yesCallback?.Invoke());

    void ClickedPurchase() => Answer(() => purchaseCallback?.Invoke(_cost));

    void ClickedNo() => Answer(() => noCallback?.Invoke());

    protected override OrvButton? OnlyButton =>
        _requestType == ConfirmRequestType.OK && closeOnConfirm && !Close_OrvButton.Object.ActiveSelf ? Ok_OrvButton : null;

    /// <summary>When OK is the only button, Escape presses it.</summary>
    protected override void Back()
    {
        if (OnlyButton is not null)
            ClickedYes();
        else
            ClickedNo();
    }

    void Answer(Action tell)
    {
        if (!CanClick())
            return;
        tell();
        if (closeOnConfirm)
            Close();
    }

    protected override IEnumerator TransInCR() => BulgeInCR();

    protected override IEnumerator TransOutCR() => FadeAwayCR();
}
