namespace Emberway;

/// <summary>Bonuses to the hero's damage from the current fight, in percent.</summary>
public sealed partial class Player
{
    const int Crowd = 10;
    const int Group = 5;

    static readonly StatusEffectType[] strengthening =
    [
        StatusEffectType.Enchant,
        StatusEffectType.Ruthless,
        StatusEffectType.Bloodlust,
        StatusEffectType.PhoenixRising,
        StatusEffectType.Warcry,
    ];

    public float GetInGameDamageModifiers(Monster monster)
    {
        var sum = MathF.Max(0, GetAttributeValue(Attrib.FervorValue)) * (1 - _hpRatio);
        if (Game.GetNumberOfPlayers() == 1)
            sum += GetAttributeValue(Attrib.SoloMeleeDamageIncrease);
        var onScreen = ActorFactory.currentOnScreenMonsters.Count;
        sum += GetAttributeValue(Attrib.BonusDamageEveryEnemyOnScreen) * onScreen;
        if (onScreen >= Group)
            sum += GetAttributeValue(Attrib.BonusDamage5PlusEnemiesOnScreen);
        if (onScreen >= Crowd)
            sum += GetAttributeValue(Attrib.BonusDamage10PlusEnemiesOnScreen);
        sum += GetAttributeValue(Attrib.ItemCooldownDamageIncrease) * GetNumberOfItemsOnCooldown();
        if (HasToolOnCooldown())
            sum += GetAttributeValue(Attrib.DamageIncreasePercentWhenToolOnCooldown);
        if (_anticipationTimer <= 0)
            sum += MathF.Max(0, GetAttributeValue(Attrib.Anticipation));
        if (curAttackChainPhase is { } phase)
            sum += ChainBonus(phase);
        return sum + V3_GetInGameDamageModifiers() + GetAllStatusEffectDamageModifiers() + GetMonsterDamageModifiers(monster);
    }

    public float V3_GetInGameDamageModifiers() => GetAttributeValue(Attrib.DamageMod);

    public float GetAllStatusEffectDamageModifiers() => strengthening.Sum(type => GetStatusEffectValueOnActor(this, type, Attrib.Damage));

    public float GetMonsterDamageModifiers(Monster monster)
    {
        var def = monster.monsterDef;
        var sum = def switch
        {
            { type: MonsterType.Goblin } => GetAttributeValue(Attrib.GoblinMeleeDamageIncrease),
            { type: MonsterType.Undead } => GetAttributeValue(Attrib.UndeadMeleeDamageIncrease),
            { subtype: MonsterSubType.Magi } => GetAttributeValue(Attrib.WizardMeleeDamageIncrease),
            _ => 0,
        };
        if (monster.IsBoss)
            sum += GetAttributeValue(Attrib.BossMeleeDamageIncrease);
        if (def.isFlying)
            sum += GetAttributeValue(Attrib.FlyingMeleeDamageIncrease);
        if (monster.HasStatusEffect(StatusEffectType.Poison))
            sum += GetAttributeValue(Attrib.PoisonedEnemyDamageIncrease);
        if (monster.CurrentHPRatio >= 1)
            sum += GetAttributeValue(Attrib.FullEnemyHealthDamageIncrease);
        else if (monster.CurrentHPRatio <= CRITICAL_RATIO)
            sum += GetAttributeValue(Attrib.BonusDmgEnemyLess25PercHP);
        return sum
            + GetStatusEffectValueOnActor(monster, StatusEffectType.ShadowTouch, Attrib.Damage)
            + GetStatusEffectValueOnActor(monster, StatusEffectType.Amplify, Attrib.Damage);
    }

    /// <summary>The level of a poison that the hero gives to a monster.</summary>
    public int GetModifiedPoisonValue(int initialPoisonlevel) => initialPoisonlevel + (int)GetAttributeValue(Attrib.PoisonLevelIncrease);
}
