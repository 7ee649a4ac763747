namespace Emberway;

/// <summary>Raven claws.</summary>
public partial class BattleAbility_5 : BattleAbility;
