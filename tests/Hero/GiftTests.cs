namespace Emberway.Tests.Hero;

/// <summary>Effects that gear, skills and relics add to a swing, each with a chance of 100 percent.</summary>
public sealed class GiftTests : Classes.PowerTest
{
    [Theory]
    [InlineData(Attrib.FireballOnMeleeAttackChance)]
    [InlineData(Attrib.MagicJavelinOnMeleeAttackChance)]
    [InlineData(Attrib.FlameWaveOnMeleeAttackChance)]
    [InlineData(Attrib.LavaBallOnMeleeAttackChance)]
    [InlineData(Attrib.DoomOnMeleeAttackChance)]
    [InlineData(Attrib.MeteorOnAttackChance)]
    [InlineData(Attrib.AutoBombOnAttackChance)]
    [InlineData(Attrib.RandomProjectileChanceOnMelee)]
    [InlineData(Attrib.Relic_SnowballDamage)]
    [InlineData(Attrib.Relic_AncientVineDamage)]
    public void A_swing_with_an_attack_effect_hurts_monsters_out_of_reach(Attrib gift)
    {
        Game.Def.snowballRelicChance = Game.Def.rootRelicChance = 100;
        var crowd = new List<Monster>();
        for (var y = 2.6f; y < 6; y += 0.8f)
            crowd.AddRange([Put(-1, y), Put(0, y), Put(1, y)]);
        Assert.False(SwingHurts(crowd));
        Have(gift, 100);
        Assert.True(SwingHurts(crowd));
    }

    [Fact]
    public void Every_special_combo_and_chain_attack_of_a_weapon_affects_monsters()
    {
        // The first monster stands where objects that circle the hero can hit it.
        var crowd = new List<Monster> { Put(1, 0.5f, 1e6f) };
        for (var y = 2.6f; y < 6; y += 0.8f)
            crowd.AddRange([Put(-1, y, 1e6f), Put(0, y, 1e6f), Put(1, y, 1e6f)]);
        var weapons = DefManager._gearDefs.Values.Where(def => def.type == GearType.Weapon).ToList();
        foreach (var id in weapons.Select(def => def.specialAttackId).Distinct())
        {
            hero.specialAttack.Init(SpecialAttackDefs.GetDefOfId(id), hero);
            hero.specialAttack.StartHoldingSpecial();
            Wait(3);
            Check($"special attack {id}", hero.specialAttack.EndHoldingSpecial);
        }
        foreach (var combo in weapons.Select(def => ComboAttackDefs.GetDefOfId(def.comboAttackId)!).Distinct())
        {
            hero.comboAttack.Init(combo, hero);
            foreach (var phase in combo.phases)
            {
                hero.comboAttack.activePhase = phase;
                Check($"{phase.projectile}", () => hero.comboAttack.ReleaseCombo());
            }
        }
        foreach (var phase in AttackChainDefs.attackChainDefs.Values.SelectMany(chain => chain.phases).Where(phase => phase.spawnables.battleEffects.Count > 0))
            Check($"{phase.animation}", () => phase.spawnables.Spawn(new(hero.CenterPos, 0), -1));

        void Check(string what, Action letLoose)
        {
            crowd.ForEach(monster => monster.ClearStatusEffects());
            var before = crowd.Sum(monster => (double)monster.CurHP);
            letLoose();
            Wait(3);
            Assert.True(
                crowd.Sum(monster => (double)monster.CurHP) < before || crowd.Exists(monster => monster.HasStatusEffect(StatusEffectType.ShadowTouch)),
                what
            );
        }
    }

    /// <summary>One weapon releases souls, the other one heals the hero.</summary>
    [Theory]
    [InlineData(11, StatusEffectType.Souls)]
    [InlineData(41, StatusEffectType.Harvester)]
    public void A_charged_attack_uses_up_the_stacks_gathered_by_combos(int weapon, StatusEffectType gathered)
    {
        var def = DefManager.GetGearDef(weapon)!;
        hero.comboAttack.Init(ComboAttackDefs.GetDefOfId(def.comboAttackId), hero);
        hero.specialAttack.Init(SpecialAttackDefs.GetDefOfId(def.specialAttackId), hero);
        for (var i = 0; i < 3; i++)
        {
            hero.comboAttack.activePhase = ComboAttackDefs.GetDefOfId(def.comboAttackId)!.phases[0];
            hero.comboAttack.ReleaseCombo();
        }
        Assert.Equal(3, hero.GetStatusEffectsOfType(gathered).Count);
        hero.SetCurrentHP(10);
        hero.specialAttack.StartHoldingSpecial();
        Wait(3);
        hero.specialAttack.EndHoldingSpecial();
        Wait(1);
        Assert.Empty(hero.GetStatusEffectsOfType(gathered));
        Assert.Equal(gathered == StatusEffectType.Harvester, hero.GetCurrentHP() > 30);
    }

    bool SwingHurts(List<Monster> crowd)
    {
        hero.UseWeapon();
        Wait(3);
        return crowd.Exists(monster => monster.CurHP < monster.MaxHP);
    }

    [Theory]
    [InlineData(Attrib.WeaponBleedChance, StatusEffectType.Bleed)]
    [InlineData(Attrib.Weapon_BurnChance, StatusEffectType.Burn)]
    [InlineData(Attrib.Weapon_PoisonChance, StatusEffectType.Poison)]
    [InlineData(Attrib.Weapon_FearChance, StatusEffectType.Fear)]
    [InlineData(Attrib.Weapon_FrostChance, StatusEffectType.Frost)]
    public void A_weapon_hit_applies_its_status_effect(Attrib gift, StatusEffectType ailment)
    {
        Have(gift, 100);
        var monster = Put(0, 1);
        hero.WeaponDamageMonster(monster);
        Assert.True(monster.HasStatusEffect(ailment));
    }

    [Theory]
    [InlineData(Attrib.DoubleAttackChance)]
    [InlineData(Attrib.Weapon_AdditionalLightningDamage)]
    [InlineData(Attrib.Weapon_LunarChance)]
    [InlineData(Attrib.Weapon_SmiteChance)]
    [InlineData(Attrib.IceOnMeleeDamageChance)]
    [InlineData(Attrib.WeaponBleedChance)]
    [InlineData(Attrib.Weapon_BurnChance)]
    [InlineData(Attrib.Weapon_PoisonChance)]
    public void A_weapon_hit_with_a_follow_up_effect_hurts_more_than_once(Attrib gift)
    {
        Have(gift, 100);
        var monster = Put(0, 1, 5000);
        var hits = Hits(monster);
        Wait(0.1f);
        hero.WeaponDamageMonster(monster);
        Wait(3, () => Game.UpdateMonsters(Game.dt));
        Assert.True(hits.Count > 1);
    }

    /// <summary>These skills only display a number; the value that takes effect is defined in a status effect.</summary>
    [Theory]
    [InlineData(SkillDef.SHIELD_LINGER_DEF_ID, StatusEffectType.ShieldLinger)]
    [InlineData(SkillDef.REVITALIZE_DEF_ID, StatusEffectType.PotionPowerIncrease)]
    public void The_value_shown_by_a_skill_equals_that_of_its_status_effect(int id, StatusEffectType type)
    {
        var promised = DefManager.GetSkillDef(id)!.bonusAttribs[0];
        foreach (var level in (int[])[1, 5])
            Assert.Equal(promised.value + promised.growth * (level - 1), new StatusEffect(type, hero, level).GetAttributeValue(promised.attribute), 0.001f);
    }

    [Fact]
    public void Lightning_hands_last_as_long_as_their_enchantment_says()
    {
        Have(Attrib.Enchant_LightningHands, 6);
        Learn(3).Use(true);
        Assert.Equal(6, Until(() => !hero.HasStatusEffect(StatusEffectType.LightningHands)), 0.1f);
    }
}
