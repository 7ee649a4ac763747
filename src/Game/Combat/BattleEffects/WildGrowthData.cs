namespace Emberway;

public class WildGrowthData
{
    public OrvSprite.HighlightArgs onDamageHighlight = new();
    public DamageData damageData = new();
    public Vector2 damageOffset;
    public Vector2 spawnPosOffset;
    public float dmgDealingTime = 0.3f;
}
