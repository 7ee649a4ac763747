using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// The player's input, step by step. Every press and release is seen by exactly one step, at its own place, and a release never by the same step as its
/// press, however many steps are run for a drawn frame.
/// </summary>
public static class Input
{
    static readonly Queue<InputEvent> waiting = new();
    static readonly List<Touch> touches = new(1);
    static readonly HashSet<Key> held = [];
    static readonly HashSet<Key> pressed = [];
    static readonly HashSet<Key> released = [];
    static readonly HashSet<Key> repeated = [];
    static readonly List<char> typed = [];
    static bool pointerHeld;

    /// <summary>Raised in the step in which the window gains or loses the focus.</summary>
    public static event Action<bool>? FocusChanged;

    public static event Action? CloseRequested;

    /// <summary>The current touches. The mouse is finger 0 while its left button is down, and in the step of its release.</summary>
    public static List<Touch> Touches => touches;

    public static Vector2 Pointer { get; private set; }

    public static float Scroll { get; private set; }

    /// <summary>Letters typed since the last step.</summary>
    public static IReadOnlyList<char> Typed => typed;

    public static bool IsHeld(Key key) => held.Contains(key);

    public static bool WasPressed(Key key) => pressed.Contains(key);

    public static bool WasReleased(Key key) => released.Contains(key);

    /// <summary>True when the key was pressed, or is held long enough for the system to repeat it, as text fields need it.</summary>
    public static bool WasPressedOrRepeated(Key key) => pressed.Contains(key) || repeated.Contains(key);

    /// <summary>Nobody sees this press, or its release, any more.</summary>
    public static void Use(Key key)
    {
        pressed.Remove(key);
        held.Remove(key);
    }

    public static void Feed(InputEvent item) => waiting.Enqueue(item);

    public static void BeginStep()
    {
        pressed.Clear();
        released.Clear();
        repeated.Clear();
        typed.Clear();
        Scroll = 0;
        var before = Pointer;
        TouchPhase? phase = null;
        while (waiting.TryPeek(out var next) && !MustWait(next, phase))
        {
            waiting.Dequeue();
            Take(next, ref phase);
        }
        touches.Clear();
        if (phase is null && pointerHeld)
            phase = before == Pointer ? TouchPhase.Stationary : TouchPhase.Moved;
        if (phase is { } now)
            touches.Add(new Touch(0, Pointer, now));
    }

    static bool MustWait(InputEvent next, TouchPhase? phase) =>
        next.Kind switch
        {
            InputKind.PointerPressed or InputKind.PointerReleased or InputKind.PointerMoved => phase is not null,
            InputKind.KeyReleased => pressed.Contains(next.Key),
            InputKind.KeyPressed => released.Contains(next.Key),
            _ => false,
        };

    static void Take(InputEvent item, ref TouchPhase? phase)
    {
        switch (item.Kind)
        {
            case InputKind.PointerMoved:
                Pointer = item.Position;
                break;
            case InputKind.PointerPressed:
                Pointer = item.Position;
                pointerHeld = true;
                phase = TouchPhase.Began;
                break;
            case InputKind.PointerReleased when pointerHeld:
                Pointer = item.Position;
                pointerHeld = false;
                phase = TouchPhase.Ended;
                break;
            case InputKind.Scrolled:
                Scroll += item.Position.Y;
                break;
            case InputKind.KeyPressed:
                if (held.Add(item.Key))
                    pressed.Add(item.Key);
                break;
            case InputKind.KeyReleased:
                if (held.Remove(item.Key))
                    released.Add(item.Key);
                break;
            case InputKind.KeyRepeated:
                repeated.Add(item.Key);
                break;
            case InputKind.Typed:
                typed.Add(item.Letter);
                break;
            case InputKind.FocusLost:
                LetGo(ref phase);
                FocusChanged?.Invoke(false);
                break;
            case InputKind.FocusGained:
                FocusChanged?.Invoke(true);
                break;
            case InputKind.CloseRequested:
                CloseRequested?.Invoke();
                break;
        }
    }

    /// <summary>Releases outside the window aren't reported, so everything is released when the pointer leaves it.</summary>
    static void LetGo(ref TouchPhase? phase)
    {
        if (pointerHeld)
            phase = TouchPhase.Canceled;
        pointerHeld = false;
        released.UnionWith(held);
        held.Clear();
    }

    public static void Reset()
    {
        waiting.Clear();
        touches.Clear();
        held.Clear();
        pressed.Clear();
        released.Clear();
        repeated.Clear();
        typed.Clear();
        pointerHeld = false;
        Pointer = default;
        FocusChanged = null;
        CloseRequested = null;
    }
}
