namespace Emberway.Tests.Classes;

public sealed class HeroPowerTests : HeroTest
{
    static readonly GearInstance sword = new() { gearDefId = 0 };

    [Theory]
    [InlineData(10, 100, 1, 0.85f)]
    [InlineData(10, 100, 0.25f, 0.70f)]
    [InlineData(0, 800, 1, 0.75f)]
    [InlineData(100, 0, 1, 0.1f)]
    public void Attack_speed_bonuses_have_a_limit(float decrease, float dexterity, float health, float seconds)
    {
        var set = With((Attrib.Health, 100), (Attrib.AttackTimeDecrease, decrease), (Attrib.Dexterity, dexterity), (Attrib.PPNotDeadYetATKSpeedIncrease, 100));
        hero.SetCurrentHP(100 * health);
        Assert.Equal(seconds, Player.GetAttackTime(set, sword), 4);
        Assert.Equal(0, Player.GetAttackTime(set, null));
    }

    [Fact]
    public void Weapon_damage_includes_all_its_bonuses()
    {
        With(
            (Attrib.Health, 100),
            (Attrib.AbilityPoints, 10),
            (Attrib.Damage, 100),
            (Attrib.ApToAttackIncrease, 2),
            (Attrib.BonusDamage, 5),
            (Attrib.SwordATKIncrease, 20),
            (Attrib.SwordMeleeDamageIncrease, 50),
            (Attrib.DamageMod, 10),
            (Attrib.MagicDamage, 10)
        );
        Assert.Equal(217.5f, Player.GetDamage(hero.attributes, hero.WeaponInst, hero), 3);
        Assert.Equal((239.25f, 11f), (hero.GetATK(), hero.GetMATK()));
    }

    [Theory]
    [InlineData(DamageElement.Physical, 20)]
    [InlineData(DamageElement.Ice, 50)]
    public void Damage_per_second_of_a_weapon_uses_its_own_kind_of_attack(DamageElement element, float perSecond)
    {
        With((Attrib.Damage, 10), (Attrib.MagicDamage, 40));
        Assert.Equal(
            perSecond,
            hero.GetDPSWith(
                Own(
                    new GearDef
                    {
                        id = 900,
                        type = GearType.Weapon,
                        atk = 10,
                        matk = 10,
                        attackElement = element,
                    }
                )
            ),
            3
        );
    }

    [Theory]
    [InlineData(10, 10, 3)]
    [InlineData(15, 10, 27.54f)]
    [InlineData(20, 10, 50)]
    [InlineData(2, 0, 50)]
    public void Critical_chance_is_critical_rate_against_the_resistance_of_the_target(float rate, float resistance, float chance)
    {
        With((Attrib.CriticalRate, rate));
        var victim = new Combat.TestActor();
        victim.attributes.SetBaseValue(Attrib.CriticalResist, resistance);
        Assert.Equal(chance, hero.GetCriticalChance(victim), 2);
    }

    [Fact]
    public void The_bonus_for_a_single_element_needs_fire_ice_or_lightning_abilities()
    {
        Learn(1, DamageElement.Fire);
        Learn(2, DamageElement.Earth);
        inst.Equip(EquipSlotType.Ability, 0, 1);
        With((Attrib.ElementalExclusivityBonus, 10), (Attrib.IceDamageIncrease, 15));
        Assert.Equal((25f, 0f), (hero.GetDamageTypeModifer(DamageElement.Ice), hero.GetDamageTypeModifer(DamageElement.Physical)));
        inst.Equip(EquipSlotType.Ability, 1, 2);
        hero.CheckElementalExclusivity();
        Assert.Equal(15, hero.GetDamageTypeModifer(DamageElement.Ice));
    }

    void Learn(int id, DamageElement element)
    {
        DefManager._abilityDefs[id] = new Ability_Def { id = id, element = element };
        inst.AddAbilityInst(new AbilityInst { abilityDefId = id, level = 1 }, false);
    }
}
