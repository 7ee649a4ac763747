namespace Emberway;

/// <summary>
/// When an object of an interface scene is visible, and what happens then. Times are in seconds from the start of the enclosing cue, or of the scene.
/// </summary>
public sealed class SceneCue : Component
{
    public float at;

    /// <summary>The end time; 0 keeps the object as long as the enclosing cue.</summary>
    public float until;

    /// <summary>This cue starts a new page, which is where skipping stops.</summary>
    public bool page;

    public float fadeIn;
    public float fadeOut;

    /// <summary>The name that is passed to the scene's listener.</summary>
    public string call = "";

    public SoundFXType sound = SoundFXType.None;

    float alpha = -1;

    /// <summary>The start time in seconds from the beginning of the scene.</summary>
    public float Start => at + (Transform.Parent?.Object.GetInParents<SceneCue>()?.Start ?? 0);

    float End => until > 0 ? Start - at + until : float.MaxValue;

    public void Show(float time)
    {
        var (start, end) = (Start, End);
        var seen = time >= start && time < end;
        Object.SetActive(seen);
        if (!seen || fadeIn + fadeOut <= 0 || Object.Get<UIWidget>() is not { } widget)
            return;
        if (alpha < 0)
            alpha = widget.Alpha;
        var coming = fadeIn > 0 ? Math.Min((time - start) / fadeIn, 1) : 1;
        var going = fadeOut > 0 ? Math.Min((end - time) / fadeOut, 1) : 1;
        widget.Alpha = alpha * coming * going;
    }
}
