namespace Emberway.Tests.Hero;

public sealed class SpecialAttackTests : FightTest
{
    SpecialAttack Special => hero.specialAttack;

    void Learn(params SpecialAttackPhase[] phases)
    {
        Special.Init(
            new SpecialAttackDef
            {
                id = 900,
                phases = phases,
                projectileSpread = 0.5f,
            },
            hero
        );
        Have(Attrib.ChargeSpecialIncrease, 0);
    }

    static SpecialAttackPhase Phase(float time, SpecialAttackAnim anim = SpecialAttackAnim.LvlOne) => new() { phaseTime = time, animationLvl = anim };

    [Fact]
    public void A_charged_attack_grows_phase_by_phase_and_a_hit_sets_it_back()
    {
        var (started, ended) = (0, 0);
        Special.onChargeStarted += () => started++;
        Special.onChargeEnded += () => ended++;
        Learn(Phase(1), Phase(1, SpecialAttackAnim.LvlTwo), Phase(1, SpecialAttackAnim.LvlThree));
        Special.StartHoldingSpecial();
        Special.StartHoldingSpecial();
        Assert.Equal(1, Until(() => Special.currentPhaseIndex == 1, 2), 0.05f);
        Assert.Equal(0.5f, Special.ChargeRatio, 0.02f);
        hero.TakeDamage(
            new DamageData
            {
                amount = 1,
                source = Put(0, 1),
                canBeDodged = false,
            },
            null
        );
        Assert.Equal(1.1f, Until(() => Special.OnMaxPhase(), 2), 0.05f);
        hero.UseSpecialAttack();
        Assert.Equal((1, 1, false), (started, ended, Special.inAction));
        Special.StartHoldingSpecial();
        Assert.False(Special.inAction);
        Until(() => !Special.active, 2);
        Special.StartHoldingSpecial();
        Assert.True(Special.inAction);
    }

    [Theory]
    [InlineData(10, 2, 4, 5)]
    [InlineData(10, 1, 4, 2)]
    [InlineData(1, 1, 4, 1)]
    public void The_level_of_a_charged_attack_follows_weapon_level_and_phase(int weaponLevel, int reached, int phases, int level)
    {
        hero.WeaponInst!.level = weaponLevel;
        Learn([.. Enumerable.Repeat(new SpecialAttackPhase { phaseTime = 0.1f, statusEffect = StatusEffectType.Haste }, phases)]);
        Special.StartHoldingSpecial();
        Until(() => Special.currentPhaseIndex == reached - 1, 2);
        hero.UseSpecialAttack();
        Assert.Equal(level, hero.GetFirstStatusEffectOfType(StatusEffectType.Haste)!.level);
    }

    [Fact]
    public void A_fully_charged_Harvester_heals_the_hero()
    {
        Special.Init(
            new SpecialAttackDef
            {
                id = SpecialAttack.HARVESTOR_DEF_ID,
                phases = [Phase(0.1f), Phase(0.1f)],
                value1 = 4,
                value2 = 1,
            },
            hero
        );
        for (var i = 0; i < 3; i++)
            hero.AddStatusEffect(new StatusEffect(StatusEffectType.Harvester, hero, 1));
        hero.SetCurrentHP(20);
        Have(Attrib.BonusHealingPercent, 0);
        Special.StartHoldingSpecial();
        Until(() => Special.OnMaxPhase(), 2);
        hero.UseSpecialAttack();
        Assert.Equal((35, 0), (hero.GetCurrentHP(), hero.HarvesterStacks));
    }

    [Fact]
    public void A_combo_grows_with_hits_up_to_its_last_unlocked_phase()
    {
        ComboAttackPhase Combo(int hits, int skill) =>
            new()
            {
                hits = hits,
                requiredSkillLv = skill,
                statusEffect = StatusEffectType.Haste,
            };
        hero.comboAttack.Init(new ComboAttackDef { phases = [Combo(5, 0), Combo(10, 0), Combo(15, 99)], levelModifier = 2.7f }, hero);
        Assert.Equal((15, 2), (hero.comboAttack.totalHits, hero.comboAttack.totalPhases));
        Assert.False(hero.comboAttack.ReleaseCombo());
        for (var i = 1; i <= 20; i++)
        {
            hero.comboAttack.Hit();
            Assert.Equal(
                i < 5 ? -1
                    : i < 15 ? 0
                    : 1,
                Array.IndexOf(hero.comboAttack.def!.phases, hero.comboAttack.activePhase)
            );
        }
        Assert.Equal((15, 1f), (hero.comboAttack.curHits, hero.comboAttack.chargeRatio));
        Assert.True(hero.comboAttack.ReleaseCombo());
        Assert.Equal((0, 2), (hero.comboAttack.curHits, hero.GetFirstStatusEffectOfType(StatusEffectType.Haste)!.level));
    }

    [Fact]
    public void Releasing_souls_turns_each_into_a_projectile()
    {
        hero.comboAttack.Init(new ComboAttackDef { phases = [new ComboAttackPhase { hits = 3, projectile = ProjectileType.MagicJavelin }] }, hero);
        for (var i = 0; i < 3; i++)
            hero.AddStatusEffect(new StatusEffect(StatusEffectType.Souls, hero, 1));
        Game.StartRunCR(hero.comboAttack.ReleaseSoulsCR(2));
        Until(() => hero.SoulStacks == 0, 1);
        Assert.Equal([2, 2, 2], ProjectileManager.activeProjectiles.Select(projectile => projectile.Level));
    }

    [Fact]
    public void Only_a_charged_beam_gets_the_bonus_for_charged_attacks()
    {
        var charged = new List<bool>();
        var target = Put(0, 2);
        target.OnTakeDamage += damage => charged.Add(damage.isWeaponSpecial);
        ActorFactory.currentOnScreenMonsters.Add(target);
        hero.comboAttack.Init(new ComboAttackDef { phases = [new ComboAttackPhase { hits = 1, battleEffect = BattleEffectType.LunarBeam }] }, hero);
        hero.comboAttack.Hit();
        Assert.True(hero.comboAttack.ReleaseCombo());
        Until(() => charged.Count == 1, 3);
        Learn(new SpecialAttackPhase { battleEffect = BattleEffectType.LunarBeam });
        Special.StartHoldingSpecial();
        Special.EndHoldingSpecial();
        Until(() => charged.Count == 2, 3);
        Assert.Equal([false, true], charged);
    }
}
