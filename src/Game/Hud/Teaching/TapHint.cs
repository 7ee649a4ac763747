using Emberway.Utils;

namespace Emberway;

/// <summary>A hand that points at one half of the screen until the player has tapped there often enough.</summary>
public sealed class TapHint(UISprite hand, UIOrvAnimator handAnimator, OrvLabel caption, UISprite flash, TweenAlpha pulse)
{
    const string HandClip = "hand";
    const float FadeTime = 0.15f;
    const float HandDelay = 0.5f;
    const float HideTime = 0.3f;

    Routine? handFadeIn;
    Routine? hiding;

    /// <summary>Hides the hint at once and stops its fades.</summary>
    public void Vanish()
    {
        StopFades();
        foreach (var part in (Component[])[hand, caption, flash])
            part.Object.SetActive(false);
    }

    public void Show(UIOrvAnimClip? clip)
    {
        StopFades();
        caption.Object.SetActive(true);
        flash.Object.SetActive(true);
        hand.Alpha = 0;
        handFadeIn = Game.StartCR(TweenRoutines.Fade(hand, 0, 1, FadeTime, startDelay: HandDelay));
        TweenRoutines.FlashNPopText(caption, 0.2f, 0.1f);
        Play(clip);
        TweenRoutines.Pop(hand.Transform);
        caption.Fade(0, 1, FadeTime);
        flash.Alpha = 0;
        pulse.Enabled = true;
    }

    void Play(UIOrvAnimClip? clip)
    {
        if (clip is null)
            return;
        handAnimator.Enable();
        handAnimator.ClearClips();
        handAnimator.AddClip(HandClip, clip);
        handAnimator.makePixelPerfect = true;
        handAnimator.PlayAnimationName(HandClip);
    }

    /// <summary>Called for each correct tap.</summary>
    public void Acknowledge()
    {
        handFadeIn?.Stop();
        caption.StyleSwap(FadeTime, caption.newStyle with { color = UILabelColorType.RarityMagical, stroke = UILabelStrokeType.RarityMagical });
        TweenRoutines.Pop(caption.Transform);
    }

    public void Hide()
    {
        StopFades();
        Game.StartCR(TweenRoutines.Fade(hand, hand.Alpha, 0, FadeTime));
        TweenRoutines.Pop(hand.Transform);
        TweenRoutines.Pop(caption.Transform);
        handAnimator.Stop();
        caption.Fade(caption.label.Alpha, 0, FadeTime);
        pulse.Enabled = false;
        Game.StartCR(TweenRoutines.Fade(flash, flash.Alpha, 0, FadeTime));
        hiding = Game.DelayedFunction(Vanish, HideTime);
    }

    void StopFades()
    {
        handFadeIn?.Stop();
        hiding?.Stop();
    }
}
