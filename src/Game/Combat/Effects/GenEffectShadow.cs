namespace Emberway;

public class GenEffectShadow
{
    public Vector2 offset;
    public float sortOrderOffset;
    public List<Sprite> sprites = [];
    public List<float> distances = [];
}
