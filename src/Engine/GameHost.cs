namespace Emberway.Engine;

/// <summary>Runs a game on a back end: for each drawn frame it reads the input, steps the game and draws it.</summary>
public sealed class GameHost(IGame game, IGraphics graphics, IInputDevice input)
{
    readonly List<InputEvent> events = [];

    public GameLoop Loop { get; } = new(game);

    /// <param name="seconds">Time since the last frame.</param>
    public void Frame(double seconds)
    {
        events.Clear();
        input.Collect(events);
        foreach (var item in events)
            Input.Feed(item);
        Loop.Advance(seconds);
        graphics.BeginFrame();
        Picture.Draw(graphics);
        graphics.EndFrame();
    }
}
