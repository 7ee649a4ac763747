/*
 * Covers the picture in black and lets it fade away. Spawn stretches the tint and leaves it
 * inactive; FadeOut switches it on, runs the panel from 1 to 0 and switches it off when the fade
 * has finished.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A tint over the whole picture.</summary>
public sealed partial class CmpOverlay : OrvCmp
{
    public const string CMP_NAME = "CmpOverlay";

    UIPanel CmpOverlay_UIPanel = null!;
    UISprite BG_UISprite = null!;

    public static CmpOverlay? Spawn(Transform parent)
    {
        if (UIComponents.ObjFromTemplate<CmpOverlay>(CMP_NAME, parent) is not { } overlay)
            return null;
        UI.SetMaxDimensions(overlay.BG_UISprite);
        overlay.gameObject.SetActive(false);
        return overlay;
    }

    /// <summary>From black to the picture beneath.</summary>
    public void FadeOut(float time)
    {
        BG_UISprite.Color = Color.Black;
        gameObject.SetActive(true);
        // The panel fades, not the sprite, which stays black. Without the callback the faded
        // overlay would stay active.
        Game.StartCR(TweenRoutines.Fade(CmpOverlay_UIPanel, 1, 0, time, onFinished: () => gameObject.SetActive(false)));
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
