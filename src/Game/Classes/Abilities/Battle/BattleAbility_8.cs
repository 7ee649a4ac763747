namespace Emberway;

/// <summary>A pillar of fire.</summary>
public partial class BattleAbility_8 : BattleAbility;
