using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Plays a game without a window, graphics card or sound device, as fast as the machine can. All clocks follow the game's steps, so the same script
/// always gives the same run. Positions are interface pixels from the middle of the screen, y up.
/// </summary>
public sealed class ScriptedGame
{
    /// <summary>How long a finger stays on a button; shorter taps would be unrealistic.</summary>
    const int TapSteps = 3;

    readonly Action step;

    public ScriptedGame(IGame game, DateTime? start = null)
    {
        step = new GameLoop(game).Step;
        Clock.FollowSteps(start ?? new DateTime(2024, 5, 1, 12, 0, 0, DateTimeKind.Utc));
    }

    /// <summary>For a game that is run by other code, such as a window: each step is one frame of that window.</summary>
    public ScriptedGame(Action step) => this.step = step;

    public void Step(int count = 1)
    {
        for (var i = 0; i < count; i++)
            step();
    }

    public void Wait(float seconds) => Step((int)MathF.Round(seconds / Clock.StepLength));

    /// <summary>Steps until the condition holds; returns false when it doesn't within that time.</summary>
    public bool WaitUntil(Func<bool> holds, float seconds = 10)
    {
        for (var left = (int)MathF.Round(seconds / Clock.StepLength); left > 0; left--)
        {
            if (holds())
                return true;
            step();
        }
        return holds();
    }

    public void Press(Vector2 place) => Point(InputKind.PointerPressed, place);

    public void Move(Vector2 place) => Point(InputKind.PointerMoved, place);

    public void Release(Vector2 place) => Point(InputKind.PointerReleased, place);

    void Point(InputKind kind, Vector2 place)
    {
        var scale = (float)Screen.Height / Screen.ArtHeight;
        Input.Feed(new InputEvent(kind, (place + new Vector2(Screen.ArtWidth, Screen.ArtHeight) / 2) * scale));
        Step();
    }

    public void Tap(Vector2 place)
    {
        Press(place);
        Step(TapSteps);
        Release(place);
    }

    /// <summary>Taps the middle of an object, through the camera that shows it, as soon as a player would have seen it.</summary>
    public void Tap(SceneObject item)
    {
        var layer = 1 << item.Layer;
        var camera = Camera.Active.Where(camera => camera.Target is null && (camera.Mask & layer) != 0).MaxBy(camera => camera.Depth)
            ?? throw new InvalidOperationException($"No camera shows {item.Name}");
        var seen = camera.WorldToViewport(item.Get<Collider2D>()?.Bounds.Center ?? item.Transform.Position);
        var place = (seen - new Vector2(0.5f)) * new Vector2(Screen.ArtWidth, Screen.ArtHeight);
        while (TapSeries.IsUnseen(item, place) || WorldTaps.IsUnseen(item))
            Step();
        Tap(place);
    }

    public void Drag(Vector2 from, Vector2 to, int steps = 12)
    {
        Press(from);
        for (var i = 1; i <= steps; i++)
            Move(Vector2.Lerp(from, to, (float)i / steps));
        Release(to);
    }

    public void Tap(Key key)
    {
        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: key));
        Step(TapSteps);
        Input.Feed(new InputEvent(InputKind.KeyReleased, Key: key));
        Step();
    }

    public void Type(string text)
    {
        foreach (var letter in text)
            Input.Feed(new InputEvent(InputKind.Typed, Letter: letter));
        Step();
    }
}
