namespace Emberway;

/// <summary>An ability as the hero uses it in a run.</summary>
public partial class BattleAbility;
