/*
 * Lets one field at a time hold the keyboard focus in the static Current and edits its text.
 * OnEnable finds the label and may take its text as the start value. OnSelect takes or gives up
 * the focus, and the press, drag and double-click handlers set the caret and the selection's other
 * end, from. Advance then applies the keys while the field is Current. Typing and erasing meet in
 * Write, while other code sets Value; both store the text, keep the caret within it, call Show and
 * then raise Changed.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A text field, in which the player can type after clicking it. It shows its text on the label named by <see cref="LabelName"/>, or on the first one
/// below.
/// </summary>
public sealed class UIInput : UIMotion, IUIEvents
{
    string value = "";
    UILabel? label;

    public string LabelName { get; set; } = "";

    public UILabel? Label
    {
        get => label.OrNone();
        set => label = value;
    }

    /// <summary>The maximum number of letters; 0 means no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Called for each typed letter, with the text and the insert position; returns the letter to insert, or '\0' to refuse it.</summary>
    public Func<string, int, char, char>? Validate { get; set; }

    public event Action? Changed;

    /// <summary>Raised when Enter was pressed.</summary>
    public event Action? Submitted;

    /// <summary>The field that has the keyboard focus; meanwhile letters have no other function.</summary>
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
            // A shorter text could leave the caret beyond its end, so it is limited before Show
            // measures its place: a caret at 5 moves to 3 for "abc". This also drops the
            // selection.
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
        // A player's text may look like markup, but is never treated as such.
        shown.Tags = false;
        // Without a value of its own, the field starts with the label's text; Changed isn't raised
        // for that.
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
        // Losing the focus clears Current only if this field still holds it, so another field that
        // has already taken over keeps it.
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
        // Only the caret moves, while from stays where the press put it: pressing at 5 and
        // dragging to 2 selects the range 2 to 5.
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
        // IndexAt expects a position in the label's own pixels, so the pointer's position is
        // converted first.
        var place = shown.Transform.InverseTransformPoint(UIPointer.Position);
        return shown.IndexAt(new Vector2(place.X, place.Y));
    }

    /// <summary>Takes the keyboard focus away from the current field; returns true if there was one.</summary>
    internal static bool StopWriting()
    {
        if (Current is null)
            return false;
        UIPointer.Select(null);
        return true;
    }

    internal static void ForgetCurrent() => Current = null;

    // Keys, caret and selection.

    const float Blink = 0.5f;

    int caret;
    int from;
    float sinceMove;
    UITexture? mark;
    UITexture? selection;

    (int Start, int End) Selected => (Math.Min(caret, from), Math.Max(caret, from));

    protected override void Advance(float dt)
    {
        if (Current != this)
            return;
        sinceMove += Clock.UnscaledDelta;
        // The caret is shown for the first half of each full second: at 0.7 it is hidden, at 1.2
        // visible again.
        if (mark is not null)
            mark.Enabled = sinceMove % (2 * Blink) < Blink;
        for (var i = 0; i < Input.Typed.Count; i++)
            Type(Input.Typed[i]);
        if (Input.WasPressedOrRepeated(Key.Backspace))
            Erase(-1);
        if (Input.WasPressedOrRepeated(Key.Delete))
            Erase(1);
        if (Input.WasPressedOrRepeated(Key.Left))
            MoveTo(from != caret ? Selected.Start : caret - 1);
        if (Input.WasPressedOrRepeated(Key.Right))
            MoveTo(from != caret ? Selected.End : caret + 1);
        if (Input.WasPressed(Key.Home))
            MoveTo(0);
        if (Input.WasPressed(Key.End))
            MoveTo(value.Length);
        if (!Input.WasPressed(Key.Enter))
            return;
        // The focus is given up before Submitted is raised, so a handler can select another field
        // without losing it again here.
        UIPointer.Select(null);
        Submitted?.Invoke();
    }

    void Type(char letter)
    {
        var (start, end) = Selected;
        // Selected letters are about to be replaced and don't count: with a limit of 5, "abcde"
        // takes a letter only when something is selected.
        if (char.IsControl(letter) || MaxLength > 0 && value.Length - (end - start) >= MaxLength)
            return;
        var rest = value.Remove(start, end - start);
        if (Validate is { } validate)
            letter = validate(rest, start, letter);
        if (letter != '\0')
            Write(rest.Insert(start, letter.ToString()), start + 1);
    }

    void Erase(int direction)
    {
        var (start, end) = Selected;
        // Without a selection, one neighbouring letter is taken: in "abc" with the caret at 1,
        // Backspace leaves "bc" and Delete leaves "ac".
        if (start == end)
            (start, end) = direction < 0 ? (Math.Max(start - 1, 0), end) : (start, Math.Min(end + 1, value.Length));
        if (end > start)
            Write(value.Remove(start, end - start), start);
    }

    void Write(string text, int place)
    {
        // Sets the field directly, because the Value setter would raise Changed before the caret
        // is in its new place.
        value = text;
        MoveTo(place);
        Changed?.Invoke();
    }

    void MoveTo(int place)
    {
        caret = from = Math.Clamp(place, 0, value.Length);
        Show();
    }

    void Show()
    {
        if (Label is not { } shown)
            return;
        shown.Text = value;
        sinceMove = 0;
        var writing = Current == this;
        // The marks are created when the field first gets the focus; later they are only switched
        // on and off.
        if (!writing && mark is null)
            return;
        mark ??= MakeMark(shown, "Caret", shown.Depth + 1);
        selection ??= MakeMark(shown, "Selection", shown.Depth - 1);
        mark.Object.SetActive(writing);
        selection.Object.SetActive(writing && from != caret);
        var (start, end) = Selected;
        // PlaceOf measures the label's current text, so this has to follow the assignment of Text.
        var (first, last) = (shown.PlaceOf(start), shown.PlaceOf(end));
        mark.Transform.LocalPosition = new(shown.PlaceOf(caret), 0);
        mark.SetSize(1, shown.LetterHeight);
        selection.Transform.LocalPosition = new(first, 0);
        selection.SetSize((int)(last.X - first.X), shown.LetterHeight);
        selection.Alpha = 0.4f;
    }

    static UITexture MakeMark(UILabel label, string name, int depth)
    {
        // As a child of the label, the mark can use the positions from PlaceOf directly; its
        // bottom left pivot puts it on the baseline.
        var made = new SceneObject(name, label.Transform).Add<UITexture>();
        (made.Texture, made.Pivot, made.Depth, made.Color) = (Texture.White, UIPivot.BottomLeft, depth, label.Color);
        return made;
    }
}
