namespace Emberway;

public class GenEffectSpinnerData
{
    public GenEffectType genEffectType;
    public Curve? curve;
    public Vector2 positionOffset;
    public int countPerLayer = 2;
    public int layerCount = 3;
    public float layerStaggerTime = 0.1f;
    public float startRadius = 0.5f;
    public float endRadius = 2.5f;
    public float startRotation;
    public float endRotation = 360;
    public float totalSpinTime = 3;
}
