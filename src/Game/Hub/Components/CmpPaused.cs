/*
 * Dims the picture, pops up a window and keeps the run paused until the next touch. Show takes the
 * pause handle and Hide disposes it; Tick must be called regularly, since it is what turns a touch
 * into Hide.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Holds a run still that the player has turned away from, until he touches the picture again.</summary>
public sealed partial class CmpPaused : OrvCmp
{
    public const string CMP_NAME = "CmpPaused";

    UIPanel CmpPaused_UIPanel = null!;
    UISprite BGDim_UISprite = null!;
    Transform Window_T = null!;
    IDisposable? pause;

    public bool showing;

    public static CmpPaused? Spawn(Transform parent)
    {
        if (UIComponents.ObjFromTemplate<CmpPaused>(CMP_NAME, parent) is not { } panel)
            return null;
        UI.SetMaxDimensions(panel.BGDim_UISprite);
        // Both values are raised together, so that the panel lies over those with lower ones.
        panel.CmpPaused_UIPanel.SortingOrder = panel.CmpPaused_UIPanel.Depth = 9000;
        panel.Hide();
        return panel;
    }

    public void Show()
    {
        // A second Show while it is showing starts both animations again, but takes no second
        // pause.
        showing = true;
        gameObject.SetActive(true);
        Game.StartCR(TweenRoutines.Fade(BGDim_UISprite, 0, Colors.BG_DIM_ALPHA, UIBase.windowTransSpeed));
        Game.StartCR(TweenRoutines.Scale(Window_T, new Vector3(0, 0, 1), Vector3.One, 0.2f, UI.curves.hugeOverShoot));
        pause ??= Game.Pause(CMP_NAME);
    }

    public void Tick()
    {
        if (showing && Input.Touches.Count > 0)
            Hide();
    }

    public void Hide()
    {
        showing = false;
        gameObject.SetActive(false);
        // Nothing is held after Spawn's first Hide or a repeated one, hence the null check.
        pause?.Dispose();
        pause = null;
    }
}
