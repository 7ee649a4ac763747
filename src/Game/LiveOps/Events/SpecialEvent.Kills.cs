namespace Emberway;

public sealed partial class SpecialEvent
{
    /// <summary>The event that rides on the present raid.</summary>
    public static SpecialEvent? Instance => LiveOps.inst?.raid?.specialEvent?.FirstOrDefault();

    /// <summary>What a kill yields: always something from the event's own guests and from bosses, now and then something from others.</summary>
    public int GetCurrencyAmount(MonsterDef monsterDef, int level, bool isBoss)
    {
        if (MonsterDef.SPECIAL_EVENT_GIMMICK_IDS.Contains(monsterDef.id))
            return CurrencyEventMonster;
        var levels = level - 1;
        var steps = CurrencyStep > 0 ? MathF.Floor(levels / CurrencyStep) : 0;
        var amount = CurrencyBase + (CurrencyGrowth + CurrencyStepGrowth * steps) * levels;
        if (!isBoss)
            return Utils.Random.PassesRandomRoll(CurrencyDropChance) ? (int)MathF.Floor(amount) : 0;
        return ((int)MathF.Floor(CurrencyBossMultiplier * amount)).RoundTo(Math.Max(1, (int)CurrencyBossMultiplier));
    }
}
