/*
 * Turns keyboard input into edits of a text field and draws its caret and selection. Advance works
 * only while the field is Current, handing typed letters to Type and key presses to Erase or
 * MoveTo. Accepted edits go through Write, which stores the text, moves the caret and then raises
 * Changed. Edits and moves end in Show, which updates the label and places the two marks on it.
 * The fields caret and from are indexes of gaps between letters, equal when nothing is selected.
 */
namespace Emberway.Engine;

/// <summary>Keys, caret and selection.</summary>
public sealed partial class UIInput
{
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
        if (mark is not null)
            mark.Enabled = sinceMove % (2 * Blink) < Blink;
        for (var i = 0; i < Input.Typed.Count; i++)
            Type(Input.Typed[i]);
        if (Input.WasPressedOrRepeated(Key.Backspace))
            Erase(-1);
        if (Input.WasPressedOrRepeated(Key.Delete))
            Erase(1);
        // With a selection, the arrows only collapse it: from 1 and caret 4 give 1 on Left and 4
        // on Right.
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
        UIPointer.Select(null);
        Submitted?.Invoke();
    }

    void Type(char letter)
    {
        var (start, end) = Selected;
        if (char.IsControl(letter) || MaxLength > 0 && value.Length - (end - start) >= MaxLength)
            return;
        var rest = value.Remove(start, end - start);
        if (Validate is { } validate)
            letter = validate(rest, start, letter);
        // A refused letter leaves value untouched, so the selection it would have replaced
        // survives.
        if (letter != '\0')
            Write(rest.Insert(start, letter.ToString()), start + 1);
    }

    void Erase(int direction)
    {
        var (start, end) = Selected;
        if (start == end)
            (start, end) = direction < 0 ? (Math.Max(start - 1, 0), end) : (start, Math.Min(end + 1, value.Length));
        // At either end of the text the range can stay empty; then nothing is written and Changed
        // isn't raised.
        if (end > start)
            Write(value.Remove(start, end - start), start);
    }

    void Write(string text, int place)
    {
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
        // Restarting the blink keeps the caret visible right after a move or an edit.
        sinceMove = 0;
        var writing = Current == this;
        if (!writing && mark is null)
            return;
        mark ??= MakeMark(shown, "Caret", shown.Depth + 1);
        selection ??= MakeMark(shown, "Selection", shown.Depth - 1);
        mark.Object.SetActive(writing);
        selection.Object.SetActive(writing && from != caret);
        var (start, end) = Selected;
        var (first, last) = (shown.PlaceOf(start), shown.PlaceOf(end));
        mark.Transform.LocalPosition = new(shown.PlaceOf(caret), 0);
        mark.SetSize(1, shown.LetterHeight);
        selection.Transform.LocalPosition = new(first, 0);
        selection.SetSize((int)(last.X - first.X), shown.LetterHeight);
        selection.Alpha = 0.4f;
    }

    static UITexture MakeMark(UILabel label, string name, int depth)
    {
        var made = new SceneObject(name, label.Transform).Add<UITexture>();
        (made.Texture, made.Pivot, made.Depth, made.Color) = (Texture.White, UIPivot.BottomLeft, depth, label.Color);
        return made;
    }
}
