namespace Emberway.Tests.Bosses;

/// <summary>How a boss chooses its next state, and how long the state lasts.</summary>
public sealed class StateTests : BossTest
{
    [Theory]
    [InlineData(100, 0)]
    [InlineData(50, 1)]
    [InlineData(30, 2)]
    [InlineData(1, 2)]
    public void Lost_health_brings_the_next_phase(float health, int phase)
    {
        var boss = Meet([State(0, "a")], Phase(0), Phase(0), Phase(0));
        SetHealth(boss, health);
        boss.SetCurrentPhaseAndState();
        Assert.Equal(phase, boss.currentPhaseIndex);

        SetHealth(boss, 100);
        boss.SetCurrentPhaseAndState();
        Assert.Equal(phase, boss.currentPhaseIndex);
        boss.bossDef.canReversePhases = true;
        boss.SetCurrentPhaseAndState();
        Assert.Equal(0, boss.currentPhaseIndex);
    }

    [Fact]
    public void A_boss_state_on_cooldown_is_not_chosen()
    {
        var phase = Phase(1);
        phase.stateChoices[0].modifyCooldownSec = 3;
        var boss = Meet([State(0, "idle"), State(1, "leap", 1, 5)], phase);
        Fight(2.5f);
        Assert.Equal(["leap"], boss.heard);

        boss.SetStateToSpecific(0);
        Fight(7.9f);
        Assert.Equal(["leap", "leap ends", "idle"], boss.heard);
        boss.SetStateToSpecific(1);
        Assert.Equal("idle", boss.currentState!.name);
        Fight(0.2f);
        Assert.Equal("leap", boss.currentState!.name);
    }

    [Fact]
    public void A_one_shot_boss_state_is_chosen_once_a_fight()
    {
        var once = State(1, "once");
        once.oneShotState = true;
        var boss = Meet([State(0, "idle"), once], Phase(1));
        Fight(0.1f);
        boss.SetStateToSpecific(0);
        Fight(5);
        Assert.Equal(["once", "once ends", "idle"], boss.heard);
        boss.SetStateToSpecific(1);
        Assert.Equal("once", boss.currentState!.name);
    }

    [Fact]
    public void The_time_of_a_boss_state_waits_for_the_walk_and_a_blocked_walk_gives_up()
    {
        var boss = Meet([State(0, "walk", 0.5f), State(1, "idle")], Phase(0));
        Fight(0.1f);
        var arrived = 0;
        boss.TryGoToPos(boss.homePosition + new System.Numerics.Vector3(0, -1.5f, 0), () => arrived++);
        Fight(0.6f);
        Assert.Equal((true, 0), (boss.currentState!.curTimeLeft > 0.35f, arrived));
        Fight(1);
        Assert.Equal(1, arrived);

        boss.monster.positionContrained = true;
        boss.TryGoToPos(boss.homePosition, () => arrived++);
        Fight(4.5f);
        Assert.Equal(1, arrived);
        Fight(1);
        Assert.Equal((2, false), (arrived, boss.monster.onPath));
    }

    [Fact]
    public void A_boss_walk_waits_while_paused()
    {
        var boss = Meet([State(0, "walk", 9)], Phase(0));
        Fight(0.1f);
        var walk = Emberway.Engine.Routines.Start(boss.GoToPosCR(boss.homePosition + new System.Numerics.Vector3(0, -1, 0), false));
        var place = boss.monster.Position;
        Game.state = GameState.Paused;
        Fight(3);
        Assert.Equal((true, place), (walk.Running, boss.monster.Position));
        Game.state = GameState.Playing;
        Fight(2);
        Assert.False(walk.Running);
    }
}
