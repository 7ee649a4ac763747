namespace Emberway;

public class BossHelperData
{
    public OrvAnimationClip? walkWithItem;
    public OrvAnimationClip? walkEmpty;
    public OrvAnimationClip? toss;
    public GenEffectType item;
    public Vector2 itemSpawnOffset;
    public Vector2 itemLandOffset;
    public float colliderRadius = 1;
    public Vector2 colliderOffset;
    public float moveSpeed;
}
