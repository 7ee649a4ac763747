namespace Emberway.Engine;

/// <summary>
/// Escape, as one press for one view: the first that uses it, on its press, while it is held or on its release, is the only one,
/// up to and including the release.
/// </summary>
public static class UIBackKey
{
    static bool used = true;

    /// <summary>True for the first view that asks on the step of the press.</summary>
    public static bool UsePress() => Use(Input.WasPressed(Key.Escape));

    /// <summary>True for the first view that asks while the key is down.</summary>
    public static bool UseHold() => Use(Input.IsHeld(Key.Escape));

    /// <summary>True for the first view that asks on the step of the release, if nobody has used the press.</summary>
    public static bool UseRelease() => Use(Input.WasReleased(Key.Escape));

    static bool Use(bool now)
    {
        if (!now || used)
            return false;
        used = true;
        return true;
    }

    internal static void Step()
    {
        // A text field that is being written in is left first.
        if (Input.WasPressed(Key.Escape))
            used = UIInput.StopWriting();
    }

    internal static void Reset() => used = true;
}
