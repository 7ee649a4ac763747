namespace Emberway.Engine;

/// <summary>
/// Makes the objects that the camera on the same object shows react to the pointer. Only one is used at a time: the one activated last.
/// </summary>
public sealed class UICamera : Component
{
    static readonly List<UICamera> active = [];

    public static UICamera? Current => active.Count > 0 ? active[^1] : null;

    public Camera? Camera => Object.Get<Camera>();

    /// <summary>How far the pointer can move between press and release of a click, in interface pixels.</summary>
    public float ClickThreshold { get; set; } = 4;

    /// <summary>How far the pointer must move to start a drag.</summary>
    public float DragThreshold { get; set; } = 4;

    /// <summary>Seconds until a press counts as a long press.</summary>
    public float LongPressTime { get; set; } = 0.5f;

    /// <summary>The longest time between the two clicks of a double click, in seconds.</summary>
    public float DoubleClickTime { get; set; } = 0.3f;

    /// <summary>The object layers that receive events.</summary>
    public int EventMask { get; set; } = 1 << Layer.Interface;

    protected override void OnEnable() => active.Add(this);

    protected override void OnDisable() => active.Remove(this);

    internal static void Reset() => active.Clear();
}
