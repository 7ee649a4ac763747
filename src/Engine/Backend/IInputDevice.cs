using System.Numerics;

namespace Emberway.Engine;

/// <summary>Returns the input events since the last call, in order, once a drawn frame.</summary>
public interface IInputDevice
{
    void Collect(List<InputEvent> events);
}

public enum InputKind
{
    PointerMoved,
    PointerPressed,
    PointerReleased,
    Scrolled,
    KeyPressed,
    KeyReleased,
    KeyRepeated,
    Typed,
    FocusLost,
    FocusGained,
    CloseRequested,
}

/// <param name="Position">For pointer events: pixels of the screen from its lower left corner. For scrolling: the amount.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, Key Key = Key.None, char Letter = '\0');
