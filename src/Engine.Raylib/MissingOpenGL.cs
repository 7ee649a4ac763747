using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Emberway.Engine.Raylib;

/// <summary>
/// Without OpenGL 3.3, which many remote desktops and virtual machines lack, the window library logs an error and then crashes. No exception can pass
/// through it, so the player is told as soon as that error is logged, and the process ends there.
/// </summary>
static unsafe class MissingOpenGL
{
    const string Reason = "No window can be opened here: the game needs OpenGL 3.3, and this screen has no driver for it.";

    /// <summary>The library's errors for no OpenGL, for one that is too old, and for one that can't draw in colour.</summary>
    static readonly string[] errors = ["Error: 65542", "Error: 65543", "Error: 65545"];

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    public static void Listen(int level, sbyte* format, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)format, (nint)values);
        Log.Warning(message);
        if (!Array.Exists(errors, message.Contains))
            return;
        Log.Error(Reason);
        SystemMessage.Show("OpenGL is missing", Reason);
        Environment.Exit(1);
    }
}
