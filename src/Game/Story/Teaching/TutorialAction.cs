/*
 * Follows one teaching place from its first hint until its gesture is done. Taps are counted down
 * in HandleTouch, and the last one sets dead; Charge, Swap and SwapLeft get a HUD prompt instead,
 * which Tick opens and closes as the hero crosses the radius. Init has to run first, because Type
 * and Tick read the node that it stores.
 */
namespace Emberway;

/// <summary>A gesture that is being taught: a number of taps, or a prompt that shows while the hero is near its place.</summary>
public sealed class TutorialAction
{
    TutorialActionNC currentNodeCmp = null!;
    CmpActionPrompt? _prompt;
    int tapsLeft;
    bool inRadius;

    public bool dead;

    TutorialActionNC.TutorialActionType Type => currentNodeCmp.tutorialAction;

    bool radiusBased =>
        Type is TutorialActionNC.TutorialActionType.Charge or TutorialActionNC.TutorialActionType.Swap or TutorialActionNC.TutorialActionType.SwapLeft;

    public void Init(TutorialActionNC nodeComponent)
    {
        (currentNodeCmp, tapsLeft, dead) = (nodeComponent, nodeComponent.tapAmount, false);
        if (UI.IsInHud())
            ShowHint();
    }

    public void ShowHint() => ScreenHUD.instance.OrNone()?.PlayTutorial(currentNodeCmp.animation, Type);

    public void Tick(float dt)
    {
        // Once set, it stays set, even when Misleads turns false again.
        dead |= currentNodeCmp.Misleads;
        _prompt?.Place(currentNodeCmp.offset);
        // Only a crossing of the radius gets past this check, so a prompt isn't requested again on
        // every tick inside it.
        if (!radiusBased || Game.PlayerWithinRadius(currentNodeCmp.WorldPos, currentNodeCmp.radius) == inRadius)
            return;
        inRadius = !inRadius;
        if (!inRadius)
        {
            _prompt?.IgnoredDestroy();
            return;
        }
        _prompt = ScreenHUD.instance.OrNone()?.ShowActionPrompt(Type, currentNodeCmp.offset, currentNodeCmp.actionLength);
        if (_prompt is not null)
            _prompt.tutAction = this;
    }

    /// <summary>Called when the prompt has closed for any reason.</summary>
    public void PromptClosed(CmpActionPrompt prompt)
    {
        // A late report from an older prompt must not clear a newer one.
        if (_prompt == prompt)
            _prompt = null;
    }

    public void HandleTouch(bool onRightSide)
    {
        if (dead || Type != (onRightSide ? TutorialActionNC.TutorialActionType.TapRight : TutorialActionNC.TutorialActionType.TapLeft))
            return;
        ScreenHUD.instance.OrNone()?.HandleTutorialTap(Type);
        // With tapAmount 2, the first tap leaves 1 and returns, and the second leaves 0 and
        // finishes.
        if (--tapsLeft > 0)
            return;
        dead = true;
        Audio.PlaySound(SoundFXType.UIClapping);
        MetricManager.SubmitFtue(onRightSide ? FtueStep.P1_FinishedAttackTut : FtueStep.P1_FinishedBlockTut);
    }

    public void DeathCleanup()
    {
        ScreenHUD.instance.OrNone()?.HideTutorial(Type);
        _prompt?.Destroy();
    }
}
