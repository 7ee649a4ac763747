namespace Emberway;

/// <summary>A boss: his states, his phases and what belongs to him alone.</summary>
public partial class BossDef : OrvData
{
    public bool usesOrvAnimator;
    public OrvAnimationClipHolder? orvAnimationClipHolder;
    public BossData? additionalBossData;

    /// <summary>The template of his handler.</summary>
    public string bossHandler = "";

    /// <summary>Healed, he goes back to an earlier phase.</summary>
    public bool canReversePhases;

    /// <summary>The side of the square in which the hero meets him, and how far its middle lies above his home.</summary>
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
