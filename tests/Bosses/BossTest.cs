using Emberway.Engine;

namespace Emberway.Tests.Bosses;

/// <summary>The hero stands on the road, in front of a boss.</summary>
public abstract class BossTest : Hero.RoadTest
{
    protected BossTest()
    {
        Game.focus = GameFocus.AdventureMode;
        hero.StopWalking(0);
    }

    /// <summary>A boss whose states only record that they begin and end.</summary>
    protected sealed class PlainBoss : BossHandler
    {
        public readonly List<string> heard = [];

        public int hits;

        protected override void EnteredState(BossState state)
        {
            base.EnteredState(state);
            heard.Add(state.name);
        }

        protected override void EndedState(BossState state) => heard.Add($"{state.name} ends");

        protected override void OnHitInvincible() => hits++;

        protected override void OnDeath(Monster fallen) => EnterDeathState(99);

        public void Finish() => EndFight();
    }

    protected static BossState State(int id, string name, float time = 1, float coolDown = 0) =>
        new()
        {
            stateId = id,
            name = name,
            minTime = time,
            maxTime = time,
            coolDown = coolDown,
        };

    protected static BossPhase Phase(params int[] states) =>
        new() { stateChoices = [.. states.Select(id => new BossStateChoice { stateId = id, weight = 1 })] };

    /// <summary>Creates a boss that has already made its entrance.</summary>
    protected PlainBoss Meet(BossState[] states, params BossPhase[] phases)
    {
        var monster = Hero.FightTest.PutMonster(hero, 0, 3, 100);
        monster.monsterDef.subtype = MonsterSubType.Boss;
        monster.disableRewards = true;
        var boss = new SceneObject("Boss", monster.Transform).Add<PlainBoss>();
        monster.bossHandler = boss;
        boss.Awake();
        boss.Init(monster, monster.monsterDef, new BossDef { states = states, bossPhases = phases });
        (boss.playedIntro, boss.Invincible) = (true, false);
        return boss;
    }

    protected static void SetHealth(BossHandler boss, float health) => boss.monster.GetAttributes().SetBaseValue(Attrib.CurrentHealth, health);

    /// <summary>Runs the steps of a fight. During a pause only coroutines continue, as in the game.</summary>
    protected void Fight(float seconds)
    {
        for (var left = (int)MathF.Round(seconds / Clock.StepLength); left > 0; left--)
        {
            if (Game.IsPaused())
            {
                Clock.BeginStep();
                Routines.Advance(Game.dt);
                continue;
            }
            ActorFactory.UpdateActiveMonstersOnScreen();
            Game.UpdateMonsters(Clock.StepLength);
            EnemyProjectileManager.Tick(Clock.StepLength);
            Step();
        }
    }
}
