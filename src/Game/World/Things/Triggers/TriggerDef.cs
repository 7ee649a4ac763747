/*
 * Holds the look, collision circle and required tool of one trigger style.
 */
namespace Emberway;

public class TriggerDef
{
    public TriggerStyle type;
    public Vector2 positionOffset;
    /// <summary>
    /// The circle matters for the boomerang and the hammer; the other tools trigger by use.
    /// </summary>
    public float collisionRadius = 0.5f;
    public Vector2 collisionOffset;
    public TriggerEnabler enabler;
    public Vector2 sessUIOffset;
    public float sortOrderOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? triggeredClip;
    public OrvAnimationClip? activeClip;
}
