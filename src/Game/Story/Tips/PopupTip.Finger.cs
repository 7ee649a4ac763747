namespace Emberway;

/// <summary>The finger that shows where to tap, and the player's tap there.</summary>
public sealed partial class PopupTip
{
    void PlayFinger(UIOrvAnimClip? clip)
    {
        if (clip is not null)
            TutorialPointer_UIOrvAnimator.PlayLoopAnim(clip);
    }

    /// <summary>The finger's first tap is heard; the following ones are only seen.</summary>
    static void TapPointer() => Audio.PlaySound(SoundFXType.UiClick);

    /// <summary>Also true for a finger that was already down before the hand came.</summary>
    public bool ButtonPressed() =>
        TapButton_OrvButton.holdingDown || System.Array.Exists(curStage.keys, Input.IsHeld) || IsHeld && end.Contains(new Vector3(UIPointer.LocalPosition, 0));

    bool KeyWasPressed => System.Array.Exists(curStage.keys, Input.WasPressed);

    public void EnableTapButton(bool enable) => TapButton_OrvButton.Object.SetActive(enable);

    /// <summary>
    /// A player who taps the highlighted button before the hand points at it doesn't have to tap twice: the tap counts when the hand has arrived. A
    /// half of the screen waits for the hand, because players tap there all the time.
    /// </summary>
    void NoticeEarlyTap()
    {
        if (!dialogIsShowing || handArrived || !curStage.useFinger || curStage.waitForHoldTimeActive || end.Size.Y > UI.cachedSize.Y / 2)
            return;
        var touched = Input.Touches.Any(static touch => touch.Phase == TouchPhase.Began) && end.Contains(new Vector3(UIPointer.LocalPosition, 0));
        tappedEarly |= touched || KeyWasPressed;
    }

    IEnumerator MoveHandCR()
    {
        waitingOnFingerClick = true;
        TutorialPointer_UISprite.Alpha = 1;
        PlayFinger(idleClip);
        for (var t = 0f; t < 1; )
        {
            t = Math.Min(1, t + Clock.UnscaledDelta / CenterOnTime);
            PointerContainer_T.LocalPosition = new Vector3(fingerStart + (fingerEnd - fingerStart) * UI.curves.hugeOverShoot.Evaluate(t), 0);
            yield return null;
        }
        PlayFinger(curStage.useFingerHoldAnim ? holdClip : clickClip);
        TapPointer();
        EnableTapButton(true);
        handArrived = true;
        if (tappedEarly)
            TappedArea();
        while (!tappedButton)
        {
            TapButton_T.LocalPosition = CutoutGlow_T.LocalPosition;
            TapButton_UISprite.SetSize(CutoutGlow_UISprite.Width, CutoutGlow_UISprite.Height);
            if (curStage.waitForHoldTimeActive && ButtonPressed())
                Hold();
            else if (!curStage.waitForHoldTimeActive && KeyWasPressed)
                TappedArea();
            yield return null;
        }
    }

    void Hold()
    {
        curStage.onFingerHold?.Invoke();
        if (curStage.onFingerPassedHold?.Invoke() == true || curStage.waitForHoldTime > 0 && TapButton_OrvButton.holdTime >= curStage.waitForHoldTime)
            TappedArea();
    }

    /// <summary>Called when the player has done what the finger shows.</summary>
    void TappedArea()
    {
        if (tappedButton || !finishedSettingStage || state != State.Active)
            return;
        tappedButton = true;
        waitingOnFingerClick = false;
        EnableTapButton(false);
        curStage.buttonWantingToClick.OrNone()?.RunButtonCode();
        curStage.onFingerClick?.Invoke();
        speedMult = 1;
        NextTip();
    }
}
