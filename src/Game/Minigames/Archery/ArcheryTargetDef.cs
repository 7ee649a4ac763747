namespace Emberway;

public class ArcheryTargetDef
{
    public int targetId;
    public GenEffectType targetType;
    public ArcheryTargetRarity targetRarity;
    public LootItemTypes debrisType;
    public Vector2 targetCenter;
    public float bullseyeRadius = 0.1f;
    public float outterTargetRadius = 0.1f;
    public float baseSpeed = 2;
    public bool explodes;
    public float explosionRadiusNormal = 2;
    public float explosionRadiusBullseye = 4;
    public GenEffectType explosionEffectNormal;
    public GenEffectType explosionEffectBullseye;
    public OrvSprite.HighlightArgs onShowHighlight = new();
    public GeneffectEmitter genEffectEmitter = new();
    public bool hideFromRandomSpawning;
    public bool spawnsRandomPowerup;
    public List<ArcheryBonus> bonusWeights = [];
    public int bonusArrowAmount;
    public float bonusTimeAmount;
}
