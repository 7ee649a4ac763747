namespace Emberway;

/// <summary>The first finger, or the mouse, as the games on a stage read it.</summary>
static class PrimaryTouch
{
    static Touch? First => Input.Touches.Count > 0 ? Input.Touches[0] : null;

    /// <summary>Came down in this step.</summary>
    public static bool WentDown => First is { Phase: TouchPhase.Began };

    public static bool IsHeld => First is { Phase: TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary };

    /// <summary>Left in this step. A touch that was taken away doesn't count as let go.</summary>
    public static bool WasReleased => First is { Phase: TouchPhase.Ended };
}
