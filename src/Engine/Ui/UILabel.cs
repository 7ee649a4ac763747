using System.Numerics;
using System.Runtime.CompilerServices;

namespace Emberway.Engine;

/// <summary>Text in pixel letters, with colour marks, line breaks and an outline or a shadow.</summary>
public sealed partial class UILabel : UIWidget
{
    const string CommonFont = "Fonts/text";
    const float LeastLegibleScale = 0.8f;

    string text = "";
    BitmapFont? font;
    int fontSize;
    int letterSpacing;
    int lineSpacing;
    int maxLines;
    int firstLine;
    int lineCount;
    UIAlign align;
    UIOverflow? overflow;
    bool tags = true;
    UILabelEffect effect;
    Color effectColor = Color.Black;
    Vector2 effectDistance = Vector2.One;

    public string Text
    {
        get => text;
        set => Change(ref text, value ?? "");
    }

    /// <summary>Sets the text without making a string unless it differs.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (!value.SequenceEqual(text))
            Text = value.ToString();
    }

    /// <summary>For what is shown anew at every step: <c>SetText($"{gold}")</c> makes a string only when the text has changed.</summary>
    public void SetText(ref DefaultInterpolatedStringHandler value)
    {
        SetText(value.Text);
        value.Clear();
    }

    public BitmapFont? Font
    {
        get => font ?? Resources.Load<BitmapFont>(CommonFont);
        set => Change(ref font, value);
    }

    /// <summary>Takes the letters nearest to that size; 0 is the font's own.</summary>
    public int FontSize
    {
        get => fontSize;
        set => Change(ref fontSize, value);
    }

    /// <summary>Additional pixels between letters.</summary>
    public int LetterSpacing
    {
        get => letterSpacing;
        set => Change(ref letterSpacing, value);
    }

    /// <summary>Additional pixels between lines.</summary>
    public int LineSpacing
    {
        get => lineSpacing;
        set => Change(ref lineSpacing, value);
    }

    /// <summary>Lines beyond that many are left out; 0 shows all.</summary>
    public int MaxLines
    {
        get => maxLines;
        set => Change(ref maxLines, value);
    }

    /// <summary>Lines before that one are out of sight; text lists scroll with it.</summary>
    public int FirstLine
    {
        get => firstLine;
        set => Restyle(ref firstLine, value);
    }

    /// <summary>Lines of the whole text, shown or not.</summary>
    public int LineCount
    {
        get
        {
            Arrange();
            return lineCount;
        }
        private set => lineCount = value;
    }

    /// <summary>Lines that can be seen at once.</summary>
    public int ShownLines
    {
        get
        {
            Arrange();
            return shownLines;
        }
    }

    /// <summary>Auto follows the pivot: a label held at its left writes from the left.</summary>
    public UIAlign Align
    {
        get => align;
        set => Change(ref align, value);
    }

    /// <summary>What happens to text that needs more room. A label without a size of its own grows with its text, others shrink it.</summary>
    public UIOverflow Overflow
    {
        get => overflow ?? (Sized ? UIOverflow.Shrink : UIOverflow.Resize);
        set => Change(ref overflow, value);
    }

    /// <summary>Whether marks such as "[ff0000]" mean colours. Off for what players have written.</summary>
    public bool Tags
    {
        get => tags;
        set => Change(ref tags, value);
    }

    public UILabelEffect Effect
    {
        get => effect;
        set => Restyle(ref effect, value);
    }

    public Color EffectColor
    {
        get => effectColor;
        set => Restyle(ref effectColor, value);
    }

    /// <summary>How far the outline or shadow reaches, in whole pixels to the right and down.</summary>
    public Vector2 EffectDistance
    {
        get => effectDistance;
        set => Restyle(ref effectDistance, value);
    }

    /// <summary>An outline to all eight sides in that colour, in one word for templates.</summary>
    public Color Outline
    {
        set => (Effect, EffectColor) = (UILabelEffect.Outline8, value);
    }

    /// <summary>A shadow in that colour, in one word for templates.</summary>
    public Color Shadow
    {
        set => (Effect, EffectColor) = (UILabelEffect.Shadow, value);
    }

    /// <summary>The text as it is shown, with the line breaks that its width asked for.</summary>
    public string WrappedText
    {
        get
        {
            Arrange();
            return wrapped;
        }
    }

    /// <summary>The size of what is written, whatever the widget's.</summary>
    public Vector2 PrintedSize
    {
        get
        {
            Arrange();
            return printed;
        }
    }

    /// <summary>Where the letters stand in its own pixels, from the top of the capitals to the last baseline.</summary>
    public Rect PrintedArea
    {
        get
        {
            Arrange();
            if (wrapped == "" || used is null)
                return default;
            var left = LocalArea.X + (LocalArea.Width - printed.X) * Side(Pivot.ToVector().X);
            return new Rect(left, LineStart("", shownLines - 1).Y, printed.X, InkHeight);
        }
    }

    /// <summary>No line is left out, no word torn, and the letters are not squeezed so far that their pixels run together.</summary>
    public bool IsLegible => ShownLines == LineCount && (LineCount == 0 || !torn && scale >= LeastLegibleScale);

    /// <summary>The letters had to be made smaller than they were meant to be, because the text has too little room.</summary>
    public bool IsShrunk
    {
        get
        {
            Arrange();
            return shrunk;
        }
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        arranged = false;
        Invalidate();
    }

    void Restyle<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Invalidate();
    }
}
