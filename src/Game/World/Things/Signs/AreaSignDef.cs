/*
 * Holds the look and placement of one signpost type, keyed by type in AreaSignDefs.
 */
namespace Emberway;

public class AreaSignDef
{
    public AreaSignType type;
    public Vector2 positionOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? activeClip;
    public float sortOrderOffset;
    public float stepOnRadius = 0.5f;
    public bool clickable;
}
