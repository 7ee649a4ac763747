/*
 * Runs a tip's stages as a chain of coroutines. SetFirstStageCR handles the first stage and
 * NextStageCR the later ones; both find the target, move the cutout and end in TellCR, which shows
 * the texts and the finger. NextTip is the one way onward: it turns to the next text, starts
 * NextStageCR or closes the tip. The steps talk through shared flags: finishedTyping releases
 * TellCR, finishedSettingStage allows a stage to be left, and skipped stops the chain after a
 * failed search.
 */
namespace Emberway;

/// <summary>Moves on through the stages and their texts.</summary>
public sealed partial class PopupTip
{
    /// <param name="dontTouchClipPanel">The cutout is already moving to its place.</param>
    void SetCurrentStage(bool dontTouchClipPanel)
    {
        curStage = curContent.stages[Math.Clamp(currentStageIndex, 0, curContent.stages.Count - 1)];
        Title_OrvLabel.label.Text = Game.TEXT(curStage.titleToken);
        Desc_UILabel.Text = "";
        // The first stage opens from the full screen; later stages keep the start and end that
        // NextStageCR and VisitTargetsCR have set.
        if (!dontTouchClipPanel)
        {
            (start, end) = (FullScreen, Target(curStage));
            ShowCutout(start);
        }
        fingerEnd = ToLocal(curStage.fingerWorldPos) + curStage.fingerPosOffset;
        (currentIndex, finishedTyping) = (0, false);
        Desc_UIOrvTypeWriter.onFinished.Clear();
        Desc_UIOrvTypeWriter.Enabled = false;
        NextButtonContainer_T.LocalScale = Vector3.Zero;
        PointerContainer_T.Object.SetActive(curStage.useFinger);
        PointerContainer_T.LocalRotation = curStage.fingerRotation;
        TutorialPointer_UISprite.Alpha = 0;
        TapButton_OrvButton.activeOnPress = curStage.useActiveOnPress;
        // A stage that waits for a hold gets no tap handler, because MoveHandCR checks the hold in
        // each frame instead.
        TapButton_OrvButton.Subscribe(curStage.waitForHoldTimeActive ? null : TappedArea, SoundFXType.None);
        TapButton_OrvButton.Object.SetActive(false);
        tappedButton = tappedEarly = handArrived = false;
        // With a stageSetter this can run twice for one stage: FindTargetCR sets the stage up
        // again after the setter.
        curStage.onSettingStage?.Invoke();
    }

    IEnumerator SetFirstStageCR()
    {
        yield return FindTargetCR();
        // Has to come before the cutout moves, because it replaces the end with the full screen
        // for a stage without a cutout.
        SetCurrentDestinations();
        StartMotion(MoveCutoutCR());
        // The cutout takes 2 * 0.5 = 1 second at normal speed, so a delay of 0.5 brings the dialog
        // after 1.5 seconds.
        if (curStage.highlightThenDialog)
            yield return Wait.Seconds(2 * CenterOnTime + curStage.highlightThenDialogDelay);
        yield return TellCR();
    }

    /// <summary>Waits for the stage's target. The tip ends when the target doesn't appear in time or can't be found.</summary>
    IEnumerator FindTargetCR()
    {
        finishedSettingStage = false;
        for (var waited = 0f; curStage.stageSetWaitFunction?.Invoke() == true; waited += Clock.UnscaledDelta)
        {
            if (waited > LongestWait)
            {
                Skip();
                yield break;
            }
            yield return null;
        }
        canStartSkipTimer = curStage.canStartSkipTimer;
        if (curStage.stageSetter is not { } setter)
            yield break;
        // The setter fills in the targets only now, and it may skip the tip itself. Therefore
        // skipped is checked next, and the texts and the end of the cutout are then worked out
        // again.
        setter(curStage);
        if (skipped)
            yield break;
        SetCurrentStage(true);
        end = Target(curStage);
    }

    /// <summary>Shows the dialog with its texts, then the finger, which waits for the player.</summary>
    IEnumerator TellCR()
    {
        if (!curStage.dontUseTip)
        {
            Audio.PlaySound(curStage.tipStartPosition is TipPosition.Top or TipPosition.Bot ? SoundFXType.UiSwipeVertical : SoundFXType.UiSwipeHorizontal);
            yield return MoveDialogCR();
            dialogIsShowing = true;
            SetText(0);
            yield return Wait.Until(() => finishedTyping);
        }
        speedMult = 1;
        // Set before the finger comes and before NextTip is called below, because TappedArea and,
        // on the last text, NextTip do nothing while it is false.
        finishedSettingStage = true;
        if (curStage.useFinger)
            yield return MoveHandCR();
        else if (curStage.dontUseTip)
            NextTip();
    }

    /// <summary>
    /// Starts typing one text of the stage. The next button is disconnected first, and OfferNextCR
    /// connects it again once the text is complete.
    /// </summary>
    void SetText(int newIndex)
    {
        finishedTyping = false;
        NextButton_OrvButton.Subscribe(null);
        currentIndex = newIndex;
        Desc_UILabel.Text = curStage.descTokens.Length == 0 ? "" : Game.TEXT(curStage.descTokens[Math.Clamp(currentIndex, 0, curStage.descTokens.Length - 1)]);
        // Despite its name, the field holds the charsPerSecond that OnMade read from the
        // typewriter.
        Desc_UIOrvTypeWriter.charsPerSecond = defaultCharsPerMin;
        Desc_UIOrvTypeWriter.onFinished.Clear();
        Desc_UIOrvTypeWriter.onFinished.Add(TypewritterFinished);
        Desc_UIOrvTypeWriter.Enabled = true;
        Desc_UIOrvTypeWriter.ResetToBeginning();
    }

    void TypewritterTyped()
    {
        if (state == State.Active)
            Audio.PlaySound(SoundFXType.UITypeInput);
    }

    /// <summary>
    /// With three texts, only index 2 is the last. Without texts the limit is -1, so index 0 counts
    /// as the last and the stage can still be left.
    /// </summary>
    bool IsLastText => currentIndex >= curStage.descTokens.Length - 1;

    void TypewritterFinished()
    {
        // A text can finish while the tip is closing; it must not offer a button then.
        if (!Object.ActiveInTree || state is State.TransOut or State.NotActive)
            return;
        // Listen counts this down and turns the page at the end; 0 means that the page doesn't
        // turn by itself.
        nextTipTime = curContent.nextTime;
        NextButtonLabel_UILabel.Text = Game.TEXT(IsLastText ? "ui_common_okay" : "ui_common_continue");
        // The tap at the finger leads on from here, so no next button appears. Setting
        // finishedTyping lets TellCR bring the hand.
        if (IsLastText && curStage.useFinger)
        {
            finishedTyping = true;
            return;
        }
        Audio.PlaySound(SoundFXType.UITypeInput);
        StartMotion(OfferNextCR());
    }

    /// <summary>
    /// The button reacts only after it has grown to full size, and finishedTyping waits for that
    /// too.
    /// </summary>
    IEnumerator OfferNextCR()
    {
        yield return Utils.TweenRoutines.Scale(NextButtonContainer_T, Vector3.Zero, Vector3.One, NextScaleIn, UI.curves.hugeOverShoot);
        finishedTyping = true;
        NextButton_OrvButton.Subscribe(NextTip, SoundFXType.None);
    }

    /// <summary>Goes to the next text, the next stage, or the end of the tip.</summary>
    public void NextTip()
    {
        // Earlier texts may be turned while the stage is still being set up, but the last one may
        // not, because leaving it changes the stage.
        if (skipped || state != State.Active || IsLastText && !finishedSettingStage)
            return;
        NextButton_OrvButton.Subscribe(null);
        Audio.PlaySound(SoundFXType.UiClickPositive);
        if (NextButtonContainer_T.LocalScale.X > 0)
            StartMotion(Utils.TweenRoutines.Scale(NextButtonContainer_T, Vector3.One, Vector3.Zero, NextScaleOut, UI.curves.transOut));
        // For two stages with two texts and one text, the first call shows text 1, the second
        // starts stage 1 and the third closes the tip.
        if (!IsLastText && !curStage.dontUseTip)
            SetText(currentIndex + 1);
        else if (currentStageIndex < curContent.stages.Count - 1)
            StartMotion(NextStageCR());
        else
            Close();
    }

    IEnumerator NextStageCR()
    {
        finishedSettingStage = false;
        if (curStage.useFinger)
            yield return FadeOutCR(TutorialPointer_UISprite, FingerFadeTime);
        var left = curStage;
        // The old end becomes the new start, so the cutout sets off from where it is and the
        // dialog returns to its edge.
        FlipStartAndEndPoints();
        if (left.dontUseCutout)
            start = FullScreen;
        curStage = curContent.stages[++currentStageIndex];
        if (dialogIsShowing)
            yield return MoveDialogCR();
        dialogIsShowing = false;
        if (curStage.zoomOutCutoutBetweenStages)
        {
            end = FullScreen;
            yield return MoveCutoutCR();
            start = end;
        }
        // The old dialog has left by now, so a setter can change the texts unseen.
        yield return FindTargetCR();
        if (skipped)
            yield break;
        yield return VisitTargetsCR();
        // Needs the end that the last visited target has left, because the dialog is placed beside
        // it.
        SetCurrentDestinations();
        // Also restores fingerEnd, which the flip above had exchanged with the old starting point.
        SetCurrentStage(true);
        // The last cutout movement may still be running, so this delay overlaps it. At speed 4, a
        // delay of 2 seconds lasts 0.5.
        if (curStage.highlightThenDialog)
            yield return Wait.Seconds(curStage.highlightThenDialogDelay / speedMult);
        yield return TellCR();
    }

    /// <summary>Moves the cutout to each target in turn. The dialog already appears during the last movement.</summary>
    IEnumerator VisitTargetsCR()
    {
        // Without a list there is still one stop, for which Target uses worldBounds.
        var stops = Math.Max(1, curStage.multiWorldBounds.Count);
        for (var stop = 0; stop < stops; stop++)
        {
            curStage.curMultiWorldBoundsIndex = stop;
            end = curStage.dontUseCutout ? FullScreen : Target(curStage);
            if (stop == 0)
                FadeCutout();
            var move = StartMotion(MoveCutoutCR());
            // Of three targets, the first two are awaited and the third moves while the dialog
            // comes. A stage with neither finger nor dialog awaits the last one too, as it would
            // otherwise move on at once.
            if (stop < stops - 1 || curStage is { useFinger: false, dontUseTip: true })
                yield return move;
            if (stop < stops - 1)
                start = end;
        }
    }
}
