namespace Emberway;

/// <summary>An ability as the hero uses it in a run.</summary>
public partial class BattleAbility
{
    /// <summary>What the player has learnt; none for a cast that comes from elsewhere.</summary>
    public AbilityInst? _ability;

    public Player? player;

    /// <summary>From the start of a use until it is done.</summary>
    public bool isActive;

    public virtual void Use(bool freeCast) => isActive = true;

    /// <summary>It leaves its place.</summary>
    public virtual void Cleanup() { }

    /// <summary>What it gives while it works. The hero asks for it again whenever his numbers are built anew.</summary>
    public virtual void ApplyActiveAttributeModifiers(Attributes attributes) { }
}
