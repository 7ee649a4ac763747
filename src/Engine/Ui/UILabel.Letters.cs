using System.Numerics;

namespace Emberway.Engine;

/// <summary>The layout of a text: choosing the size, breaking the lines and placing each letter.</summary>
public sealed partial class UILabel
{
    static readonly Stack<Color?> colors = new();
    static float markedAlpha;

    bool arranged;
    string wrapped = "";
    Vector2 printed;
    BitmapFont? used;
    float scale = 1;
    int shownLines;
    bool torn;
    bool tight;
    bool shrunk;

    /// <summary>The position, size and alpha of one letter during an animation; filled in by tweens.</summary>
    internal delegate void LetterPose(int index, ref Vector2 offset, ref float size, ref float alpha);

    internal LetterPose? Pose { get; private set; }

    /// <summary>While letters are animated, they are placed again in each step.</summary>
    internal void Animate(LetterPose? pose)
    {
        Pose = pose;
        Invalidate();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Letters that have disappeared in an animation are visible again when the label is next shown.
        if (Pose is not null && !Object.ActiveInTree)
            Animate(null);
    }

    protected override void OnResized()
    {
        if (Overflow != UIOverflow.Resize)
            arranged = false;
    }

    protected override void Settle()
    {
        if (!arranged && Overflow is UIOverflow.Resize or UIOverflow.ResizeHeight)
            Arrange();
    }

    void Arrange()
    {
        if (arranged)
            return;
        arranged = true;
        wrapped = text;
        printed = Vector2.Zero;
        (LineCount, shownLines) = (0, 0);
        used = Font;
        if (text == "" || used is null)
        {
            ResizeToText();
            return;
        }
        (scale, tight, shrunk) = (1, false, false);
        if (FontSize > 0)
            (used, scale) = used.InSize(FontSize);
        Set();
        if (Overflow == UIOverflow.Shrink && LocalArea.Size is { X: > 0, Y: > 0 } room)
            ShrinkInto(room);
        ResizeToText();
    }

    void Set()
    {
        var setter = new UITextSetter(used!, LetterSpacing, Tags);
        var width = Overflow == UIOverflow.Resize ? 0 : (int)(LocalArea.Width / scale);
        wrapped = setter.Wrap(text, width, out torn);
        LineCount = wrapped.AsSpan().Count('\n') + 1;
        shownLines = MaxLines > 0 ? Math.Min(MaxLines, LineCount) : LineCount;
        if (Overflow == UIOverflow.Clamp && LocalArea.Height > 0)
            shownLines = Math.Min(shownLines, Math.Max(1, (int)((LocalArea.Height / scale + LineSpacing) / Pitch)));
        printed = new Vector2(setter.Width(wrapped), (shownLines - 1) * Pitch + used!.LineHeight) * scale;
    }

    int Pitch => used!.LineHeight + LineSpacing - (tight ? 1 : 0);

    /// <summary>Tries closer lines first, then a smaller scale, then smaller fonts; only as a last resort are the pixels squeezed.</summary>
    void ShrinkInto(Vector2 room)
    {
        var (asked, askedScale) = (used, scale);
        while (!Fits(room))
        {
            if (!tight)
                tight = true;
            else if (scale > 1)
                (scale, tight) = (scale - 1, false);
            else if (used!.Smaller is { } smaller)
                (used, tight) = (smaller, false);
            else
                break;
            Set();
        }
        for (var tries = 0; tries < 20 && !Fits(room); tries++)
        {
            scale *= 0.95f;
            Set();
        }
        shrunk = used != asked || scale != askedScale;
    }

    bool Fits(Vector2 room) => !torn && printed.X <= room.X && InkHeight <= room.Y;

    /// <summary>The height from the top of the first line's capitals to the last baseline.</summary>
    float InkHeight => ((shownLines - 1) * Pitch + used!.CapHeight) * scale;

    /// <summary>The left end of the baseline in front of a letter, by its index in the original text; the text's length gives the end.</summary>
    internal Vector2 PlaceOf(int index)
    {
        Arrange();
        var place = LineStart("", 0);
        WalkLetters(
            (at, pen) =>
            {
                if (at <= index)
                    place = pen;
            }
        );
        return place;
    }

    /// <summary>The index of the gap between letters that is nearest to a position on the label.</summary>
    internal int IndexAt(Vector2 place)
    {
        Arrange();
        var (best, distance) = (0, float.MaxValue);
        WalkLetters(
            (at, pen) =>
            {
                // The distance to the line counts much more than the distance to the letter, so that the right line is chosen first.
                var away = MathF.Abs(pen.X - place.X) + 100 * MathF.Max(0, MathF.Abs(pen.Y + used!.Ascent * scale / 2 - place.Y) - Pitch * scale / 2);
                if (away < distance)
                    (best, distance) = (at, away);
            }
        );
        return best;
    }

    void WalkLetters(Action<int, Vector2> visit)
    {
        if (used is null || wrapped == "")
            return;
        var (at, row) = (0, -FirstLine);
        foreach (var line in wrapped.Split('\n'))
        {
            var pen = LineStart(line, row++);
            foreach (var letter in line)
            {
                visit(at++, pen);
                pen.X += (used.Find(letter).Advance + LetterSpacing) * scale;
            }
            visit(at, pen);
            // When a line breaks at a space or a line break, that character isn't shown.
            if (at < text.Length && text[at] is ' ' or '\n')
                at++;
        }
    }

    /// <summary>The height of a line's letters, for carets.</summary>
    internal int LetterHeight => (int)((used ?? Font)!.Ascent * scale);

    void ResizeToText()
    {
        if (Overflow == UIOverflow.Resize)
            Resize((int)printed.X, (int)printed.Y);
        else if (Overflow == UIOverflow.ResizeHeight)
            Resize((int)LocalArea.Width, (int)printed.Y);
    }

    protected override void Build(List<UIPiece> into)
    {
        Arrange();
        if (wrapped == "" || used is null)
            return;
        if (Effect != UILabelEffect.None)
            Write(into, true);
        Write(into, false);
    }

    void Write(List<UIPiece> into, bool behind)
    {
        var (index, row) = (0, -FirstLine);
        colors.Clear();
        colors.Push(null);
        markedAlpha = 1;
        foreach (var line in wrapped.AsSpan().Split('\n'))
        {
            var letters = wrapped.AsSpan()[line];
            WriteLine(into, behind, letters, LineStart(letters, row), ref index, row >= 0 && row < shownLines);
            row++;
        }
    }

    /// <summary>The pen's position at the beginning of a line, on its baseline.</summary>
    Vector2 LineStart(ReadOnlySpan<char> letters, int row)
    {
        var area = LocalArea;
        var pivot = Pivot.ToVector();
        var baseline = pivot.Y switch
        {
            1 => area.Top - used!.Ascent * scale,
            0 => area.Y + printed.Y - used!.Ascent * scale,
            _ => area.Center.Y + InkHeight / 2 - used!.CapHeight * scale,
        };
        var free = area.Width - new UITextSetter(used, LetterSpacing, Tags).LineWidth(letters) * scale;
        return new Vector2(MathF.Floor(area.X + free * Side(pivot.X)), MathF.Floor(baseline) - row * Pitch * scale);
    }

    float Side(float pivot) =>
        Align switch
        {
            UIAlign.Left => 0,
            UIAlign.Center => 0.5f,
            UIAlign.Right => 1,
            _ => pivot,
        };

    void WriteLine(List<UIPiece> into, bool behind, ReadOnlySpan<char> line, Vector2 pen, ref int index, bool seen)
    {
        for (var i = 0; i < line.Length; )
        {
            if (Tags && UIMarkup.At(line, i) is { Length: > 0 } tag)
            {
                Restyle(tag);
                i += tag.Length;
                continue;
            }
            var letter = line[i++];
            if (seen)
                Place(into, behind, letter, pen, index);
            index++;
            pen.X += (used!.Find(letter).Advance + LetterSpacing) * scale;
        }
    }

    static void Restyle(UIMarkup.Tag tag)
    {
        markedAlpha = tag.Alpha ?? markedAlpha;
        if (tag.Color is { } color)
            colors.Push(color);
        else if (tag.Ends && colors.Count > 1)
            colors.Pop();
    }

    void Place(List<UIPiece> into, bool behind, char code, Vector2 pen, int index)
    {
        var (growX, growY) = behind && Effect != UILabelEffect.Shadow ? ((int)EffectDistance.X, (int)EffectDistance.Y) : (0, 0);
        var letter = UILetters.Find(used!, code, growX, growY, Effect == UILabelEffect.Outline8);
        if (letter.Picture is not { } picture)
            return;
        var (color, alpha) = (colors.Peek(), markedAlpha);
        var (offset, size) = (Vector2.Zero, 1f);
        Pose?.Invoke(index, ref offset, ref size, ref alpha);
        if (behind && Effect == UILabelEffect.Shadow)
            offset += new Vector2(EffectDistance.X, -EffectDistance.Y) * scale;
        var extent = new Vector2(picture.Width, picture.Height) * scale;
        var place = new Rect(pen.X + letter.Left * scale, pen.Y + letter.Top * scale - extent.Y, extent.X, extent.Y);
        if (size != 1)
            place = Rect.FromCenter(place.Center, extent * size);
        place = place with { X = place.X + offset.X, Y = place.Y + offset.Y };
        var tint = behind ? EffectColor : color ?? Color.White;
        into.Add(new UIPiece(picture, new Rect(0, 0, picture.Width, picture.Height), place, tint with { A = tint.A * alpha }, behind || color is not null));
    }
}
