using System.Numerics;
using System.Runtime.CompilerServices;

namespace Emberway.Engine;

/// <summary>Text in a pixel font, with colour markup, line breaks and an outline or a shadow.</summary>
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

    /// <summary>Sets the text, and only creates a string when the text is different.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (!value.SequenceEqual(text))
            Text = value.ToString();
    }

    /// <summary>For texts that are set in every step: <c>SetText($"{gold}")</c> creates a string only when the text has changed.</summary>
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

    /// <summary>Uses the font closest to that size; 0 uses the font's own size.</summary>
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

    /// <summary>The maximum number of lines shown; 0 shows all.</summary>
    public int MaxLines
    {
        get => maxLines;
        set => Change(ref maxLines, value);
    }

    /// <summary>Lines before this one are hidden; text lists scroll with it.</summary>
    public int FirstLine
    {
        get => firstLine;
        set => Restyle(ref firstLine, value);
    }

    /// <summary>The number of lines in the whole text, shown or not.</summary>
    public int LineCount
    {
        get
        {
            Arrange();
            return lineCount;
        }
        private set => lineCount = value;
    }

    /// <summary>The number of visible lines.</summary>
    public int ShownLines
    {
        get
        {
            Arrange();
            return shownLines;
        }
    }

    /// <summary>Auto follows the pivot: a label with its pivot at the left is aligned left.</summary>
    public UIAlign Align
    {
        get => align;
        set => Change(ref align, value);
    }

    /// <summary>What happens to text that needs more room. A label without its own size grows with its text, others shrink the text.</summary>
    public UIOverflow Overflow
    {
        get => overflow ?? (Sized ? UIOverflow.Shrink : UIOverflow.Resize);
        set => Change(ref overflow, value);
    }

    /// <summary>Whether markup such as "[ff0000]" sets colours. Off for texts written by players.</summary>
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

    /// <summary>The size of the outline or shadow, in whole pixels to the right and down.</summary>
    public Vector2 EffectDistance
    {
        get => effectDistance;
        set => Restyle(ref effectDistance, value);
    }

    /// <summary>Sets an outline of that colour on all eight sides with a single attribute, for templates.</summary>
    public Color Outline
    {
        set => (Effect, EffectColor) = (UILabelEffect.Outline8, value);
    }

    /// <summary>Sets a shadow of that colour with a single attribute, for templates.</summary>
    public Color Shadow
    {
        set => (Effect, EffectColor) = (UILabelEffect.Shadow, value);
    }

    /// <summary>The text as it is shown, including the line breaks from wrapping.</summary>
    public string WrappedText
    {
        get
        {
            Arrange();
            return wrapped;
        }
    }

    /// <summary>The size of the text itself, independent of the widget's size.</summary>
    public Vector2 PrintedSize
    {
        get
        {
            Arrange();
            return printed;
        }
    }

    /// <summary>The area of the letters in the label's own pixels, from the top of the capitals to the last baseline.</summary>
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

    /// <summary>True when no line is left out, no word is torn, and the letters aren't squeezed so much that their pixels merge.</summary>
    public bool IsLegible => ShownLines == LineCount && (LineCount == 0 || !torn && scale >= LeastLegibleScale);

    /// <summary>True when the letters are smaller than intended, because the text has too little room.</summary>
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
