namespace Emberway;

/// <summary>
/// Teaches one thing at a time: dims the screen except for a cutout around the target, explains the target, and can show a finger there and wait
/// until the player taps or holds.
/// </summary>
public sealed partial class PopupTip : UIBase
{
    const float CenterOnTime = 0.5f;
    const float NextScaleIn = 0.3f;
    const float NextScaleOut = 0.175f;
    const float ShowSkipTime = 3;
    const float FingerFadeTime = 0.2f;
    const float ClosingTime = 0.5f;
    const float Hurry = 4;

    /// <summary>Seconds for which a text must have been visible before a key closes it: the key may have been meant for the fight.</summary>
    const float Reading = 1;
    const int Order = 200;

    /// <summary>Seconds after which the tip stops waiting for its target.</summary>
    const float LongestWait = 10;

    Transform IconContainer_T = null!;
    UIWidget IconContainer_UIWidget = null!;
    OrvLabel Title_OrvLabel = null!;
    UILabel Desc_UILabel = null!;
    UIOrvTypeWriter Desc_UIOrvTypeWriter = null!;
    Transform NextButtonContainer_T = null!;
    OrvButton NextButton_OrvButton = null!;
    UILabel NextButtonLabel_UILabel = null!;
    SceneObject ClickShield = null!;
    OrvButton TapButton_OrvButton = null!;
    UISprite TapButton_UISprite = null!;
    Transform TapButton_T = null!;
    Transform PointerContainer_T = null!;
    UISprite TutorialPointer_UISprite = null!;
    UIOrvAnimator TutorialPointer_UIOrvAnimator = null!;
    UISprite DimBG_UISprite = null!;
    UIPanel ClipPanel_UIPanel = null!;
    UISprite CutoutSprite_UISprite = null!;
    UISprite CutoutGlow_UISprite = null!;
    Transform CutoutGlow_T = null!;
    UIPanel SkipContainer_UIPanel = null!;
    OrvButton SkipButton_OrvButton = null!;
    Transform SkipButton_T = null!;

    /// <summary>The finger's animations: idle, tapping and holding.</summary>
    public UIOrvAnimClip? idleClip;
    public UIOrvAnimClip? clickClip;
    public UIOrvAnimClip? holdClip;

    public static PopupTip? instance;

    /// <summary>Interface pixels from the middle of the note to the middle of the skip button on its corner.</summary>
    const int SkipAside = 44;
    const int SkipAway = 35;
    const int HalfSkip = 8;

    /// <summary>True when the tip teaches charging: only then can the hero charge while a popup is open.</summary>
    public static bool TeachesToCharge => UI.activePopup is PopupTip { curStage.waitForHoldTimeActive: true };

    public PopupTipContent curContent = new();
    public PopupTipStage curStage = new();
    int currentStageIndex;
    int currentIndex;
    int defaultCharsPerMin;
    bool finishedTyping;
    bool finishedSettingStage;
    bool tappedButton;
    bool tappedEarly;
    bool handArrived;
    bool waitingOnFingerClick;
    bool dialogIsShowing;
    bool skipped;
    bool canStartSkipTimer;
    float speedMult = 1;
    float nextTipTime;
    float curSkipTime;
    float readFor;

    /// <summary>The finger was already down when the player noticed the tip: it is still fighting.</summary>
    bool isFighting;

    protected override void OnMade()
    {
        ClickShield = Object.Find("ClickShield")!;
        defaultCharsPerMin = Desc_UIOrvTypeWriter.charsPerSecond;
        Desc_UIOrvTypeWriter.OnChanged = _ => TypewritterTyped();
        TapButton_OrvButton.SetDisabledSprite("");
        (idleClip, clickClip, holdClip) = (Finger("hand_rest"), Finger("hand_tap"), Finger("hand_charge"));
    }

    static UIOrvAnimClip? Finger(string name) => Game.LoadRes<UIOrvAnimClip>("UI/UIAnimClips/" + name);

    public override void SetContent(UIRequest request)
    {
        if (request is not PopupTipContent { stages.Count: > 0 } content)
            return;
        curContent = content;
        currentStageIndex = 0;
        skipped = false;
        SetCurrentStage(false);
        if (content.pauseGame)
            HoldRun();
        if (content.stopPlayer)
            Game.player.StopWalking(content.stopPlayerDist, () => Game.player.PlayAnimation(Player.ANIM_IDLE));
    }

    public override void Init()
    {
        base.Init();
        instance = this;
        waitingOnFingerClick = dialogIsShowing = canStartSkipTimer = skipped = finishedSettingStage = false;
        (speedMult, nextTipTime, curSkipTime) = (1, 0, ShowSkipTime);
        SkipContainer_UIPanel.Alpha = 0;
        SkipButton_OrvButton.Subscribe(null);
        ClickShield.SetActive(true);
        UI.SetMaxDimensions(CutoutSprite_UISprite);
        UI.SetMaxDimensions(DimBG_UISprite);
        PlayFinger(idleClip);
        NextButtonContainer_T.LocalScale = Vector3.Zero;
    }

    /// <summary>Sorts the tip above everything that it can point at.</summary>
    public override void SetAlternateSortOrder() => (panel.SortingOrder, ClipPanel_UIPanel.SortingOrder) = (Order, Order - 1);

    /// <summary>Resumes the run before the tip has closed.</summary>
    public void Resume() => GoOn();

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (state != State.Active)
            return;
        NoticeEarlyTap();
        CountSkip(dt);
        readFor = finishedTyping ? readFor + dt : 0;
        if (curSkipTime <= 0 && BackPressed())
            Skip();
        else if (readFor > Reading && finishedSettingStage && !waitingOnFingerClick && OnwardPressed(wasRead: true))
            NextTip();
        else
            Listen(dt);
    }

    static bool IsHeld => Input.Touches.Any(touch => touch.Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary);

    void CountSkip(float dt)
    {
        if (!canStartSkipTimer || curSkipTime <= 0)
            return;
        curSkipTime -= dt;
        // A single text has an OK button, so it needs no skip button.
        if (curSkipTime > 0 || curContent.stages.Count == 1 && !curStage.useFinger && IsLastText)
            return;
        SkipContainer_UIPanel.Alpha = 1;
        SkipButton_OrvButton.Subscribe(Skip);
        StartMotion(Utils.TweenRoutines.Scale(SkipButton_T, Vector3.Zero, Vector3.One, NextScaleIn, UI.curves.hugeOverShoot));
    }

    /// <summary>The skip button is on the lower edge of the note, or on the upper one when the target begins below the note.</summary>
    void PlaceSkip()
    {
        var gap = dialogEnd.Y - IconContainer_UIWidget.Height / 2 - end.Max.Y;
        var covers = !curStage.dontUseCutout && end.Center.Y < dialogEnd.Y && gap < HalfSkip;
        var highest = UI.cachedSize.Y / 2 - HalfSkip - dialogEnd.Y;
        SkipContainer_UIPanel.Transform.LocalPosition = new Vector3(SkipAside, covers ? float.Min(SkipAway, highest) : -SkipAway, 0);
    }

    /// <summary>Holding a finger speeds up the tip, and after a while turns its pages.</summary>
    void Listen(float dt)
    {
        isFighting = IsHeld && (isFighting || IsUnnoticed);
        var held = IsHeld && !isFighting;
        if (finishedTyping && finishedSettingStage && !waitingOnFingerClick && curSkipTime <= 0)
        {
            var due = nextTipTime > 0 && Game.DecrementTimer(ref nextTipTime, dt);
            if (!due && !held)
                return;
            NextTip();
        }
        else if (held)
        {
            speedMult = Hurry;
        }
        else
        {
            return;
        }
        if (Desc_UIOrvTypeWriter is { Enabled: true, isActive: true } && !finishedTyping)
            Desc_UIOrvTypeWriter.Finish(true);
    }

    public void Skip()
    {
        if (skipped || state is State.TransOut or State.NotActive)
            return;
        skipped = true;
        Close();
    }

    protected override IEnumerator TransInCR()
    {
        NextButton_OrvButton.Subscribe(null);
        StartMotion(SetFirstStageCR());
        StartMotion(Utils.TweenRoutines.Fade(panel, 0, 1, windowTransSpeed));
        yield return Utils.TweenRoutines.Fade(ClipPanel_UIPanel, 0, 1, windowTransSpeed);
    }

    /// <summary>Only plays the closing movement; no part of a stage is set up again.</summary>
    protected override IEnumerator TransOutCR()
    {
        speedMult = 1;
        waitingOnFingerClick = finishedSettingStage = false;
        Desc_UIOrvTypeWriter.onFinished.Clear();
        foreach (var button in new[] { NextButton_OrvButton, SkipButton_OrvButton, TapButton_OrvButton })
            button.Subscribe(null);
        // The player may already have to tap the target.
        ClickShield.SetActive(false);
        TapButton_OrvButton.Object.SetActive(false);
        StartMotion(FadeOutCR(TutorialPointer_UISprite, FingerFadeTime));
        StartMotion(Utils.TweenRoutines.Fade(panel, panel.Alpha, 0, windowTransSpeed));
        StartMotion(Utils.TweenRoutines.Fade(ClipPanel_UIPanel, ClipPanel_UIPanel.Alpha, 0, windowTransSpeed));
        if (!skipped)
            StartMotion(LeaveCR());
        curContent.onFinished?.Invoke();
        ScreenHUD.instance.OrNone()?.RestFromLessons();
        yield return Wait.Seconds(ClosingTime + curContent.resumeDelay);
        GoOn();
        if (curContent.stopPlayer)
            Game.player.ContinueWalking();
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
