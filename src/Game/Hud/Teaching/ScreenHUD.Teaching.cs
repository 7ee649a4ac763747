using Emberway.Utils;

namespace Emberway;

/// <summary>The tutorial in the first run, which starts with a dark screen and shows where to tap.</summary>
public sealed partial class ScreenHUD
{
    UISprite TutorialOverlay_UISprite = null!;

    /// <summary>All hands that show a gesture on the road.</summary>
    UIWidget Hints_UIWidget = null!;
    UISprite TutorialLeftScreenPress_UISprite = null!;
    UIOrvAnimator TutorialLeftScreenPress_UIOrvAnimator = null!;
    OrvLabel TutorialLeftLBL_OrvLabel = null!;
    UISprite ScreenFlashLeft_UISprite = null!;
    TweenAlpha ScreenFlashLeft_TweenAlpha = null!;
    UISprite TutorialRightScreenPress_UISprite = null!;
    UIOrvAnimator TutorialRightScreenPress_UIOrvAnimator = null!;
    OrvLabel TutorialRightLBL_OrvLabel = null!;
    UISprite ScreenFlashRight_UISprite = null!;
    TweenAlpha ScreenFlashRight_TweenAlpha = null!;

    public float tutorialFadeOutTime = 0.5f;
    public float tutorialFadeOutDelay;
    public Curve? tutorialFadeOutCurve;

    TapHint leftHint = null!;
    TapHint rightHint = null!;

    void MakeTeaching()
    {
        leftHint = new TapHint(
            TutorialLeftScreenPress_UISprite,
            TutorialLeftScreenPress_UIOrvAnimator,
            TutorialLeftLBL_OrvLabel,
            ScreenFlashLeft_UISprite,
            ScreenFlashLeft_TweenAlpha
        );
        rightHint = new TapHint(
            TutorialRightScreenPress_UISprite,
            TutorialRightScreenPress_UIOrvAnimator,
            TutorialRightLBL_OrvLabel,
            ScreenFlashRight_UISprite,
            ScreenFlashRight_TweenAlpha
        );
    }

    void OpenTeaching()
    {
        untilLesson = FirstLook;
        leftHint.Vanish();
        rightHint.Vanish();
        // The first section was created before the HUD opened, so its hints are shown now.
        foreach (var action in Game.currentTutorialActions)
            action.ShowHint();
        TutorialOverlay_UISprite.Object.SetActive(Game.InTutorial);
        if (!Game.InTutorial)
            return;
        UI.SetMaxDimensions(TutorialOverlay_UISprite);
        Routines.Start(FadeOutTutorialOverlayCR(), Object);
    }

    public IEnumerator FadeOutTutorialOverlayCR()
    {
        TutorialOverlay_UISprite.Alpha = 1;
        yield return TweenRoutines.Fade(TutorialOverlay_UISprite, 1, 0, tutorialFadeOutTime, tutorialFadeOutCurve, tutorialFadeOutDelay);
        TutorialOverlay_UISprite.Object.SetActive(false);
        MetricManager.SubmitFtue(FtueStep.P0_FadedIn);
    }

    /// <summary>
    /// Only tap actions have a hint; other actions are shown by a prompt. Null while the HUD is closed: it shows the hints when it opens.
    /// </summary>
    TapHint? HintFor(TutorialActionNC.TutorialActionType type) =>
        type switch
        {
            _ when !Object.ActiveInTree => null,
            TutorialActionNC.TutorialActionType.TapLeft => leftHint,
            TutorialActionNC.TutorialActionType.TapRight => rightHint,
            _ => null,
        };

    public void PlayTutorial(UIOrvAnimClip? hand, TutorialActionNC.TutorialActionType type) => HintFor(type)?.Show(hand);

    public void HandleTutorialTap(TutorialActionNC.TutorialActionType type) => HintFor(type)?.Acknowledge();

    public void HideTutorial(TutorialActionNC.TutorialActionType type) => HintFor(type)?.Hide();

    /// <summary>Returns null when there is nothing to teach.</summary>
    /// <param name="actionTime">How long the player has to hold a charge, in seconds.</param>
    public CmpActionPrompt? ShowActionPrompt(TutorialActionNC.TutorialActionType promptType, Vector2 offset, float actionTime)
    {
        if (promptType == TutorialActionNC.TutorialActionType.Charge && _player.specialAttack.currentDef is null)
            return null;
        RestFromLessons();
        var prompt = CmpActionPrompt.Spawn(Hints_UIWidget.Transform);
        prompt?.SetContent(promptType, actionTime);
        prompt?.Place(offset);
        return prompt;
    }
}
