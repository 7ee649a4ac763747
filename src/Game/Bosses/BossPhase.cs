namespace Emberway;

/// <summary>A part of the fight, by the health that the boss has lost: what he does in it, and how fiercely.</summary>
public class BossPhase
{
    /// <summary>Percent.</summary>
    public float speedModifier;
    public float attackModifier;
    public BossStateChoice[] stateChoices = [];
}
