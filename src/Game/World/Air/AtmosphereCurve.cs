namespace Emberway;

/// <summary>The density of particles up to a fraction of the section's height.</summary>
public sealed class AtmosphereCurve
{
    public Curve curve = new();
    public float percentDist = 1;
}
