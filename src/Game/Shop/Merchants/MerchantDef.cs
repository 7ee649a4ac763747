namespace Emberway;

public class MerchantDef
{
    public MerchantType type;
    public Vector2 positionOffset;
    public float stepOnRadius = 0.5f;
    public bool clickable;
    public float sortOrderOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? idleClip;
}
