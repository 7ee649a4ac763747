namespace Emberway;

/// <summary>How a splatter appears on the screen, stays, and drips away.</summary>
public class ScreenSplatterData
{
    /// <summary>The drawing order; later splatters are drawn above earlier ones.</summary>
    public static int splatterOrder;

    /// <summary>Below 1 the splatter is transparent.</summary>
    public float alpha = 1;

    public float startScale = 0.5f;
    public float endScale = 1;
    public float scaleTime = 0.5f;
    public float hangTimeMin = 2;
    public float hangTimeMax = 2;
    public float dripTime = 2;
    public float dripDist = 1;

    /// <summary>How far the splatter drips for each unit that the hero runs.</summary>
    public float dripSpeedMin = 0.01f;
    public float dripSpeedMax = 0.03f;

    public Curve? scaleCurve;
    public Curve? dripCurve;
    public Curve? fadeCurve;

    [StaticReset]
    internal static void ResetStatics() => splatterOrder = 0;
}
