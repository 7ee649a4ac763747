/*
 * Holds the position offset, trigger radius, palette and animation clips that an emberprint of one
 * type reads when it is set up and ticks.
 */
namespace Emberway;

public class EmberprintDef
{
    public EmberprintType type;
    public Vector2 positionOffset;
    public float stepOnRadius = 0.5f;
    public bool clickable;
    public float sortOrderOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? activeClip;
    public OrvAnimationClip? disabledClip;
    public OrvAnimationClip? printStart;
    public OrvAnimationClip? printLoop;
}
