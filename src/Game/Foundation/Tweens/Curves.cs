namespace Emberway;

/// <summary>The animation curves that the whole game shares, each over the time from 0 to 1.</summary>
public sealed class Curves : OrvData
{
    public Curve transIn = new();
    public Curve transOut = new();
    public Curve bulgeIn = new();
    public Curve bulgeOut = new();
    public Curve buttonBulge = new();
    public Curve slowIn = new();
    public Curve fastToSlow = new();
    public Curve backHalfToFinal = new();
    public Curve bombItemThrow = new();
    public Curve bombShadowThrow = new();
    public Curve dropletBounce = new();
    public Curve sideScreenSlide = new();
    public Curve playerStatArrow = new();
    public Curve barCurve = new();
    public Curve gameOverZoomIn = new();
    public Curve playerGameOverGlow = new();
    public Curve hugeOverShoot = new();
    public Curve bezierThrow = new();
    public Curve playerHop = new();
    public Curve bgFlash = new();
    public Curve flashCurve = new();
    public Curve alphaFlickerCurve = new();
    public Curve smoothParabola = new();
    public Curve enemyDamageBounceCurve = new();
    public Curve enemyDamageAlphaCurve = new();
}
