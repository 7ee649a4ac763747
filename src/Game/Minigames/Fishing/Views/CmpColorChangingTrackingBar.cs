/*
 * Fills a sprite and tints it by the same fraction, from the low colour at 0 to the high colour at
 * 1. SetContent has to supply both colours before SetPercent can show them, and it empties the
 * bar.
 */
namespace Emberway;

/// <summary>A bar that changes its colour as it fills.</summary>
public sealed class CmpColorChangingTrackingBar : OrvCmp
{
    const string CMP_NAME = "CmpColorChangingTrackingBar";

    UISprite TrackingBar_UISprite = null!;

    Color _lowColor;
    Color _highColor;

    public static CmpColorChangingTrackingBar Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpColorChangingTrackingBar>(CMP_NAME, parent)!;

    public void SetContent(Color lowColor, Color highColor)
    {
        (_lowColor, _highColor) = (lowColor, highColor);
        SetPercent(0);
    }

    public void SetPercent(float percent)
    {
        // Expects a fraction: 0.25 fills a quarter, while 40 is clamped to a full bar.
        percent = Math.Clamp(percent, 0, 1);
        TrackingBar_UISprite.FillAmount = percent;
        TrackingBar_UISprite.Color = Color.Lerp(_lowColor, _highColor, percent);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
