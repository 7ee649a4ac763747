/*
 * Shows a short text with an optional icon, then lets it rise and fade. SetContent resets what an
 * earlier text left behind and starts ShowCR, which takes about 2.1 seconds: fade in, wait, fade
 * out.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A line of text in the middle of the screen, with an optional icon.</summary>
public sealed class CmpLargeShoutout : OrvCmp
{
    const string CMP_NAME = "CmpLargeShoutout";
    const float FADE_IN_TIME = 0.2f;
    const float FADE_UP_WAIT = 1.7f;
    const float MOVE_UP_TIME = 0.5f;
    const float MOVE_UP_AMOUNT = 20;

    UIWidget CmpLargeShoutout_UIWidget = null!;
    Transform Main_T = null!;
    UILabel Label_UILabel = null!;
    UISprite Icon_UISprite = null!;
    UIOrvAnimator Icon_UIOrvAnimator = null!;

    readonly OrvSprite orvSprite = new();
    Routine? showCR;
    /// <summary>
    /// The upward move, which ShowCR starts beside itself. It is kept because stopping showCR
    /// doesn't stop it.
    /// </summary>
    Routine? otherCR;

    public bool IsShowing => showCR is { Running: true };

    public static CmpLargeShoutout Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpLargeShoutout>(CMP_NAME, parent)!;
        made.orvSprite.Init(made.Icon_UISprite);
        return made;
    }

    /// <summary>Replaces a text that is still shown.</summary>
    public void SetContent(string text, UIOrvAnimClip? clip, OrvSprite.HighlightArgs? highlight, bool freeze)
    {
        showCR?.Stop();
        otherCR?.Stop();
        // Undoes the rise of the text before, which may have been stopped halfway.
        Main_T.LocalPosition = Vector3.Zero;
        Icon_UISprite.Sprite = "";
        Icon_UIOrvAnimator.PlayLoopAnim(clip);
        // The clip is started first and then stopped, so that its picture is set but stands still.
        if (freeze)
            Icon_UIOrvAnimator.Stop();
        Label_UILabel.Text = text;
        CmpLargeShoutout_UIWidget.Alpha = 0;
        showCR = Game.StartCR(ShowCR(highlight));
    }

    IEnumerator ShowCR(OrvSprite.HighlightArgs? highlight)
    {
        yield return TweenRoutines.Fade(CmpLargeShoutout_UIWidget, 0, 1, FADE_IN_TIME);
        if (highlight is not null)
            orvSprite.Highlight(highlight);
        yield return Wait.Seconds(FADE_UP_WAIT);
        // The move takes 0.5 seconds and the fade beside it 0.2, so the text is invisible before
        // it reaches its full height, and IsShowing turns false while the move still runs.
        otherCR = Game.StartCR(TweenRoutines.Move(Main_T, Vector3.Zero, new Vector3(0, MOVE_UP_AMOUNT, 0), MOVE_UP_TIME));
        yield return TweenRoutines.Fade(CmpLargeShoutout_UIWidget, 1, 0, FADE_IN_TIME);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
