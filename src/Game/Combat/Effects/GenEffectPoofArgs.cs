namespace Emberway;

public class GenEffectPoofArgs
{
    public GenEffectType type = GenEffectType.NecroBookPage;
    public Vector2 offset;
    public int countMin;
    public int countMax;
    public float minRadius;
    public float maxRadius;
    public float speed = 30;
    public float decelMin = 0.8f;
    public float decelMax = 0.8f;
}
