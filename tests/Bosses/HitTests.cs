namespace Emberway.Tests.Bosses;

/// <summary>The damage that a boss takes, parries and deals, and its death.</summary>
public sealed class HitTests : BossTest
{
    DamageData Blow(float amount) =>
        new()
        {
            amount = amount,
            ignoresDefense = true,
            source = hero,
            fromPlayerWeapon = true,
        };

    [Fact]
    public void A_boss_parries_only_while_a_parry_state_is_off_cooldown()
    {
        var open = State(0, "open", 30);
        var answer = State(1, "parry", 1, 10);
        (open.canBeParried, answer.isParryState) = (true, true);
        var boss = Meet([open, answer], Phase(0));
        Fight(0.1f);

        Assert.False(boss.monster.TakeDamage(Blow(10), null));
        Assert.Equal((100, "parry"), (boss.monster.CurHP, boss.currentState!.name));
        boss.SetStateToSpecific(0);
        Assert.True(boss.monster.TakeDamage(Blow(10), null));
        Assert.Equal("open", boss.currentState!.name);
    }

    [Fact]
    public void Boss_damage_includes_the_modifiers_of_phase_and_state()
    {
        var state = State(0, "rage");
        state.attackModifier = 50;
        var phase = Phase(0);
        phase.attackModifier = 20;
        var boss = Meet([state], phase);
        boss.monster.GetAttributes().SetBaseValue(Attrib.Damage, 10);
        var plain = boss.monster.GetDamageOutput(hero);

        Assert.Equal(0, boss.GetDamageData(false).amount);
        Fight(0.1f);
        Assert.Equal(plain * 1.2f * 1.5f, boss.GetDamageData(false).amount, 0.01f);
        boss.EndCurrentState();
        Assert.Equal(plain * 1.2f, boss.GetDamageData(false).amount, 0.01f);
    }

    [Fact]
    public void Nothing_hurts_the_boss_before_the_entrance()
    {
        var boss = Meet([State(0, "a")], Phase(0));
        (boss.playedIntro, boss.Invincible) = (false, true);
        Assert.False(boss.monster.TakeDamage(Blow(10), null));
        boss.EndCurrentState();
        Assert.False(boss.monster.TakeDamage(Blow(10), null));
        Fight(1);
        Assert.Null(boss.currentState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_death_state_of_a_boss_comes_once_and_ignores_its_cooldown(bool heroFallsToo)
    {
        var boss = Meet([State(0, "a"), State(99, "DEATH", 1, 5)], Phase(0));
        Fight(0.1f);
        boss.totalStates[99].currentCoolDown = 5;
        var told = 0;
        boss.OnBossDeath += () => told++;
        SetHealth(boss, 0);
        if (heroFallsToo)
            hero.SetCurrentHP(0);
        Fight(1);
        Assert.Equal(["a", "a ends", "DEATH"], boss.heard);
        Assert.Equal((PlayerState.Alive, true), (hero.state, boss.died));

        boss.Finish();
        boss.Finish();
        Fight(10);
        Assert.Equal((1, true, null), (told, Game.currentStats!.showedAreaComplete, Game.currentBoss));
    }
}
