namespace Emberway;

public sealed partial class MonsterStateManager
{
    const float AtArmsLength = 0.2f;

    bool ConditionsPass(List<MonsterCondition> conditions)
    {
        foreach (var condition in conditions)
        {
            if (!ConditionPass(condition))
                return false;
        }
        return true;
    }

    bool ConditionPass(MonsterCondition condition) => condition.type switch
    {
        MonsterStateConditionType.None => true,
        MonsterStateConditionType.MonsterAp => CompareValue(condition, (int)curMonster.CurAP),
        MonsterStateConditionType.MonsterApPerc => CompareValue(condition, (int)(curMonster.CurrentAPRatio * 100)),
        MonsterStateConditionType.MonsterHealthPerc => CompareValue(condition, (int)(curMonster.CurrentHPRatio * 100)),
        MonsterStateConditionType.RandomChance => CompareValue(condition, Rng.Range(0, 100)),
        MonsterStateConditionType.AttackReady => !curMonster.DoingAction,
        MonsterStateConditionType.CanUseAbility => curMonster.CanUseAbility(),
        MonsterStateConditionType.CanRangeAttack => curMonster.CanUseRangedAttack(),
        _ => curMonster.targetPlayer.OrNone() is { } hero && HeroPasses(condition, hero),
    };

    bool HeroPasses(MonsterCondition condition, Player hero) => condition.type switch
    {
        MonsterStateConditionType.PlayerHealthPerc => CompareValue(condition, (int)(hero.GetHPRatio() * 100)),
        MonsterStateConditionType.PlayerDistance => CompareValue(condition, (int)Vector2.Distance(hero.Position, curMonster.Position.Vec2())),
        MonsterStateConditionType.PlayerAlive => hero.IsAlive(),
        MonsterStateConditionType.InMeleeRange => StandsBeside(hero),
        _ => false,
    };

    bool StandsBeside(Player hero)
    {
        var place = curMonster.Transform.Position.Vec2();
        return place.Y >= hero.Position.Y && Vector2.Distance(place, hero.Position) <= AtArmsLength;
    }

    static bool CompareValue(MonsterCondition condition, int value) => condition.comparer switch
    {
        MonsterStateConditionComparison.Equalto => value == condition.requiredValue,
        MonsterStateConditionComparison.LessThan => value < condition.requiredValue,
        MonsterStateConditionComparison.LessThanOrEqualTo => value <= condition.requiredValue,
        MonsterStateConditionComparison.GreaterThanOrEqualTo => value >= condition.requiredValue,
        MonsterStateConditionComparison.GreaterThan => value > condition.requiredValue,
        _ => false,
    };
}
