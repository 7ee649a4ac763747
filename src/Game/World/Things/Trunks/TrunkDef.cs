namespace Emberway;

public class TrunkDef
{
    public TrunkType type;
    public Vector2 positionOffset;
    public float stepOnRadius = 0.5f;
    public bool clickable;
    public float sortOrderOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? idle;
    public OrvAnimationClip? open;
    public OrvAnimationClip? itemEnter;
    public OrvAnimationClip? close;
    public OrvAnimationClip? idleFG;
    public OrvAnimationClip? itemEnterFG;
}
