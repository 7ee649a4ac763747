namespace Emberway;

/// <summary>The press that shoots in the shooting range and jumps in the mine: the first touch, or D or Space, wherever the mouse points.</summary>
static class ActionPress
{
    public static bool WentDown => PrimaryTouch.WentDown || Input.WasPressed(Key.D) || Input.WasPressed(Key.Space);

    public static bool IsHeld => PrimaryTouch.IsHeld || Input.IsHeld(Key.D) || Input.IsHeld(Key.Space);

    public static bool WasReleased => PrimaryTouch.WasReleased || WasKeyReleased;

    public static bool WasKeyReleased => Input.WasReleased(Key.D) || Input.WasReleased(Key.Space);
}
