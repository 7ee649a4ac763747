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
    public void A_soldier_comes_for_the_nearest_and_then_rests()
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
    public void Conditions_may_be_joined(int crowd, float seconds, bool expected)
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
    public void What_critical_health_gives_goes_with_the_next_attack_or_with_the_run(bool concluded)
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
    public void An_action_that_waits_does_not_act_in_a_pause()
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
