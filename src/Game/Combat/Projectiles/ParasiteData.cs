namespace Emberway;

public class ParasiteData
{
    public OrvAnimationClip? clip;
    public float deathTime;
    public DamageElement damageType;
    public float damageAmount;
    public OrvSprite.HighlightArgs onDamageHighlight = new();
    public float damageTickTime = 1;
    public SpawnableStatusEffect statusEffect = new();
    public int totalStackCount = 5;
}
