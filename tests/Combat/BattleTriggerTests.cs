using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>Effects that gear can trigger by itself.</summary>
public sealed class BattleTriggerTests : ShotTest
{
    public BattleTriggerTests() => BattleTriggers.InitializeForBattle();

    void Register(BattleTriggerDef trigger) =>
        CharacterClassInst.OnGearPerkUnlocked(hero, new GearInstance { level = 3 }, new GearPerkDef { hasEffectTrigger = true, EffectTrigger = trigger });

    /// <summary>Attacks in the same way as a tap does.</summary>
    void Attack()
    {
        BattleTriggers.Tick(Game.dt);
        BattleTriggers.TriggerTripped(TriggerType.OnAttack, hero);
    }

    [Fact]
    public void The_shadow_soldier_attacks_the_nearest_monster_and_has_a_cooldown()
    {
        Monster[] monsters = [Put(0, 4), Put(0, 2)];
        Fly(1);
        Register(PerkExhibit.Triggers["shadow"]);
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

    /// <summary>Triggers when there is a crowd, or when enough time has passed since the last time.</summary>
    [Theory]
    [InlineData(3, 0, true)]
    [InlineData(1, 0, false)]
    [InlineData(1, 11, true)]
    public void A_trigger_with_two_conditions_acts_when_either_holds(int crowd, float seconds, bool expected)
    {
        for (var i = 0; i < crowd; i++)
            Put(i - 1, 3);
        Fly(1);
        Register(PerkExhibit.Triggers["dawn"]);
        BattleTriggers.Tick(seconds);
        BattleTriggers.TriggerTripped(TriggerType.OnAttack, ActorFactory.activeMonsterList[0]);
        Assert.Empty(Game.battleEffects);
        Attack();
        Assert.Equal(expected ? 1 : 0, Game.battleEffects.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bonus_for_critical_health_ends_with_the_next_attack_or_the_run(bool concluded)
    {
        var luck = hero.GetAttributeValue(Attrib.Luck);
        Register(PerkExhibit.Triggers["rage"]);
        BattleTriggers.TriggerTripped(TriggerType.EnterCriticalHealth, hero);
        FlySeconds(1);
        Assert.Equal(
            (luck + 5, true, new Color(1, 0.6f, 0.6f, 1)),
            (hero.GetAttributeValue(Attrib.Luck), hero.HasStatusEffect(StatusEffectType.StrUp), Game.globalColor)
        );
        if (concluded)
            Attack();
        else
            Game.SceneCleanup();
        Assert.Equal((luck, false), (hero.GetAttributeValue(Attrib.Luck), hero.HasStatusEffect(StatusEffectType.StrUp)));
        Assert.Equal(concluded ? new Color(1, 0.6f, 0.6f, 1) : Color.White, Game.globalColor);
    }

    [Fact]
    public void A_delayed_trigger_action_waits_while_paused()
    {
        Register(PerkExhibit.Triggers["javelin"]);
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
