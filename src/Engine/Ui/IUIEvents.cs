using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// What the pointer and the keyboard do to an object with a collider. Every component on it that implements this is told; a
/// component declares, as public methods, only what it cares about. Distances are interface pixels.
/// </summary>
public interface IUIEvents
{
    /// <summary>True on the press. False on the release, wherever the pointer is by then, or when the object is switched off meanwhile.</summary>
    void OnPress(bool pressed) { }

    /// <summary>After the release, if the pointer has stayed on the object and close to where it was pressed.</summary>
    void OnClick() { }

    /// <summary>After the second of two quick clicks.</summary>
    void OnDoubleClick() { }

    /// <summary>Held still for a while. <see cref="UIPointer.CancelClick"/> keeps the release from being a click as well.</summary>
    void OnLongPress() { }

    void OnHover(bool over) { }

    void OnDragStart() { }

    void OnDrag(Vector2 delta) { }

    void OnDragEnd() { }

    /// <summary>The pointer has left the object that it holds.</summary>
    void OnDragOut() { }

    /// <summary>Something was dragged here and let go.</summary>
    void OnDrop(SceneObject dragged) { }

    void OnScroll(float delta) { }

    /// <summary>Gains or loses the keyboard.</summary>
    void OnSelect(bool selected) { }
}
