namespace Emberway;

/// <summary>How dense the air is up to a part of the section's height.</summary>
public sealed class AtmosphereCurve
{
    public Curve curve = new();
    public float percentDist = 1;
}
