namespace Emberway.Tests.Hero;

public sealed class SwingTests : FightTest
{
    [Fact]
    public void A_swing_starts_at_once_and_the_next_one_waits_for_its_end()
    {
        Have(Attrib.Dexterity, 0);
        Have(Attrib.AttackTimeDecrease, 0);
        hero.UseWeapon();
        Assert.Equal("attack_2", hero.CurrentAnimation);
        var swing = hero.weaponSwingId;
        Step();
        hero.UseWeapon();
        Assert.Equal(swing, hero.weaponSwingId);
        Assert.Equal(0.55f, Until(() => hero.CurrentAnimation != "attack_2", 2), 0.06f);
        Assert.False(hero.IsAttacking);
        hero.UseWeapon();
        Assert.Equal("Attack", hero.CurrentAnimation);
    }

    [Fact]
    public void A_swing_strikes_those_in_its_reach_once()
    {
        Monster[] near = [Put(0, 1), Put(0.4f, 1.2f)];
        var far = Put(0, 4);
        hero.UseWeapon();
        Until(() => !hero.IsAttacking, 2);
        Assert.All(near, monster => Assert.InRange(monster.CurHP, 900, 999));
        Assert.Equal((1000, 2), (far.CurHP, hero.comboAttack.curHits));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(4, true)]
    public void Only_a_swing_that_touches_nobody_stirs_up_dust(float monsterAhead, bool dust)
    {
        Put(0, monsterAhead);
        hero.UseWeapon();
        var seen = false;
        Until(() => (seen |= Game.currentGenEffects.Exists(effect => effect.currentDef!.type == GenEffectType.LargeDust)) || !hero.IsAttacking, 2);
        Assert.Equal(dust, seen);
    }

    /// <summary>Each frame defines the area that is hit, and whether it hits again.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Collider_frames_decide_where_and_how_often_a_weapon_hits(int blows, bool again)
    {
        WeaponColliderFrame Circle(bool additional) =>
            new()
            {
                additionalHit = additional,
                circleCollider = new()
                {
                    enabled = true,
                    radius = 0.5f,
                    offsetX = 2,
                },
            };
        var data = new WeaponColliderData
        {
            weaponType = GearSubtype.Sword,
            animations = [new() { type = PlayerAnimations.attack_2, frames = [new(), Circle(false), Circle(again), new(), new(), new()] }],
        };
        DefManager._gearValues.weaponColliders = [data];
        DefManager._gearValues.Initialize();
        Start();
        var (aside, ahead) = (Put(2, 0), Put(0, 1));
        var taken = 0;
        aside.OnTakeDamage += _ => taken++;
        hero.UseWeapon();
        Until(() => !hero.IsAttacking, 2);
        Assert.Equal((blows, 1000f), (taken, ahead.CurHP));
    }

    [Theory]
    [InlineData(Attrib.DoubleStrikeChance, 2, false)]
    [InlineData(Attrib.TripleStrikeChance, 3, false)]
    [InlineData(Attrib.TripleStrikeChance, 3, true)]
    public void Extra_swings_of_one_tap_take_the_time_of_one_swing(Attrib chance, int swings, bool ofChain)
    {
        Have(chance, 100);
        var plain = Player.GetAttackTime(hero.attributes, hero.WeaponInst);
        if (ofChain)
            hero.attackChainsToPickFrom = [new() { phases = [new() { animation = PlayerAnimations.Thrust, targetAnimTime = plain }] }];
        hero.UseWeapon();
        Assert.Equal(plain, Until(() => !hero.IsAttacking, 3), 0.15f);
        Assert.Equal((swings, "Idle"), (hero.weaponSwingId, hero.CurrentAnimation));
    }

    [Fact]
    public void An_attack_chain_continues_only_while_it_hits()
    {
        AttackChainPhase Phase(PlayerAnimations animation) => new() { animation = animation, targetAnimTime = 0.3f };
        hero.attackChainsToPickFrom =
        [
            new() { phases = [Phase(PlayerAnimations.chain_pierce), Phase(PlayerAnimations.whirlwind), Phase(PlayerAnimations.Thrust)] },
        ];
        Assert.Equal(["chain_pierce", "chain_pierce"], Swings(2));
        Put(0, 0.8f);
        Assert.Equal(["chain_pierce", "whirlwind", "Thrust", "chain_pierce"], Swings(4));
        Seconds(5.5f);
        Assert.Equal(["chain_pierce"], Swings(1));
    }

    [Fact]
    public void A_guard_ends_the_swing_that_it_interrupts()
    {
        var monster = Put(0, 1);
        hero.UseWeapon();
        hero.Block();
        Until(() => hero.CurrentAnimation != Player.ANIM_GUARD, 2);
        Assert.Equal(1000, monster.CurHP);
    }

    /// <summary>Each of these effects has its own pose, which must not interrupt the swing.</summary>
    [Theory]
    [InlineData(Attrib.AutoBombOnAttackChance)]
    [InlineData(Attrib.LightningBoltOnMeleeAttackChance)]
    [InlineData(Attrib.FreeAbilityOnAttackChance)]
    public void A_swing_that_triggers_an_effect_still_hits(Attrib chance)
    {
        Have(chance, 100);
        hero.SetBattleAbility(0, CharacterClassInst.CreateBattleAbility(null, 3));
        var (monster, struck) = (Put(0, 1), 0);
        monster.OnTakeDamage += blow => struck += blow.fromPlayerWeapon ? 1 : 0;
        hero.UseWeapon();
        Until(() => !hero.IsAttacking, 2);
        Assert.Equal((1, chance == Attrib.FreeAbilityOnAttackChance), (struck, hero.GetBattleAbility(0)!.IsOnCooldown()));
    }

    /// <summary>Equips each weapon in the middle of a run, as when it is found on the road.</summary>
    [Fact]
    public void Every_weapon_has_its_own_attacks_and_all_its_chain_swings_hit_in_front()
    {
        var monster = Put(0, 1.2f, 1e7f);
        var (place, blows) = (monster.Position, 0);
        monster.OnTakeDamage += _ => blows++;
        foreach (var def in DefManager._gearDefs.Values.Where(def => def.type == GearType.Weapon).Reverse())
        {
            PlayerManager.AddGearInstance(new GearInstance { gearDefId = def.id, level = 1 });
            hero.ClassInst!.Equip(EquipSlotType.Weapon, 0, def.id);
            hero.RefreshEquipment();
            Assert.Equal((def.comboAttackId, def.specialAttackId), (hero.comboAttack.def!.id, hero.specialAttack.currentDef!.id));
            Assert.Equal(def.attackChainIds.Select(chain => chain.id), hero.attackChainsToPickFrom.Select(chain => chain.id));
            foreach (var phase in hero.attackChainsToPickFrom.SelectMany(chain => chain.phases).ToList())
            {
                (monster.Transform.Position, blows) = (place, 0);
                hero.attackChainsToPickFrom = [new() { phases = [phase] }];
                hero.UseWeapon();
                Until(() => !hero.IsAttacking, 3);
                Assert.True(blows > 0, $"{def.niceName}: {phase.animation}");
            }
        }
    }

    string[] Swings(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(_ =>
                {
                    hero.UseWeapon();
                    var clip = hero.CurrentAnimation;
                    Until(() => hero.CurrentAnimation != clip, 3);
                    return clip;
                }),
        ];
}
