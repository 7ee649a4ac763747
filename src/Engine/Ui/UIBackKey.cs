namespace Emberway.Engine;

/// <summary>
/// Handles Escape so that each press is used by one view only: the first view that uses it, on its press, while it is held or on its release, is the
/// only one until after the release.
/// </summary>
public static class UIBackKey
{
    static bool used = true;

    /// <summary>Returns true for the first view that asks in the step of the press.</summary>
    public static bool UsePress() => Use(Input.WasPressed(Key.Escape));

    /// <summary>Returns true for the first view that asks while the key is down.</summary>
    public static bool UseHold() => Use(Input.IsHeld(Key.Escape));

    /// <summary>Returns true for the first view that asks in the step of the release, if no view has used the press.</summary>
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
        // If a text field has the keyboard focus, Escape leaves it first.
        if (Input.WasPressed(Key.Escape))
            used = UIInput.StopWriting();
    }

    internal static void Reset() => used = true;
}
