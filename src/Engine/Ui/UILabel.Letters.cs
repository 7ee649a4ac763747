using System.Numerics;

namespace Emberway.Engine;

/// <summary>From a text to its letters: choose the size, break the lines, place each letter.</summary>
public sealed partial class UILabel
{
    static readonly Stack<(Color? Color, float Alpha)> styles = new();

    bool arranged;
    string wrapped = "";
    Vector2 printed;
    BitmapFont? used;
    float scale = 1;

    /// <summary>Where one letter stands while it is being animated; tweens fill it in.</summary>
    internal delegate void LetterPose(int index, ref Vector2 offset, ref float size, ref float alpha);

    internal LetterPose? Pose { get; private set; }

    /// <summary>While letters are animated they are placed anew each step.</summary>
    internal void Animate(LetterPose? pose)
    {
        Pose = pose;
        Invalidate();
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
        used = Font;
        if (text == "" || used is null)
        {
            ResizeToText();
            return;
        }
        scale = FontSize == 0 ? 1 : MathF.Max(1, MathF.Round((float)FontSize / used.Size));
        Set();
        if (Overflow == UIOverflow.Shrink && LocalArea.Size is { X: > 0, Y: > 0 } room)
            ShrinkInto(room);
        ResizeToText();
    }

    void Set()
    {
        var setter = new UITextSetter(used!, LetterSpacing, Tags);
        var width = Overflow == UIOverflow.Resize ? 0 : (int)(LocalArea.Width / scale);
        wrapped = setter.Wrap(text, width);
        CutLines();
        var lines = wrapped.AsSpan().Count('\n') + 1;
        printed = new Vector2(setter.Width(wrapped), (lines - 1) * Pitch + used!.LineHeight) * scale;
    }

    int Pitch => used!.LineHeight + LineSpacing;

    void CutLines()
    {
        var most = MaxLines > 0 ? MaxLines : int.MaxValue;
        if (Overflow == UIOverflow.Clamp && LocalArea.Height > 0)
            most = Math.Min(most, Math.Max(1, (int)((LocalArea.Height / scale + LineSpacing) / Pitch)));
        var end = -1;
        while (most-- > 0)
        {
            end = wrapped.IndexOf('\n', end + 1);
            if (end < 0)
                return;
        }
        wrapped = wrapped[..end];
    }

    /// <summary>Whole multiples first, then smaller fonts; only when all of them are too large are pixels squeezed.</summary>
    void ShrinkInto(Vector2 room)
    {
        while (!Fits(room))
        {
            if (scale > 1)
                scale--;
            else if (used!.Smaller is { } smaller)
                used = smaller;
            else
                break;
            Set();
        }
        for (var tries = 0; tries < 20 && !Fits(room); tries++)
        {
            scale *= 0.95f;
            Set();
        }
    }

    bool Fits(Vector2 room) => printed.X <= room.X && printed.Y - (used!.LineHeight - used.Ascent) * scale <= room.Y;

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
        var area = LocalArea;
        var pivot = Pivot.ToVector();
        var baseline = MathF.Floor(area.Top - (area.Height - printed.Y) * (1 - pivot.Y)) - used!.Ascent * scale;
        var setter = new UITextSetter(used, LetterSpacing, Tags);
        var index = 0;
        styles.Clear();
        styles.Push((null, 1));
        foreach (var line in wrapped.AsSpan().Split('\n'))
        {
            var letters = wrapped.AsSpan()[line];
            var free = area.Width - setter.LineWidth(letters) * scale;
            var pen = MathF.Floor(area.X + free * Side(pivot.X));
            WriteLine(into, behind, letters, new Vector2(pen, baseline), ref index);
            baseline -= Pitch * scale;
        }
    }

    float Side(float pivot) => Align switch { UIAlign.Left => 0, UIAlign.Center => 0.5f, UIAlign.Right => 1, _ => pivot };

    void WriteLine(List<UIPiece> into, bool behind, ReadOnlySpan<char> line, Vector2 pen, ref int index)
    {
        for (var i = 0; i < line.Length;)
        {
            if (Tags && UIMarkup.At(line, i) is { Length: > 0 } tag)
            {
                Restyle(tag);
                i += tag.Length;
                continue;
            }
            var letter = line[i++];
            Place(into, behind, letter, pen, index++);
            pen.X += (used!.Find(letter).Advance + LetterSpacing) * scale;
        }
    }

    static void Restyle(UIMarkup.Tag tag)
    {
        var (color, alpha) = styles.Peek();
        if (!tag.Ends)
            styles.Push((tag.Color ?? color, tag.Alpha ?? alpha));
        else if (styles.Count > 1)
            styles.Pop();
    }

    void Place(List<UIPiece> into, bool behind, char code, Vector2 pen, int index)
    {
        var (growX, growY) = behind && Effect != UILabelEffect.Shadow ? ((int)EffectDistance.X, (int)EffectDistance.Y) : (0, 0);
        var letter = UILetters.Find(used!, code, growX, growY, growX + growY > 0 && Effect == UILabelEffect.Outline8);
        if (letter.Page is null)
            return;
        var (color, alpha) = styles.Peek();
        var (offset, size) = (Vector2.Zero, 1f);
        Pose?.Invoke(index, ref offset, ref size, ref alpha);
        if (behind && Effect == UILabelEffect.Shadow)
            offset += new Vector2(EffectDistance.X, -EffectDistance.Y) * scale;
        var extent = letter.Source.Size * scale;
        var place = new Rect(pen.X + letter.Left * scale, pen.Y + letter.Top * scale - extent.Y, extent.X, extent.Y);
        if (size != 1)
            place = Rect.FromCenter(place.Center, extent * size);
        place = place with { X = place.X + offset.X, Y = place.Y + offset.Y };
        var tint = behind ? EffectColor : color ?? Color.White;
        into.Add(new UIPiece(letter.Page, letter.Source, place, tint with { A = tint.A * alpha }, behind || color is not null));
    }
}
