namespace Emberway;

/// <summary>A part of the fight, by the health that the boss has lost: which states it uses, and how strong they are.</summary>
public class BossPhase
{
    /// <summary>Percent.</summary>
    public float speedModifier;
    public float attackModifier;
    public BossStateChoice[] stateChoices = [];
}
