using Emberway.Engine;

namespace Emberway.Tests.Hero;

public sealed class StrikeTests : FightTest
{
    readonly Monster monster;
    DamageData? blow;

    public StrikeTests()
    {
        monster = Put(0, 1, 100000);
        Have(Attrib.Damage, 100);
        Have(Attrib.MagicDamage, 300);
        Have(Attrib.CriticalRate, 0);
        (Game.Def.minCriticalChance, Game.Def.maxCriticalChance) = (-1, -1);
        hero.ResetHPAndAP();
    }

    bool Strike() => hero.WeaponDamageMonster(monster, packet => blow = packet);

    [Theory]
    [InlineData(DamageElement.Physical, 100, 210)]
    [InlineData(DamageElement.Poison, 100, 200)]
    [InlineData(DamageElement.Fire, 300, 600)]
    public void Weapon_damage_has_the_element_of_the_weapon(DamageElement weapon, float amount, float critical)
    {
        Have(Attrib.CriticalDamage, 2);
        Have(Attrib.PhysCritUp, 5);
        hero.Weapon_GearWeapon.SetGearDef(new GearDef { type = GearType.Weapon, attackElement = weapon });
        Assert.True(Strike());
        Assert.Equal((amount, weapon, true, AttackType.Melee), (blow!.amount, blow.damageElement, blow.fromPlayerWeapon, blow.attackType));
        (Game.Def.minCriticalChance, Game.Def.maxCriticalChance) = (100, 100);
        Strike();
        Assert.Equal((critical, weapon), (blow.amount, blow.damageElement));
    }

    [Fact]
    public void Weapon_damage_bonuses_are_applied_in_order()
    {
        hero.curAttackChainPhase = new AttackChainPhase
        {
            damageMultiplier = 50,
            knockbackMultiplier = 100,
            dmgMultiplierIncreasedBySkill = true,
        };
        Have(Attrib.AttackChainPowerMultiplier, 0.5f);
        Have(Attrib.AttackChainBonusDamage, 7);
        Have(Attrib.BonusDamageHPAmount, 10);
        Have(Attrib.BonusDamageHPThreshold, 0.9f);
        Have(Attrib.BonusWeaponPowerIncrease, 3);
        Have(Attrib.CriticalDamage, 2);
        Have(Attrib.PhysCritUp, 5);
        Have(Attrib.FrostbiteBonusDamage, 1);
        (Game.Def.minCriticalChance, Game.Def.maxCriticalChance) = (100, 100);
        monster.AddStatusEffect(new StatusEffect(StatusEffectType.Frost, hero, 1));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.Enchant, hero, 1));
        Strike();
        Assert.Equal((7 + 200 + 10 + 3 + 5) * 2 + 1, blow!.amount, 0.01f);
        Assert.Equal((true, DamageElement.Magical), (blow.isCriticalHit, blow.damageElement));
        Assert.Equal(0.2f, blow.knockbackY, 0.001f);
    }

    [Fact]
    public void A_swing_at_an_invisible_monster_misses_and_counts_as_an_attack()
    {
        monster.invisible = true;
        Assert.True(Strike());
        Assert.Equal(100000, monster.CurHP);
        Have(Attrib.WeaponCantMiss, 1);
        Strike();
        Assert.True(monster.CurHP < 100000);
    }

    [Fact]
    public void A_kill_by_elemental_weapon_damage_counts_for_the_hero()
    {
        var weak = Put(0.2f, 1, 101);
        Have(Attrib.Weapon_AdditionalFireDamage, 500);
        var before = Game.currentStats!.kills;
        hero.WeaponDamageMonster(weak);
        Assert.False(weak.IsAlive());
        Until(() => Game.currentStats.kills > before || Tick(weak), 4);
        Assert.True(Game.currentStats.xpEarned > 0);
    }

    /// <summary>The lightning of the Stormcaller finishes monsters that the blade has left alive.</summary>
    [Fact]
    public void Every_kill_with_the_Stormcaller_counts_in_the_bestiary()
    {
        const int stormcaller = 14;
        PlayerManager.AddGearInstance(new GearInstance { gearDefId = stormcaller, level = 1 });
        hero.ClassInst!.Equip(EquipSlotType.Weapon, 0, stormcaller);
        hero.RefreshEquipment();
        Have(Attrib.MagicDamage, 100);
        var def = Game.Def.MonsterDefs.monsterDefs.First(def => def.bossDef is null);
        for (var kills = 1; kills <= 40; kills++)
        {
            var victim = ActorFactory.CreateMonster(def, 10, 1, hero.Transform.Position + new System.Numerics.Vector3(0, 1, 0), canBeElite: false)!;
            victim.GetAttributes().SetBaseValue(Attrib.CurrentHealth, 10 * kills);
            while (victim.IsAlive())
                hero.WeaponDamageMonster(victim);
            Assert.Equal(kills, PlayerManager.monsterMastery.GetKillCount(def.id));
        }
    }

    static bool Tick(Monster dying)
    {
        dying.Tick(Clock.StepLength);
        return false;
    }
}
