using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Pilot;

/// <summary>The real window, on a virtual screen when the machine has no other.</summary>
public sealed class Window : IDisposable
{
    readonly GameWindow window;
    readonly RaylibGraphics graphics;
    readonly RaylibInput input;

    public Window()
    {
        VirtualScreen.StartIfNeeded(640, 1000);
        window = new GameWindow("Emberway");
        graphics = new RaylibGraphics(window);
        input = new RaylibInput(window);
    }

    /// <returns>An action that runs one step and draws its frame, in real time.</returns>
    public Action Show(IGame game)
    {
        var host = new GameHost(game, graphics, input);
        return () => host.Frame(Clock.StepLength);
    }

    /// <summary>Saves a picture of the current frame, even when the game hasn't been shown before.</summary>
    public void Photograph(string file)
    {
        graphics.BeginFrame();
        Picture.Draw(graphics);
        Png.Write(file, graphics.ReadScreen());
        graphics.EndFrame();
    }

    public void Dispose()
    {
        graphics.Dispose();
        window.Dispose();
    }
}
