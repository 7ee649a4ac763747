using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>What gear may set off by itself.</summary>
public sealed class BattleTriggerTests : ShotTest
{
    static readonly BattleTriggerConditionDef everyTenSeconds = new()
    {
        conditionType = TriggerActionConditionType.LimitedTimeInterval,
        number = 10,
        timeStartsReady = true,
    };

    public BattleTriggerTests() => BattleTriggers.InitializeForBattle();

    void Register(BattleTriggerDef trigger) =>
        BattleTriggers.RegisterGearPerkEffect(hero, new GearInstance { level = 3 }, new GearPerkDef { hasEffectTrigger = true, EffectTrigger = trigger });

    /// <summary>As a tap does.</summary>
    void Attack()
    {
        BattleTriggers.Tick(Game.dt);
        BattleTriggers.TriggerTripped(TriggerType.OnAttack, hero);
    }

    [Fact]
    public void A_soldier_comes_for_the_nearest_and_then_rests()
    {
        Monster[] monsters = [Put(0, 4), Put(0, 2)];
        Fly(1);
        Register(
            new BattleTriggerDef
            {
                initiatedOn = TriggerType.OnAttack,
                initiateConditions = [everyTenSeconds],
                actions =
                [
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.BattleEffect,
                        battleEffectType = BattleEffectType.ShadowSoldier,
                        target = ActionTargetType.ClosestMonsters,
                        targetCount = 1,
                    },
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.PlaySound,
                        sound = SoundFXType.BattleEnemySurprised,
                        target = ActionTargetType.Self,
                    },
                ],
            }
        );
        Attack();
        Attack();
        Assert.Single(Game.battleEffects);
        FlySeconds(2);
        Assert.Equal([false, true], monsters.Select(monster => Lost(monster) > 0));
        Assert.Empty(Game.battleEffects);
        BattleTriggers.Tick(11);
        Attack();
        Assert.Single(Game.battleEffects);
    }

    /// <summary>A crowd, or enough time since the last.</summary>
    [Theory]
    [InlineData(3, 0, true)]
    [InlineData(1, 0, false)]
    [InlineData(1, 11, true)]
    public void Conditions_may_be_joined(int crowd, float seconds, bool expected)
    {
        for (var i = 0; i < crowd; i++)
            Put(i - 1, 3);
        Fly(1);
        var enough = new BattleTriggerConditionDef
        {
            conditionType = TriggerActionConditionType.EnemiesOnScreen,
            number = 2,
            comparisonType = ConditionComparison.GreaterThan,
        };
        var rested = new BattleTriggerConditionDef
        {
            conditionType = TriggerActionConditionType.LimitedTimeInterval,
            number = 10,
            appending = ConditionAppending.OR,
        };
        Register(
            new BattleTriggerDef
            {
                initiatedOn = TriggerType.OnAttack,
                initiateConditions =
                [
                    new() { conditionType = TriggerActionConditionType.Source, isSelf = true },
                    new() { appendedConditions = [enough, rested] },
                ],
                actions =
                [
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.BattleEffect,
                        battleEffectType = BattleEffectType.EdgeOfDawn,
                        target = ActionTargetType.RandomMonsters,
                        targetCount = 1,
                    },
                ],
            }
        );
        BattleTriggers.Tick(seconds);
        BattleTriggers.TriggerTripped(TriggerType.OnAttack, ActorFactory.activeMonsterList[0]);
        Assert.Empty(Game.battleEffects);
        Attack();
        Assert.Equal(expected ? 1 : 0, Game.battleEffects.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_critical_health_gives_goes_with_the_next_attack_or_with_the_run(bool concluded)
    {
        var luck = hero.GetAttributeValue(Attrib.Luck);
        Register(
            new BattleTriggerDef
            {
                initiatedOn = TriggerType.EnterCriticalHealth,
                concludedOn = TriggerType.OnAttack,
                actions =
                [
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.AttributeChange,
                        attributeChange = new AttributeChangeDef
                        {
                            affectedAttribute = Attrib.Luck,
                            isRawBonus = true,
                            baseIncrease = 5,
                        },
                    },
                    new TriggerActionDef { actionType = TriggerAction.StatusEffect, StatusEffect = StatusEffectType.StrUp },
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.GlobalColorChange,
                        RedAmount = 1,
                        duration = 0.5f,
                    },
                ],
            }
        );
        BattleTriggers.TriggerTripped(TriggerType.EnterCriticalHealth, hero);
        FlySeconds(1);
        Assert.Equal(
            (luck + 5, true, new Color(1, 0, 0, 1)),
            (hero.GetAttributeValue(Attrib.Luck), hero.HasStatusEffect(StatusEffectType.StrUp), Game.globalColor)
        );
        if (concluded)
            Attack();
        else
            Game.SceneCleanup();
        Assert.Equal((luck, false), (hero.GetAttributeValue(Attrib.Luck), hero.HasStatusEffect(StatusEffectType.StrUp)));
        Assert.Equal(concluded ? new Color(1, 0, 0, 1) : Color.White, Game.globalColor);
    }

    [Fact]
    public void An_action_that_waits_does_not_act_in_a_pause()
    {
        Register(
            new BattleTriggerDef
            {
                initiatedOn = TriggerType.OnAttack,
                actions =
                [
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.SpawnProjectile,
                        projectileType = ProjectileType.MagicJavelin,
                        targetOffsetX = 1,
                        offsetType = TargetOffsetType.RandomFlipX,
                        movementNormalY = 1,
                        actionStartDelay = 0.5f,
                    },
                    new TriggerActionDef
                    {
                        actionType = TriggerAction.BattleEffect,
                        battleEffectType = BattleEffectType.GrandFinale,
                        target = ActionTargetType.RelativeScreenPosition,
                        targetOffsetX = 0.5f,
                        targetOffsetY = 0.5f,
                    },
                ],
            }
        );
        Attack();
        Game.state = GameState.Paused;
        FlySeconds(1);
        Assert.Empty(ProjectileManager.activeProjectiles);
        Game.state = GameState.Playing;
        FlySeconds(0.6f);
        Assert.Equal(1, MathF.Abs(Assert.Single(ProjectileManager.activeProjectiles).Transform.Position.X - Feet.X), 0.1f);
        Assert.Single(Game.battleEffects);
    }
}
