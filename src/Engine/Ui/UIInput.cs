using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A field that the player writes in once it has been clicked. It shows its text on the label named by <see cref="LabelName"/>,
/// or on the first one below.
/// </summary>
public sealed partial class UIInput : UIMotion, IUIEvents
{
    string value = "";
    UILabel? label;

    public string LabelName { get; set; } = "";

    public UILabel? Label { get => label.OrNone(); set => label = value; }

    /// <summary>Letters that fit; 0 is no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Asked for each typed letter, with the text and the place it goes to; gives the letter to take, or '\0' to refuse it.</summary>
    public Func<string, int, char, char>? Validate { get; set; }

    public event Action? Changed;

    /// <summary>Enter was pressed.</summary>
    public event Action? Submitted;

    /// <summary>The field that has the keyboard; its letters mean nothing else meanwhile.</summary>
    public static UIInput? Current { get; private set; }

    public string Value
    {
        get => value;
        set
        {
            value ??= "";
            if (this.value == value)
                return;
            this.value = value;
            caret = from = Math.Min(caret, value.Length);
            Show();
            Changed?.Invoke();
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        label ??= LabelName != "" ? UIFind.Near(Object, LabelName)?.Get<UILabel>() : Object.GetInChildren<UILabel>(true);
        if (Label is not { } shown)
            return;
        // What players write may look like a mark, but never is one.
        shown.Tags = false;
        if (value == "")
            value = shown.Text;
        Show();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (Current == this)
            UIPointer.Select(null);
    }

    public void OnSelect(bool selected)
    {
        if (selected)
            Current = this;
        else if (Current == this)
            Current = null;
        caret = from = value.Length;
        Show();
    }

    public void OnPress(bool pressed)
    {
        if (pressed)
            caret = from = LetterUnderPointer();
        Show();
    }

    public void OnDrag(Vector2 delta)
    {
        caret = LetterUnderPointer();
        Show();
    }

    public void OnDoubleClick()
    {
        (from, caret) = (0, value.Length);
        Show();
    }

    int LetterUnderPointer()
    {
        if (Label is not { } shown)
            return value.Length;
        var place = shown.Transform.InverseTransformPoint(UIPointer.Position);
        return shown.IndexAt(new Vector2(place.X, place.Y));
    }

    /// <summary>Takes the keyboard away from whatever field has it; says whether one had.</summary>
    internal static bool StopWriting()
    {
        if (Current is null)
            return false;
        UIPointer.Select(null);
        return true;
    }

    internal static void ForgetCurrent() => Current = null;
}
