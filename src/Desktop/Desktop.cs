using System.Runtime.InteropServices;
using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway;

/// <summary>Connects the game to the window, the graphics card, the sound device and the input, and runs it until the window is closed.</summary>
static class Desktop
{
    public static void Run(GameWindow window)
    {
        using var graphics = new RaylibGraphics(window);
        using var sound = RaylibSound.Open();
        if (sound is not null)
            SoundSource.Device = sound.Mixer;
        var input = new RaylibInput(window);
        var host = new GameHost(Launcher.Start(teach: true), graphics, input);
        ErrorReports.Watch();
        GameContent.Check();
        if (Resources.TryFind("Textures/window_icon.png", out var icon))
            GameWindow.SetIcon(icon);
        var open = true;
        // The game also has to save when the user logs out or presses Ctrl+C.
        using var ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        window.Run(host, () => open && !Launcher.Leaving);
        Launcher.Quit();

        void Close(PosixSignalContext signal)
        {
            signal.Cancel = true;
            open = false;
        }
    }
}
