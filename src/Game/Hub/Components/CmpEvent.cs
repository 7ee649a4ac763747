/*
 * Shows a banner with a title and a body. Show fills it in and starts ShowCR, which runs the
 * animation and calls the callback at the end; Destroy gives the object back to the pool.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The banner that tells of an achievement or the like: it fades in, grows its ground, stays a while and goes.</summary>
public sealed partial class CmpEvent : OrvCmp
{
    public const string CMP_NAME = "CmpEvent";

    UIWidget CmpEvent_UIWidget = null!;
    UISprite bodyBg_UISprite = null!;
    UILabel title_UILabel = null!;
    UILabel body_UILabel = null!;
    Action? finishedCallback;

    public static CmpEvent? Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEvent>(CMP_NAME, parent);

    public void Show(CmpEventContent content)
    {
        finishedCallback = content.finishedCallback;
        // Invisible from the start, so that nothing flashes up before the fade.
        CmpEvent_UIWidget.Alpha = 0;
        title_UILabel.Text = content.title;
        body_UILabel.Text = content.body;
        bodyBg_UISprite.Alpha = content.bodyTransparency;
        Game.StartCR(ShowCR(content.showTime));
    }

    IEnumerator ShowCR(float showTime)
    {
        // Not waited for: the fade runs beside the growth of the ground from height 4 to 14.
        // Without a pause, a showTime of 2 makes about 0.3 + 2 + 0.5 = 2.8 seconds.
        Game.StartCR(TweenRoutines.Fade(CmpEvent_UIWidget, 0, 1, 0.2f));
        var width = bodyBg_UISprite.Width;
        yield return TweenRoutines.SizeChange(bodyBg_UISprite, new Vector2(width, 4), new Vector2(width, 14), 0.3f, UI.curves.hugeOverShoot);
        yield return new WaitUntil(showTime, Game.NotPaused);
        yield return TweenRoutines.Fade(CmpEvent_UIWidget, 1, 0, 0.5f);
        finishedCallback?.Invoke();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
