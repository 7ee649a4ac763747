namespace Emberway.Engine;

/// <summary>Lets the pointer act on what the camera beside it shows. One at a time; the last one switched on counts.</summary>
public sealed class UICamera : Component
{
    static readonly List<UICamera> active = [];

    public static UICamera? Current => active.Count > 0 ? active[^1] : null;

    public Camera? Camera => Object.Get<Camera>();

    /// <summary>How far the pointer may stray between press and release of a click, in interface pixels.</summary>
    public float ClickThreshold { get; set; } = 4;

    /// <summary>How far it must move until it drags.</summary>
    public float DragThreshold { get; set; } = 4;

    /// <summary>Seconds until a press becomes a long one.</summary>
    public float LongPressTime { get; set; } = 0.5f;

    /// <summary>The longest gap between two clicks that are a double click.</summary>
    public float DoubleClickTime { get; set; } = 0.3f;

    /// <summary>The object layers that answer.</summary>
    public int EventMask { get; set; } = 1 << Layer.Interface;

    protected override void OnEnable() => active.Add(this);

    protected override void OnDisable() => active.Remove(this);

    internal static void Reset() => active.Clear();
}
