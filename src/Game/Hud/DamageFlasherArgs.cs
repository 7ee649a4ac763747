/*
 * Bundles a curve, which may be null, with three unchecked numbers.
 */
namespace Emberway;

public class DamageFlasherArgs
{
    public Curve? curve;
    public float time;
    public float falloffMult;
    public float damageHpPercentFlash = 0.15f;
}
