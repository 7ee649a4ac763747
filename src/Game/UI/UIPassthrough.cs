namespace Emberway;

/// <summary>Forwards pointer events to another object and all its children.</summary>
public sealed class UIPassthrough : Component, IUIEvents
{
    public Transform? target;

    void Dispatch(Action<IUIEvents> tell)
    {
        if (!target.Exists())
            return;
        foreach (var receiver in target.Object.GetAllInChildren<Component>().OfType<IUIEvents>().ToArray())
            tell(receiver);
    }

    public void OnPress(bool pressed) => Dispatch(receiver => receiver.OnPress(pressed));

    public void OnClick() => Dispatch(static receiver => receiver.OnClick());

    public void OnHover(bool over) => Dispatch(receiver => receiver.OnHover(over));

    public void OnDoubleClick() => Dispatch(static receiver => receiver.OnDoubleClick());

    public void OnSelect(bool selected) => Dispatch(receiver => receiver.OnSelect(selected));

    public void OnDrag(Vector2 delta) => Dispatch(receiver => receiver.OnDrag(delta));

    public void OnDragEnd() => Dispatch(static receiver => receiver.OnDragEnd());

    public void OnDrop(SceneObject dragged) => Dispatch(receiver => receiver.OnDrop(dragged));

    public void OnScroll(float delta) => Dispatch(receiver => receiver.OnScroll(delta));
}
