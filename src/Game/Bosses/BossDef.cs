namespace Emberway;

/// <summary>A boss: his states, his phases and what belongs to him alone.</summary>
public partial class BossDef : OrvData
{
    public bool usesOrvAnimator;
    public OrvAnimationClipHolder? orvAnimationClipHolder;
    public OrvData? additionalBossData;
    public string bossHandler = "";
    public bool canReversePhases;
    public float TriggerDiameter;
    public float TiggerDiameterYOffset;
    public int homeAreaWidth = 4;
    public float randomHomePositionYOffset;
    public DialogueTree? introDialogue;
    public DialogueTree? deathDialogue;
    public bool skipIntroFade;
    public OrvSprite.HighlightArgs onDeathHighlight = new();
    public BossState[] states = [];
    public BossPhase[] bossPhases = [];
}
