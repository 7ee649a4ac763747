namespace Emberway;

/// <summary>An ability as the hero uses it in a run.</summary>
public partial class BattleAbility
{
    public bool isActive;

    /// <summary>What it gives while it works. The hero asks for it again whenever his numbers are built anew.</summary>
    public virtual void ApplyActiveAttributeModifiers(Attributes attributes) { }
}
