namespace Emberway;

/// <summary>Only reports when it is pressed and released.</summary>
public sealed class OrvAttackButton : Component, IUIEvents
{
    public Action? clickCallback;
    public Action? pressCallback;
    public Action? unpressCallback;

    public void OnPress(bool isDown) => (isDown ? pressCallback : unpressCallback)?.Invoke();
}
