namespace Emberway;

/// <summary>The alpha of a sprite of the world, or else of the widget beside it.</summary>
public sealed partial class UILiveEffect
{
    SpriteRenderer? r;
    UIWidget? uiR;
    float originalAlpha;

    public bool useAlphaPulse;
    public float alphaMax;
    public float alphaMin;
    public float alphaPulseSpeed;

    void FindTarget()
    {
        if (!useAlphaPulse)
            return;
        r = Object.Get<SpriteRenderer>();
        uiR = r is null ? Object.Get<UIWidget>() : null;
        originalAlpha = uiR?.Alpha ?? 1;
    }

    void Pulse()
    {
        if (useAlphaPulse)
            SetAlpha(float.Lerp(alphaMin, alphaMax, Wave(alphaPulseSpeed) / 2 + 0.5f));
    }

    void ForgetPulse()
    {
        if (useAlphaPulse)
            SetAlpha(originalAlpha);
    }

    void SetAlpha(float alpha)
    {
        if (r is not null)
            r.Color = r.Color.WithAlpha(alpha);
        else if (uiR is not null)
            uiR.Alpha = alpha;
    }
}
