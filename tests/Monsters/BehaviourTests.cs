namespace Emberway.Tests.Monsters;

public sealed class BehaviourTests : MonsterTest
{
    static MonsterCondition If(MonsterStateConditionType type, MonsterStateConditionComparison comparer = default, int value = 0) =>
        new()
        {
            type = type,
            comparer = comparer,
            requiredValue = value,
        };

    static MonsterStateTree State(string name, MonsterCondition? enter = null, MonsterStateAction begin = default, bool once = false, float damage = 0) =>
        new()
        {
            name = name,
            enterCondition = enter ?? new(),
            enterStateAction = begin,
            oneShotState = once,
            rawAttribBonuses = damage == 0 ? [] : [new RawAttributeBonus(Attrib.Damage, damage, 0, false)],
        };

    /// <summary>An attack hits on its marked frame, from the monster's position at that moment.</summary>
    [Fact]
    public void A_melee_monster_approaches_attacks_and_wanders()
    {
        var def = Kind(def =>
        {
            (def.meleeAttackDist, def.moveSpeed, def.wanderMinTime, def.wanderMaxTime, def.wanderBox) = (0.3f, 3, 1, 1, new(3, 2));
            (def.offsets.attackCircleOffset, def.offsets.attackRadius) = (new(0, -1.05f), 0.6f);
            def.monsterStateDef = Doing(MonsterStateAction.MeleeAtk);
            def.cachedAnims!.meleeattack = Clip(false, "EnableAttack");
        });
        var monster = Make(def, 1, 5);
        var strikes = 0;
        hero.OnMonsterAttackAttempt += _ => ++strikes < 0;
        Seconds(2);
        Assert.Equal(1, strikes);
        Assert.InRange(monster.Position.Y, 1.04f, 4);
        Seconds(4);
        Assert.InRange(strikes, 2, 4);
    }

    [Fact]
    public void A_sleeping_monster_does_not_slow_the_hero_and_wakes_at_a_noise()
    {
        var monster = Make(Kind(def => (def.InnocentUntilAwaken, def.innocentTriggerRadius) = (true, 12)), 1, 2);
        Seconds(1);
        Assert.Equal(("idle", true), (monster.orvAnimator.CurrentAnimationKey, monster.innocent));
        Assert.False(monster.applyingPlayerSlow);
        hero.MadeNoise();
        Assert.False(monster.innocent);
    }

    [Fact]
    public void A_spider_that_is_not_woken_stays_behind()
    {
        const int spider = 21;
        var sleeper = Make(Game.Def.MonsterDefs.GetDefOfId(spider)!, 1, 2);
        for (var step = 0; step < 120; step++)
        {
            hero.Transform.Position = hero.Transform.Position.ModY(0.05f);
            CameraController.SnapToPlayer();
            Steps();
            Assert.Equal(2, sleeper.Position.Y, 0.01f);
        }
        // On the screen behind the hero it sleeps on; woken, it would be moved back in front of the hero.
        hero.MadeNoise();
        Assert.True(sleeper.innocent);
        hero.Transform.Position = hero.Transform.Position.ModY(10);
        CameraController.SnapToPlayer();
        Steps();
        Assert.Empty(ActorFactory.activeMonsterList);
    }

    [Theory]
    [InlineData(6.5f)]
    [InlineData(4)]
    public void A_noise_wakes_a_moss_troll_for_good(float distance)
    {
        const int mossTroll = 22;
        var troll = Make(Game.Def.MonsterDefs.GetDefOfId(mossTroll)!, 1, distance);
        var strikes = 0;
        hero.OnMonsterAttackAttempt += _ => ++strikes < 0;
        Seconds(5);
        Assert.Equal(("Asleep", 0), (troll.stateManager.CurrentState?.name, strikes));
        hero.MadeNoise();
        Seconds(15);
        Assert.True(strikes > 1, $"{strikes} {troll.Position}");
    }

    [Fact]
    public void A_monster_enters_its_first_possible_state_and_has_its_bonuses_only_there()
    {
        var def = Kind(
            def =>
                def.monsterStateDef = new()
                {
                    monsterStates =
                    [
                        State("once", once: true, begin: MonsterStateAction.Surprised, damage: 5),
                        State("hurt", If(MonsterStateConditionType.MonsterHealthPerc, MonsterStateConditionComparison.LessThan, 50), damage: 7),
                        State("never", If(MonsterStateConditionType.EMPTY), damage: 100),
                        State("plain"),
                    ],
                },
            "surprise"
        );
        var monster = Make(def);
        Assert.Equal(("once", 15), (monster.stateManager.CurrentState!.name, monster.GetAttributeValue(Attrib.Damage)));
        def.monsterStateDef!.monsterStates[0].enterCondition.type = MonsterStateConditionType.EMPTY;
        Seconds(0.2f);
        Assert.Equal("once", monster.stateManager.CurrentState.name);
        Seconds(0.6f);
        Assert.Equal(("plain", 10), (monster.stateManager.CurrentState.name, monster.GetAttributeValue(Attrib.Damage)));
        monster.TakeDamage(Blow(51), null);
        Steps(4);
        Assert.Equal(("hurt", 17), (monster.stateManager.CurrentState.name, monster.GetAttributeValue(Attrib.Damage)));
    }

    [Fact]
    public void A_noise_interrupts_a_monster_state_and_leaves_no_bonus_behind()
    {
        var def = Kind(
            def =>
                def.monsterStateDef = new()
                {
                    monsterStates =
                    [
                        State("noise", If(MonsterStateConditionType.PlayerMadeNoise), MonsterStateAction.Surprised, damage: 3),
                        State("plain", damage: 5),
                    ],
                },
            "surprise"
        );
        var monster = Make(def);
        hero.MadeNoise();
        Assert.Equal(("surprise", 13), (monster.orvAnimator.CurrentAnimationKey, monster.GetAttributeValue(Attrib.Damage)));
        Seconds(1);
        Assert.Equal(15, monster.GetAttributeValue(Attrib.Damage));
    }

    [Fact]
    public void A_monster_without_states_or_with_a_dead_master_dies()
    {
        Assert.False(Make(Kind(def => def.monsterStateDef = null)).IsAlive());
        var buddy = Make(Kind(def => def.aiType = MonsterAIType.CloseBuddy));
        var master = Make(Kind());
        buddy.master = master;
        Seconds(0.5f);
        Assert.True(buddy.IsAlive());
        master.InstaKill();
        Seconds(0.5f);
        Assert.False(buddy.IsAlive());
    }

    /// <summary>A healer does nothing while all monsters have full health.</summary>
    [Fact]
    public void A_healer_heals_only_wounded_monsters()
    {
        var healer = Make(
            Kind(def =>
            {
                (def.id, def.ap) = (2, 10);
                def.cachedAnims!.ability_0 = new()
                {
                    animation = Clip(false, "ShamanHeal"),
                    apCostPerUse = 3,
                    abilityAttackRate = 3,
                    valueBase = 20,
                    rangeMin = 1,
                    rangeMax = 9,
                    rangeWidth = 9,
                };
                def.monsterStateDef = Doing(MonsterStateAction.Ability);
                def.monsterStateDef.monsterStates[0].monsterDecisions.monsterDecisions[0].conditions.Add(If(MonsterStateConditionType.CanUseAbility));
            }),
            1,
            4
        );
        var patient = Make(Kind());
        healer.spriteRenderer.Sprite = patient.spriteRenderer.Sprite = null;
        Seconds(1);
        Assert.Equal(10, healer.CurAP);
        patient.TakeDamage(Blow(60), null);
        Seconds(4);
        Assert.Equal((7, 60), (healer.CurAP, patient.CurHP));
    }

    [Fact]
    public void A_monster_that_can_only_cast_repeats_it_after_the_cooldown()
    {
        var caster = Make(
            Kind(def =>
            {
                def.ap = 10;
                def.cachedAnims!.ability_0 = new()
                {
                    animation = Clip(),
                    apCostPerUse = 3,
                    abilityAttackRate = 1,
                    rangeMax = 9,
                    rangeWidth = 9,
                };
                def.monsterStateDef = Doing(MonsterStateAction.Ability);
            })
        );
        Seconds(0.8f);
        Assert.Equal(7, caster.CurAP);
        Seconds(2.9f);
        Assert.Equal((1, false), (caster.CurAP, caster.DoingAction));
    }

    [Fact]
    public void Monsters_stop_while_the_hero_is_dead_and_are_not_flung_away_afterwards()
    {
        var monster = Make(Kind(def => def.monsterStateDef = Doing(MonsterStateAction.Wander)));
        hero.SetCurrentHP(0);
        var place = monster.Position;
        for (var step = 0; step < 60; step++)
        {
            monster.AddForce(new(0.1f, 0), 0, default);
            Steps();
        }
        Assert.Equal(place, monster.Position);
        Assert.Equal("idle", monster.orvAnimator.CurrentAnimationKey);
        hero.ResetHP();
        Steps();
        Assert.InRange(monster.Position.X - place.X, -0.2f, 0.2f);
    }
}
