namespace Emberway;

/// <summary>The targets, tracks and rounds of the archery minigame.</summary>
public class ArcheryDefs : OrvData
{
    public float trackSlideY;
    public Vector2 arrowSpawnPos;
    public Vector2 arrowColliderPos;
    public float arrowColliderRadius;
    public float arrowSortOffsetY;
    public float bowYOffset;
    public int basicScore = 5;
    public int rareScore = 10;
    public int mythicScore = 25;
    public int legendaryScore = 50;
    public OrvSprite.HighlightArgs arrowShootHighlight = new();
    public OrvSprite.HighlightArgs arrowAppearHighlight = new();
    public OrvSprite.HighlightArgs bowAppearHighlight = new();
    public OrvSprite.HighlightArgs bowHideHighlight = new();
    public OrvSprite.HighlightArgs bonusAppearHighlight = new();
    public float bonusSpawnY;
    public float upAndFadeTime;
    public float upAndFadeAmount;
    public Curve? upAndFadeCurve;
    public float speedOffScreenMult = 3;
    public List<ArcheryTargetDef> targetData = [];
    public List<ArcheryDef> data = [];

    Dictionary<int, ArcheryDef>? defs;
    Dictionary<int, ArcheryTargetDef>? targetDefs;

    /// <summary>The settings for a minigame; the first ones when there are several.</summary>
    public ArcheryDef? GetDef(int miniGameId) => (defs ??= data.FirstBy(range => range.miniGameId)).GetValueOrDefault(miniGameId);

    public ArcheryTargetDef? GetTargetDef(int targetDefId) => (targetDefs ??= targetData.FirstBy(target => target.targetId)).GetValueOrDefault(targetDefId);
}
