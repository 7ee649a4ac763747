namespace Emberway.Tests.Classes;

public sealed class HeroAttributeTests : HeroTest
{
    float this[Attrib attribute] => hero.GetAttributeValue(attribute);

    public static TheoryData<Attrib, float, Attrib, float> Derived =>
        new()
        {
            { Attrib.Intelligence, 25, Attrib.MagicDamage, 27.5f },
            { Attrib.Strength, 25, Attrib.Damage, 30 },
            { Attrib.Vitality, 25, Attrib.Health, 25.5f },
            { Attrib.Vitality, 25, Attrib.Defense, 50.1f },
            { Attrib.Vitality, 25, Attrib.MagicDefense, 50.1f },
            { Attrib.Dexterity, 50, Attrib.CriticalDamage, 1.75f },
            { Attrib.STRandINT, 10, Attrib.Damage, 11 },
            { Attrib.STRandINT, 10, Attrib.MagicDamage, 10.5f },
            { Attrib.DEFandMDEF, 4, Attrib.MagicDefense, 4 },
        };

    [Theory]
    [MemberData(nameof(Derived))]
    public void Attribute_points_increase_the_values_derived_from_them(Attrib points, float amount, Attrib worth, float expected)
    {
        With((points, amount));
        Assert.Equal(expected, this[worth], 4);
    }

    [Fact]
    public void Refreshed_attributes_keep_health_and_ability_points_within_the_new_maximum()
    {
        With((Attrib.Health, 100), (Attrib.AbilityPoints, 40));
        Assert.Equal((100f, 40f), (hero.GetCurrentHP(), hero.GetCurrentAP()));
        hero.SetCurrentHP(60);
        hero.SetCurrentAP(10);

        With((Attrib.Health, 200), (Attrib.AbilityPoints, 8));
        Assert.Equal((60f, 8f), (hero.GetCurrentHP(), hero.GetCurrentAP()));
        Assert.Equal((0.3f, 1f), (hero.GetHPRatio(), hero.GetAPRatio()));
    }

    [Fact]
    public void Refreshed_attributes_keep_bonuses_of_effects_abilities_and_super_forms()
    {
        Define(StatusEffectType.DefUp, (Attrib.Defense, 10));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.DefUp, null, 1));
        hero.SetBattleAbility(0, new Haste { isActive = true });
        hero.SetBattleAbility(1, new Haste());
        var form = new RawAttributeBonus(Attrib.Defense, 5, 0, false);
        hero.AddRunBonus(form);

        With((Attrib.Defense, 1));
        Assert.Equal((16f, 30f), (this[Attrib.Defense], this[Attrib.MoveSpeedModifier]));
        hero.RemoveRunBonus(form);
        hero.RemoveAllPositiveStatusEffects();
        Assert.Equal(1, this[Attrib.Defense]);
    }

    sealed class Haste : BattleAbility
    {
        readonly RawAttributeBonus bonus = new(Attrib.MoveSpeedModifier, 30, 0, false);

        public override void ApplyActiveAttributeModifiers(Attributes attributes) => attributes.AddRawBonus(bonus);
    }

    [Fact]
    public void A_temporary_strength_bonus_raises_attack_until_it_ends()
    {
        Define(StatusEffectType.StrUp, (Attrib.Strength, 10));
        With((Attrib.Strength, 5));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.StrUp, null, 1));
        Assert.Equal(16.5f, this[Attrib.Damage], 4);
        hero.RefreshAttributes();
        hero.RemoveAllStatusEffects();
        Assert.Equal(5, this[Attrib.Damage], 4);
    }

    [Fact]
    public void Gear_comparison_shows_only_the_attributes_that_differ()
    {
        var worn = Own(
            new GearDef
            {
                id = 900,
                type = GearType.Weapon,
                atk = 10,
                attribs = [new GearAttrib { attribute = Attrib.Vitality, value = 12 }],
            }
        );
        var twin = Own(
            new GearDef
            {
                id = 901,
                type = GearType.Weapon,
                atk = 10,
                attribs = [new GearAttrib { attribute = Attrib.Vitality, value = 12 }],
            }
        );
        var better = Own(
            new GearDef
            {
                id = 902,
                type = GearType.Weapon,
                atk = 30,
            }
        );
        inst.Equip(EquipSlotType.Weapon, 0, worn.gearDefId);
        Define(StatusEffectType.StrUp, (Attrib.Strength, 10));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.StrUp, null, 1));
        var now = With((Attrib.Damage, 1), (Attrib.Health, 50), (Attrib.Strength, 20));

        var same = hero.GetPlayerAttributesWithOtherGear(twin).AttributeChange(now);
        Assert.All(Enumerable.Range(0, (int)Attrib.Count), i => Assert.Equal(0, same.GetAttributeValue((Attrib)i)));
        var change = hero.GetPlayerAttributesWithOtherGear(better).AttributeChange(now);
        Assert.Equal(
            (20f, 20f, -12f),
            (change.GetAttributeValue(Attrib.Damage), change.GetAttributeValue(Attrib.DPS), change.GetAttributeValue(Attrib.Health))
        );
        Assert.Same(now, hero.attributes);
    }

    [Theory]
    [InlineData(35, 15)]
    [InlineData(36, 10)]
    public void Low_health_gives_the_strength_bonus_for_it(float health, float strength)
    {
        With((Attrib.Health, 100), (Attrib.Strength, 10), (Attrib.BonusStrengthLessThan20PercentHealth, 5));
        hero.SetCurrentHP(health);
        Assert.Equal(strength, this[Attrib.Strength]);
    }

    [Fact]
    public void The_agility_bonus_for_few_monsters_ends_at_four()
    {
        With((Attrib.Agility, 10), (Attrib.AgilityIncrease3OrLessEnemies, 50));
        ActorFactory.currentOnScreenMonsters.AddRange([new Monster(), new Monster(), new Monster()]);
        Assert.Equal(15, this[Attrib.Agility]);
        ActorFactory.currentOnScreenMonsters.Add(new Monster());
        Assert.Equal(10, this[Attrib.Agility]);
        ActorFactory.currentOnScreenMonsters.Clear();
    }

    [Theory]
    [InlineData(0, 10, 5)]
    [InlineData(100, 10.4f, 5.8f)]
    [InlineData(100_000, 12, 9)]
    public void The_bonuses_from_luck_have_a_limit(float luck, float critical, float freeItem)
    {
        With((Attrib.Luck, luck), (Attrib.CriticalChance, 10), (Attrib.DontConsumeBattleItemOnUseChance, 5));
        Assert.Equal(critical, this[Attrib.CriticalChance], 3);
        Assert.Equal(freeItem, this[Attrib.DontConsumeBattleItemOnUseChance], 3);
    }

    [Fact]
    public void A_power_level_effect_limits_the_level_of_the_hero()
    {
        Define(StatusEffectType.PowerLevel);
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.PowerLevel, null, 5));
        Assert.Equal((5, 5, 3), (hero.GetLevel(), hero.ClampedPowerLevelVal(20), hero.ClampedPowerLevelVal(3)));
    }

    [Fact]
    public void A_hero_without_a_class_has_no_attributes()
    {
        With((Attrib.Health, 10));
        hero._classInst = null;
        hero.RefreshAttributes();
        Assert.All(Enumerable.Range(0, (int)Attrib.Count), i => Assert.Equal(0, this[(Attrib)i]));
    }

    [Fact]
    public void A_triggered_effect_has_the_level_of_its_source()
    {
        With();
        Assert.Equal(1, hero.GetLevelForAttribEffect(Attrib.QuakeOnAttackChance));

        DefManager._skillDefs[1] = new SkillDef { id = 1, bonusAttribs = [new BonusAttribute { attribute = Attrib.QuakeOnAttackChance, value = 1 }] };
        inst.level = 7;
        inst.ResetSkills([new SkillInst { skillDefId = 1, level = 1 }]);
        Assert.Equal(3, hero.GetLevelForAttribEffect(Attrib.QuakeOnAttackChance));

        var worn = Own(
            new GearDef
            {
                id = 900,
                type = GearType.Weapon,
                attribs = [new GearAttrib { attribute = Attrib.SolarFlareOnAttackChance, value = 1 }],
            }
        );
        worn.level = 10;
        inst.Equip(EquipSlotType.Weapon, 0, worn.gearDefId);
        hero.RefreshAttributes();
        Assert.Equal(10, hero.GetLevelForAttribEffect(Attrib.SolarFlareOnAttackChance));
        worn.gearPerkAttributeModifiers[Attrib.SolarFlareOnAttackChance] = [0.5f, 2];
        Assert.True(hero.GetLevelForAttribEffect(Attrib.SolarFlareOnAttackChance) is 5 or 20);

        Define(StatusEffectType.Sol, (Attrib.Purifier, 2.6f));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.Sol, null, 1));
        Assert.Equal(3, hero.GetLevelForAttribEffect(Attrib.Purifier));
    }
}
