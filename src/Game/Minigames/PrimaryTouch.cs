namespace Emberway;

/// <summary>The first touch or the mouse, as minigames read it.</summary>
static class PrimaryTouch
{
    static Touch? First => Input.Touches.Count > 0 ? Input.Touches[0] : null;

    /// <summary>The touch began in this step.</summary>
    public static bool WentDown => First is { Phase: TouchPhase.Began };

    public static bool IsHeld => First is { Phase: TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary };

    /// <summary>The touch was released in this step; a cancelled touch doesn't count.</summary>
    public static bool WasReleased => First is { Phase: TouchPhase.Ended };
}
