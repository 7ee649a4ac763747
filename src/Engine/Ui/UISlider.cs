using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A value from 0 to 1: a progress bar when it has no collider, otherwise a slider that the player can drag. The widget on the same object is the
/// track; the foreground is filled up to the value, and the thumb is placed there.
/// </summary>
public class UISlider : Component, IUIEvents
{
    float amount;
    UIWidget? foreground;
    Transform? thumb;

    /// <summary>The names of the parts' objects, for templates. Without a name, "Foreground" and "Thumb" are searched below.</summary>
    public string ForegroundName { get; set; } = "";

    public string ThumbName { get; set; } = "";

    /// <summary>Runs from the bottom to the top instead of from left to right.</summary>
    public bool Vertical { get; set; }

    /// <summary>Places 0 at the other end.</summary>
    public bool Invert { get; set; }

    /// <summary>The number of evenly spaced values at which the slider stops; 0 allows all values.</summary>
    public int Stops { get; set; }

    public event Action<float>? Changed;

    /// <summary>Raised when the player has released the slider.</summary>
    public event Action? DragFinished;

    public float Value
    {
        get => amount;
        set
        {
            value = value > 0 ? MathF.Min(value, 1) : 0;
            if (Stops > 1)
                value = MathF.Round(value * (Stops - 1)) / (Stops - 1);
            if (amount == value)
                return;
            amount = value;
            PlaceParts();
            Changed?.Invoke(value);
        }
    }

    public UIWidget? Foreground
    {
        get => foreground.OrNone();
        set
        {
            foreground = value;
            PlaceParts();
        }
    }

    public Transform? Thumb
    {
        get => thumb.OrNone();
        set
        {
            thumb = value;
            PlaceParts();
        }
    }

    /// <summary>The widget along which the value runs.</summary>
    protected virtual UIWidget? Track => Object.Get<UIWidget>();

    protected override void OnEnable()
    {
        foreground ??= Part(ForegroundName, "Foreground")?.Get<UIWidget>();
        thumb ??= Part(ThumbName, "Thumb")?.Transform;
        Listen(foreground?.Object);
        Listen(thumb?.Object);
        PlaceParts();
    }

    SceneObject? Part(string name, string usual) => name != "" ? UIFind.Near(Object, name) : UIFind.Below(Transform, usual);

    /// <summary>Forwards the events of parts that have their own collider.</summary>
    protected void Listen(SceneObject? part)
    {
        if (part is null || part == Object || part.Get<BoxCollider2D>() is null || part.Get<UIEventListener>() is not null)
            return;
        var events = part.Add<UIEventListener>();
        events.Press += OnPress;
        events.Drag += OnDrag;
        events.DragEnd += OnDragEnd;
    }

    protected virtual void PlaceParts()
    {
        if (Foreground is UISprite sprite)
        {
            (sprite.Fill, sprite.FillInvert) = (Vertical ? UIFill.Vertical : UIFill.Horizontal, Invert);
            sprite.FillAmount = Value;
        }
        if (Thumb is not { } mark || Track is not { } track)
            return;
        var area = track.LocalArea;
        var along = Invert ? 1 - Value : Value;
        var place = track.Transform.TransformPoint(
            new Vector3(Vertical ? area.Center.X : area.X + area.Width * along, Vertical ? area.Y + area.Height * along : area.Center.Y, 0)
        );
        mark.Position = place;
    }

    public virtual void OnPress(bool pressed)
    {
        if (pressed)
            Follow();
    }

    public virtual void OnDrag(Vector2 delta) => Follow();

    public void OnDragEnd() => DragFinished?.Invoke();

    void Follow()
    {
        if (Track is not { } track)
            return;
        var area = track.LocalArea;
        var place = track.Transform.InverseTransformPoint(UIPointer.Position);
        var along = Vertical ? (place.Y - area.Y) / area.Height : (place.X - area.X) / area.Width;
        Value = Invert ? 1 - along : along;
    }
}
