using Emberway.Engine;
using Emberway.Engine.Raylib;

namespace Emberway.Pilot;

/// <summary>The real window, on a virtual screen where there is no other.</summary>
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

    /// <returns>One step and its frame, at the pace of life.</returns>
    public Action Show(IGame game)
    {
        var host = new GameHost(game, graphics, input);
        return () => host.Frame(Clock.StepLength);
    }

    /// <summary>What is to be seen now, also of a game that has run unseen so far.</summary>
    public void Photograph(string file)
    {
        graphics.BeginFrame();
        Picture.Draw(graphics);
        Png.Write(file, graphics.ReadScreen());
        graphics.EndFrame();
    }

    public void Dispose()
    {
        input.Dispose();
        graphics.Dispose();
        window.Dispose();
    }
}
