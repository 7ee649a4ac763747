/*
 * Lays a dimmed window over the game and keeps the run paused while it shows. Spawn hands it out
 * hidden; Show takes a pause handle, and Hide gives it back, whether it was called by the button,
 * by a touch that Tick sees, or by Destroy. Somebody has to call Tick regularly for touches
 * outside the button to count.
 */
namespace Emberway;

/// <summary>A message over everything that holds the run still until it is tapped away.</summary>
public sealed class CmpInterstitial : OrvCmp
{
    public const string CMP_NAME = "CmpInterstitial";

    UISprite BGDim_UISprite = null!;
    Transform Window_T = null!;
    OrvButton Ok_OrvButton = null!;
    IDisposable? pause;

    public bool showing;

    public static CmpInterstitial? Spawn(Transform parent)
    {
        if (UIComponents.ObjFromTemplate<CmpInterstitial>(CMP_NAME, parent) is not { } window)
            return null;
        window.Ok_OrvButton.Subscribe(window.Hide);
        window.Hide();
        return window;
    }

    public void Show()
    {
        if (showing)
            return;
        showing = true;
        UI.SetMaxDimensions(BGDim_UISprite);
        Window_T.SetActive(false);
        gameObject.SetActive(true);
        Game.JuicyShow(Window_T, true);
        // One handle at a time: overwriting a live one would leave a pause that nobody can
        // dispose.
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
        pause?.Dispose();
        pause = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        // Hiding also releases the pause, so a window destroyed while it shows doesn't leave the
        // run paused.
        Hide();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
