using Emberway.Utils;

namespace Emberway;

/// <summary>A tint over the whole screen: it fades out from black, and shows a line of text on a dark background.</summary>
public sealed class CmpOverlay : OrvCmp
{
    public const string CMP_NAME = "CmpOverlay";

    static Routine? runOverlayParamsCR;

    /// <summary>True while a line of text is shown, or about to be.</summary>
    public static bool IsTelling => runOverlayParamsCR is { Running: true };

    UIPanel CmpOverlay_UIPanel = null!;
    UISprite BG_UISprite = null!;
    OrvLabel Label_OrvLabel = null!;
    TweenPosition Label_TweenPosition = null!;

    public static CmpOverlay? Spawn(Transform parent)
    {
        if (UIComponents.ObjFromTemplate<CmpOverlay>(CMP_NAME, parent) is not { } overlay)
            return null;
        UI.SetMaxDimensions(overlay.BG_UISprite);
        overlay.gameObject.SetActive(false);
        overlay.Label_OrvLabel.Object.SetActive(false);
        return overlay;
    }

    /// <summary>From black to the screen beneath.</summary>
    public void FadeOut(float time)
    {
        BG_UISprite.Color = Color.Black;
        gameObject.SetActive(true);
        Game.StartCR(TweenRoutines.Fade(CmpOverlay_UIPanel, 1, 0, time, onFinished: () => gameObject.SetActive(false)));
    }

    /// <summary>Replaces a line that is still showing.</summary>
    public void RunOverlayParams(UIOverlayParams? told)
    {
        if (told is null)
            return;
        Game.StopCR(ref runOverlayParamsCR);
        runOverlayParamsCR = Game.StartCR(TellCR(told));
    }

    IEnumerator TellCR(UIOverlayParams told)
    {
        var label = Label_OrvLabel.label;
        label.Object.SetActive(false);
        gameObject.SetActive(true);
        BG_UISprite.Color = told.tintColor;
        yield return TweenRoutines.Fade(CmpOverlay_UIPanel, 0, told.fadeAmount, told.fadeInTime, told.fadeInCurve, told.fadeInDelay);

        Label_TweenPosition.ResetToBeginning();
        Label_TweenPosition.Enabled = true;
        label.Object.SetActive(true);
        label.Text = Game.TEXT(told.textToken);
        yield return TweenRoutines.Fade(label, 0, 1, told.textFadeInTime, told.fadeInCurve, told.textFadeInDelay);
        // The tint would hide a fight, so not everybody can finish reading when one begins.
        var reading = UI.ReadingTime(label.Text);
        for (var rested = 0f; rested < told.holdShowingTime || rested < reading && ActorFactory.currentOnScreenMonsters.Count == 0; rested += Game.dt)
            yield return null;
        yield return TweenRoutines.Fade(label, 1, 0, told.textFadeOutTime, told.fadeInCurve);

        yield return TweenRoutines.Fade(CmpOverlay_UIPanel, told.fadeAmount, 0, told.fadeOutTime, told.fadeOutCurve, told.fadeOutDelay);
        gameObject.SetActive(false);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    [StaticReset]
    internal static void ResetStatics() => runOverlayParamsCR = null;
}
