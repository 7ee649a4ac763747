namespace Emberway;

public partial class BattleAbility
{
    /// <summary>Every ability has a class of its own, by the id of its definition.</summary>
    static readonly Dictionary<int, Func<BattleAbility>> kinds = new()
    {
        [3] = () => new BattleAbility_3(),
        [4] = () => new BattleAbility_4(),
        [5] = () => new BattleAbility_5(),
        [6] = () => new BattleAbility_6(),
        [7] = () => new BattleAbility_7(),
        [8] = () => new BattleAbility_8(),
        [9] = () => new BattleAbility_9(),
    };

    public static IReadOnlyCollection<int> Ids => kinds.Keys;

    public static BattleAbility? Create(int abilityDefId) => kinds.GetValueOrDefault(abilityDefId)?.Invoke();
}
