namespace Emberway.Engine;

/// <summary>
/// Reveals the text of the label on the same object letter by letter. It has its own time, which also runs during a pause. Markup is never shown
/// partially.
/// </summary>
public sealed class UIOrvTypeWriter : UIMotion
{
    readonly record struct FadeEntry(int Index, string Text, float Alpha);

    readonly List<FadeEntry> fading = [];
    string fullText = "";
    int offset;
    double now;
    double next;
    bool restart = true;

    /// <summary>The typewriter whose finish callbacks are running.</summary>
    public static UIOrvTypeWriter? current;

    /// <summary>Called in each step with the revealed text: only the new part while letters fade in, otherwise the whole visible text.</summary>
    public Action<string>? OnChanged;

    public int charsPerSecond = 20;
    public float fadeInTime;

    /// <summary>Additional seconds after the end of a sentence or of a line.</summary>
    public float delayOnPeriod;
    public float delayOnNewLine;

    public UIScrollView? scrollView;

    /// <summary>The label has the size of the whole text from the beginning.</summary>
    public bool keepFullDimensions;

    public List<Action> onFinished = [];

    public bool isActive { get; private set; }

    UILabel? Label => Object.Get<UILabel>();

    /// <summary>Restarts with the label's current text and shows its first letter at once.</summary>
    public void ResetToBeginning()
    {
        Finish(false);
        (restart, isActive) = (true, true);
        (next, offset) = (0, 0);
        Reveal(0);
    }

    /// <summary>Shows the whole text.</summary>
    public void Finish(bool doCallback)
    {
        if (!isActive)
            return;
        isActive = false;
        if (!restart)
        {
            offset = fullText.Length;
            fading.Clear();
            Write(fullText);
        }
        if (doCallback)
            TellFinished();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        (restart, isActive) = (true, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Finish(true);
    }

    protected override void Advance(float dt)
    {
        now += Clock.UnscaledDelta;
        Reveal(Clock.UnscaledDelta);
    }

    void Reveal(float time)
    {
        if (!isActive)
            return;
        if (restart)
            Begin();
        if (fullText == "")
            return;
        while (offset < fullText.Length && next <= now)
            RevealLetter();
        if (offset >= fullText.Length)
        {
            Write(fullText);
            // A callback may start the next text on the same label.
            isActive = false;
            TellFinished();
        }
        else if (fading.Count > 0)
        {
            FadeIn(time);
        }
    }

    void Begin()
    {
        restart = false;
        (offset, next) = (0, 0);
        fullText = Label?.WrappedText ?? "";
        fading.Clear();
        if (keepFullDimensions)
            scrollView.OrNone()?.ResetPosition();
    }

    void RevealLetter()
    {
        var from = offset;
        while (Label is { Tags: true } && UIMarkup.At(fullText, offset) is { Length: > 0 } tag)
            offset += tag.Length;
        var letter = offset < fullText.Length ? fullText[offset] : '\n';
        offset = Math.Min(offset + 1, fullText.Length);
        next = (next == 0 ? now : next) + 1.0 / Math.Max(1, charsPerSecond) + Pause(letter);
        if (fadeInTime > 0)
        {
            fading.Add(new FadeEntry(from, fullText[from..offset], 0));
            OnChanged?.Invoke(fullText[from..offset]);
            return;
        }
        Write(fullText[..offset] + Hidden);
        if (!keepFullDimensions)
            scrollView.OrNone()?.ShowEnd();
        OnChanged?.Invoke(Label?.Text ?? "");
    }

    float Pause(char letter)
    {
        if (letter == '\n')
            return delayOnNewLine;
        // "1.5" contains no end of a sentence. Full-width punctuation needs no space after it.
        var endsWord = offset >= fullText.Length || fullText[offset] <= ' ';
        return letter is '。' or '！' or '？' || letter is '.' or '!' or '?' && endsWord ? delayOnPeriod : 0;
    }

    /// <summary>
    /// The rest of the text, transparent. Text that shrinks to fit needs it too, otherwise the letters would change their size while they appear.
    /// </summary>
    string Hidden => keepFullDimensions || Label is { Overflow: UIOverflow.Shrink } ? "[00]" + fullText[offset..] : "";

    void FadeIn(float time)
    {
        for (var i = 0; i < fading.Count; i++)
            fading[i] = fading[i] with { Alpha = fading[i].Alpha + time / fadeInTime };
        fading.RemoveAll(static entry => entry.Alpha >= 1);
        var text = new System.Text.StringBuilder(fullText, 0, fading.Count > 0 ? fading[0].Index : offset, fullText.Length + 16);
        foreach (var entry in fading)
            text.Append($"[{(int)(entry.Alpha * 255):x2}]{entry.Text}");
        Write(text + Hidden);
    }

    void Write(string text)
    {
        if (Label is { } label)
            label.Text = text;
    }

    void TellFinished()
    {
        current = this;
        foreach (var told in onFinished.ToArray())
            told();
        current = null;
    }
}
