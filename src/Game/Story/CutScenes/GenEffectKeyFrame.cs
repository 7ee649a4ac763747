namespace Emberway;

public class GenEffectKeyFrame : CutSceneKeyFrame
{
    public Vector2 position;
    public GenEffectType effect;
    public int palletOverride = -1;
    public float speedMultiplier = 1;
    public float fakeDuration = 0.25f;
}
