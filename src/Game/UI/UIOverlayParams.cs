namespace Emberway;

/// <summary>A tint over the whole screen with a line of text, and the duration of each step.</summary>
public sealed class UIOverlayParams
{
    public string textToken = "";
    public Color tintColor = Color.Black;
    public float fadeAmount = 1;
    public float fadeInTime = 0.3f;
    public float fadeInDelay;
    public float fadeOutTime = 0.3f;
    public float fadeOutDelay;
    public float textFadeInDelay;
    public float textFadeInTime = 0.3f;
    public float textFadeOutTime = 0.3f;

    /// <summary>How long the text stays at least. A long one stays until it could be read or a monster comes.</summary>
    public float holdShowingTime = 2;

    public Curve? fadeInCurve;
    public Curve? fadeOutCurve;

    /// <summary>A copy that shares the curves.</summary>
    public UIOverlayParams Clone() => (UIOverlayParams)MemberwiseClone();

    /// <summary>A copy with its own curves.</summary>
    public UIOverlayParams CloneIt()
    {
        var copy = Clone();
        copy.fadeInCurve = Copy(fadeInCurve);
        copy.fadeOutCurve = Copy(fadeOutCurve);
        return copy;
    }

    static Curve? Copy(Curve? curve) => curve is null ? null : new Curve([.. curve.Keys]);
}
