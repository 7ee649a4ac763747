using Emberway.Utils;

namespace Emberway;

/// <summary>A hand that demonstrates a gesture until the player has made it or the hero has run past.</summary>
public sealed class CmpActionPrompt : OrvCmp
{
    const string CMP_NAME = "CmpActionPrompt";
    const float SUCCESS_PAUSE = 0.5f;
    const float FadeTime = 0.15f;

    /// <summary>From the hand's place on the right half to the same place on the left one, in interface pixels.</summary>
    const float BetweenHalves = 108;

    OrvLabel actionLBL_OrvLabel = null!;
    UISprite screenFinger_UISprite = null!;
    Transform screenFinger_T = null!;
    UIOrvAnimator screenFinger_UIOrvAnimator = null!;

    /// <summary>The special attack whose charging the prompt listens to.</summary>
    SpecialAttack? watched;

    /// <summary>The action that the prompt teaches.</summary>
    public TutorialAction? tutAction;

    Routine? showing;
    float _desiredActionLength;
    double _holdStart;
    bool _chargeStarted;
    bool isOnSwingingHalf;
    bool finishing;

    public static CmpActionPrompt? Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpActionPrompt>(CMP_NAME, parent);

    /// <summary>For left-handed players the halves of the screen are swapped, which they can do at any time.</summary>
    public void Place(Vector2 offset) =>
        transform.LocalPosition = new Vector3(isOnSwingingHalf && Game.gameSettings.leftyMode ? -offset.X - BetweenHalves : offset.X, offset.Y, 0);

    public void SetContent(TutorialActionNC.TutorialActionType promptType, float actionLength)
    {
        var charge = isOnSwingingHalf = promptType == TutorialActionNC.TutorialActionType.Charge;
        (finishing, _chargeStarted) = (false, false);
        if (charge)
            Watch(Game.player.specialAttack);
        else
            GameInput.onLaneSwap += SwipeComplete;
        _desiredActionLength = actionLength;
        actionLBL_OrvLabel.Token = charge ? "ui_tutorial_hand_charge" : "ui_tutorial_hand_swipe";
        var clip =
            charge ? Game.Def.chargeClip
            : promptType == TutorialActionNC.TutorialActionType.SwapLeft ? Game.Def.swipeLeftClip
            : Game.Def.swipeClip;
        showing = Game.StartCR(TweenRoutines.Fade(screenFinger_UISprite, 0, 1, FadeTime, startDelay: SUCCESS_PAUSE));
        TweenRoutines.FlashNPopText(actionLBL_OrvLabel);
        if (clip is not null)
            screenFinger_UIOrvAnimator.PlayLoopAnim(clip);
        TweenRoutines.Pop(screenFinger_T);
        actionLBL_OrvLabel.Fade(0, 1, FadeTime);
    }

    void Watch(SpecialAttack attack)
    {
        watched = attack;
        attack.onChargeStarted += ChargeStarted;
        attack.onChargeEnded += ChargeEnded;
    }

    /// <summary>Unsubscribes from the special attack to which the prompt subscribed, even if the hero has another weapon by now.</summary>
    void StopListening()
    {
        GameInput.onLaneSwap -= SwipeComplete;
        if (watched is not { } attack)
            return;
        watched = null;
        attack.onChargeStarted -= ChargeStarted;
        attack.onChargeEnded -= ChargeEnded;
    }

    void ChargeStarted() => (_holdStart, _chargeStarted) = (Clock.Time, true);

    void ChargeEnded()
    {
        if (_chargeStarted && Clock.Time - _holdStart >= _desiredActionLength)
            Finish();
        _chargeStarted = false;
    }

    void SwipeComplete(bool right) => Finish();

    /// <summary>Called when the hero has run past without making the gesture.</summary>
    public void IgnoredDestroy() => Finish();

    void Finish()
    {
        if (finishing)
            return;
        finishing = true;
        StopListening();
        Game.StartCR(DestroyCR());
    }

    IEnumerator DestroyCR()
    {
        showing?.Stop();
        actionLBL_OrvLabel.StyleSwap(
            FadeTime,
            actionLBL_OrvLabel.newStyle with
            {
                color = UILabelColorType.RarityMagical,
                stroke = UILabelStrokeType.RarityMagical,
            }
        );
        TweenRoutines.Pop(actionLBL_OrvLabel.Transform);
        yield return Wait.Seconds(SUCCESS_PAUSE);
        if (finishing)
            Destroy();
    }

    public override void Destroy()
    {
        showing?.Stop();
        StopListening();
        finishing = false;
        tutAction?.PromptClosed(this);
        tutAction = null;
        screenFinger_UIOrvAnimator.Stop();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
