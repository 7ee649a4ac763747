/*
 * Shows a window that holds the run until it is dismissed, by its button or by a touch that Tick
 * notices. Spawn returns it hidden, or null without a template object; Show does nothing while it
 * is open.
 */
namespace Emberway;

/// <summary>A message that pauses the run until the player taps.</summary>
public sealed class CmpInterstitial() : CmpRunHold(CMP_NAME)
{
    public const string CMP_NAME = "CmpInterstitial";

    OrvButton Ok_OrvButton = null!;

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
        UI.SetMaxDimensions(BGDim_UISprite);
        ShowWindow();
    }

    public void Tick()
    {
        if (showing && Input.Touches.Count > 0)
            Hide();
    }
}
