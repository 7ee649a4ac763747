using System.Numerics;
using Raylib_cs;
using Window = Raylib_cs.Raylib;

namespace Emberway.Engine.Raylib;

/// <summary>Mouse, keys and window events, in the order in which a step needs them.</summary>
public sealed class RaylibInput(GameWindow window) : IInputDevice, IDisposable
{
    readonly HashSet<Key> held = [];
    readonly ClickCounter clicks = ClickCounter.Create();
    readonly InputMethod inputMethod = GameWindow.CreateInputMethod();

    /// <summary>The number of presses that have been made by now, and of those that were passed on.</summary>
    int made,
        told;
    Vector2 pointer;
    bool focused = true;

    public void Collect(List<InputEvent> events)
    {
        window.Measure();
        CollectPointer(events);
        CollectKeys(events);
        inputMethod.Switch(on: UIInput.Current is not null);
        for (var letter = Window.GetCharPressed(); letter != 0; letter = Window.GetCharPressed())
        {
            foreach (var part in char.ConvertFromUtf32(letter))
                events.Add(new InputEvent(InputKind.Typed, Letter: part));
        }
        if (Window.IsWindowFocused() != focused)
        {
            focused = !focused;
            events.Add(new InputEvent(focused ? InputKind.FocusGained : InputKind.FocusLost));
        }
        if (Window.WindowShouldClose())
            events.Add(new InputEvent(InputKind.CloseRequested));
    }

    void CollectPointer(List<InputEvent> events)
    {
        var place = window.ToPicture(Window.GetMousePosition());
        if (place != pointer)
            events.Add(new InputEvent(InputKind.PointerMoved, pointer = place));
        CollectClicks(events, place);
        var wheel = Window.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
            events.Add(new InputEvent(InputKind.Scrolled, wheel));
    }

    void CollectClicks(List<InputEvent> events, Vector2 place)
    {
        if (Window.IsMouseButtonReleased(MouseButton.Left))
            events.Add(new InputEvent(InputKind.PointerReleased, place));
        // Clicks outside the game's area of the window are ignored.
        if (!focused || !Window.IsCursorOnScreen())
            told = made;
        if (Window.IsMouseButtonPressed(MouseButton.Left))
        {
            events.Add(new InputEvent(InputKind.PointerPressed, place));
            told++;
        }
        for (; told < made && !Window.IsMouseButtonDown(MouseButton.Left); told++)
        {
            events.Add(new InputEvent(InputKind.PointerPressed, place));
            events.Add(new InputEvent(InputKind.PointerReleased, place));
        }
        made = clicks.Read();
    }

    void CollectKeys(List<InputEvent> events)
    {
        for (var code = Window.GetKeyPressed(); code != 0; code = Window.GetKeyPressed())
        {
            if (Keys.From((KeyboardKey)code) is not { } key)
                continue;
            // The key was pressed twice since the last frame, so it must have been released in between.
            if (!held.Add(key))
                events.Add(new InputEvent(InputKind.KeyReleased, Key: key));
            events.Add(new InputEvent(InputKind.KeyPressed, Key: key));
        }
        foreach (var key in held)
        {
            var code = Keys.To(key);
            if (Window.IsKeyPressedRepeat(code))
                events.Add(new InputEvent(InputKind.KeyRepeated, Key: key));
            if (Window.IsKeyDown(code))
                continue;
            events.Add(new InputEvent(InputKind.KeyReleased, Key: key));
            held.Remove(key);
        }
    }

    public void Dispose() => clicks.Dispose();
}
