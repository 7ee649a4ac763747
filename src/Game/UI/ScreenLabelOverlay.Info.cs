namespace Emberway;

public sealed partial class ScreenLabelOverlay
{
    const float InfoSeconds = 3;

    /// <summary>Explains what was touched. Until there are bubbles, a banner says it.</summary>
    public void ShowInfoThing(string title, string body, Vector3 startWorldPos) => UI.QueueEventOnScreen(title, body, UIAnimationType.NONE, InfoSeconds);
}
