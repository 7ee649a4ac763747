using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>
/// On Windows, an input method for Chinese, Japanese or Korean takes all letter keys. It is switched off for the game's window while the player isn't
/// writing in a text field.
/// </summary>
sealed partial class InputMethod(nint window)
{
    readonly nint method = OperatingSystem.IsWindows() ? Associate(window, 0) : 0;
    bool isOn;

    public void Switch(bool on)
    {
        if (on == isOn || !OperatingSystem.IsWindows())
            return;
        isOn = on;
        Associate(window, on ? method : 0);
    }

    /// <summary>Returns the window's previous input method.</summary>
    [LibraryImport("imm32.dll", EntryPoint = "ImmAssociateContext")]
    private static partial nint Associate(nint window, nint method);
}
