namespace Emberway;

/// <summary>
/// When its object is seen in a scene of the interface, and what happens then. Times are seconds from the beginning of the cue
/// around it, or of the scene.
/// </summary>
public sealed class SceneCue : Component
{
    public float at;

    /// <summary>0 stays as long as what is around it.</summary>
    public float until;

    /// <summary>A new picture begins: skipping stops here.</summary>
    public bool page;

    public float fadeIn;
    public float fadeOut;

    /// <summary>Told to the scene's listener.</summary>
    public string call = "";

    public SoundFXType sound = SoundFXType.None;

    float alpha = -1;

    /// <summary>Seconds from the beginning of the scene.</summary>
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
