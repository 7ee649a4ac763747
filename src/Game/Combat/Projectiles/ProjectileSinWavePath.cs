/*
 * Plain data for a sine-shaped projectile path, with defaults for frequency and magnitude.
 */
namespace Emberway;

public class ProjectileSinWavePath
{
    public float frequency = 20;
    public float magnitude = 0.5f;
    public Vector3 axis;
    public bool randFlipX;
}
