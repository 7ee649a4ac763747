namespace Emberway;

public partial class UIAnimationDef
{
    public string animationName = "";
    public UIAnimationType type;
    public string alternateAtlas = "";
    public float switchRate = 0.2f;
    public int frameCount;
    public Curve? animCurve;
    public bool makePixelPerfect;
    public int startIndex;
    public float startDelay;
    public float finishDelay;
    public bool randomizeStartDelay;
    public UIAnimationDef.FinishType finishType;
    public Color colorTint = Color.White;
}
