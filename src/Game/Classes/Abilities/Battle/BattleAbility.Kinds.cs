namespace Emberway;

public partial class BattleAbility
{
    /// <summary>Every ability has a class of its own, by the id of its definition.</summary>
    static readonly Dictionary<int, Func<BattleAbility>> kinds = [];

    public static BattleAbility? Create(int abilityDefId) => kinds.GetValueOrDefault(abilityDefId)?.Invoke();
}
