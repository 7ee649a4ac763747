using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Pointer and keyboard events of an object with a collider. Every component on the object that implements this receives them; a component only
/// declares, as public methods, the events it needs. Distances are interface pixels.
/// </summary>
public interface IUIEvents
{
    /// <summary>
    /// What a click does, for players who tap on and on at one place: objects with equal meanings are the same to them, anything else is new and answers
    /// after a pause. Null for what may be clicked by accident.
    /// </summary>
    object? Meaning => null;

    /// <summary>
    /// The clock's time at which the object came into sight, if taps that go on from the world behind it must not click it. Null for what answers them at
    /// once.
    /// </summary>
    double? ShownSince => null;

    /// <summary>
    /// Called with true on the press, and with false on the release, wherever the pointer is by then, or when the object is deactivated meanwhile.
    /// </summary>
    void OnPress(bool pressed) { }

    /// <summary>Called after the release, if the pointer has stayed on the object and close to where it was pressed.</summary>
    void OnClick() { }

    /// <summary>Called after the second of two quick clicks.</summary>
    void OnDoubleClick() { }

    /// <summary>
    /// Called when the pointer has been held still for a while. <see cref="UIPointer.CancelClick"/> prevents the release from being a click as well.
    /// </summary>
    void OnLongPress() { }

    void OnHover(bool over) { }

    void OnDragStart() { }

    /// <summary>Called at each step of a drag, also while the pointer rests.</summary>
    void OnDrag(Vector2 delta) { }

    void OnDragEnd() { }

    /// <summary>Called when the pointer has left the pressed object.</summary>
    void OnDragOut() { }

    /// <summary>Called when another object was dragged here and released.</summary>
    void OnDrop(SceneObject dragged) { }

    void OnScroll(float delta) { }

    /// <summary>Called when the object gains or loses the keyboard focus.</summary>
    void OnSelect(bool selected) { }
}
