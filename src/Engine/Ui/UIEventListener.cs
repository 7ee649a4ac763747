using System.Numerics;

namespace Emberway.Engine;

/// <summary>Passes an object's events to subscribers, for code that has no component of its own there.</summary>
public sealed class UIEventListener : Component, IUIEvents
{
    public event Action<bool>? Press;
    public event Action? Click;
    public event Action? DoubleClick;
    public event Action? LongPress;
    public event Action<bool>? Hover;
    public event Action? DragStart;
    public event Action<Vector2>? Drag;
    public event Action? DragEnd;
    public event Action? DragOut;
    public event Action<SceneObject>? Drop;
    public event Action<float>? Scroll;
    public event Action<bool>? Select;

    public Func<object?>? MeaningSource { get; set; }

    public object? Meaning => MeaningSource?.Invoke();

    public static UIEventListener On(SceneObject item) => item.GetOrAdd<UIEventListener>();

    public void OnPress(bool pressed) => Press?.Invoke(pressed);

    public void OnClick() => Click?.Invoke();

    public void OnDoubleClick() => DoubleClick?.Invoke();

    public void OnLongPress() => LongPress?.Invoke();

    public void OnHover(bool over) => Hover?.Invoke(over);

    public void OnDragStart() => DragStart?.Invoke();

    public void OnDrag(Vector2 delta) => Drag?.Invoke(delta);

    public void OnDragEnd() => DragEnd?.Invoke();

    public void OnDragOut() => DragOut?.Invoke();

    public void OnDrop(SceneObject dragged) => Drop?.Invoke(dragged);

    public void OnScroll(float delta) => Scroll?.Invoke(delta);

    public void OnSelect(bool selected) => Select?.Invoke(selected);
}
