namespace Emberway;

public class SpikedShieldData
{
    public OrvSprite.HighlightArgs onDamageHighlight = new();
    public DamageData damageData = new();
    public Vector2 damageOffset;
    public Vector2 spawnPosOffset;
    public float dmgDealingTime;
    public float lifeTimeBase = 10;
    public float lifeTimeGrowth = 0.1f;
    public float popTime = 0.3f;
    public float popAmount = 0.5f;
}
