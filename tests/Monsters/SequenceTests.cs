using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Monsters;

/// <summary>The long special attacks, tested with the game's real monsters and roads.</summary>
public sealed class SequenceTests : MonsterTest
{
    const int Gravecaller = 9;

    public SequenceTests()
    {
        Enter(5);
        Player.maxPlayerSpeed = 2;
    }

    static Monster Bring(int id, float x, float y, int level = 5) =>
        ActorFactory.CreateMonster(Game.Def.MonsterDefs.GetDefOfId(id)!, level, -1, Game.player.Transform.Position + new Vector3(x, y, 0))!;

    static bool IsReaper(Monster monster) => monster.monsterDef.id == MonsterDefs.ID_REAPER;

    static bool Burning =>
        Game.currentGenEffects.Exists(effect =>
            effect.currentDef?.type is GenEffectType.PhantomFlame or GenEffectType.ReaperVortex or GenEffectType.SummonCircle
        );

    /// <summary>A damaged reaper, and two goblins that it can consume.</summary>
    static (Monster Reaper, Monster[] Victims) Reaping()
    {
        var reaper = Bring(MonsterDefs.ID_REAPER, 0, 4);
        reaper.monsterDef.specialData.specialChance = 100;
        Monster[] victims = [Bring(0, -1, 5), Bring(0, 1, 5)];
        reaper.TakeDamage(Blow(reaper.CurHP / 2), null);
        for (var i = 0; i < 300 && !Game.currentGenEffects.Exists(effect => effect.currentDef?.type == GenEffectType.ReaperVortex); i++)
            Steps();
        Assert.True(reaper.inSpecial && Burning);
        Assert.All(victims, victim => Assert.Equal(MonsterAIType.None, victim.currentAIType));
        return (reaper, victims);
    }

    [Fact]
    public void A_reaper_heals_itself_with_other_monsters_lives()
    {
        var (reaper, victims) = Reaping();
        var (before, harvest) = (reaper.CurHP, victims.Sum(victim => victim.CurHP));
        Seconds(2);
        Assert.All(victims, victim => Assert.True(victim.IsAlive()));
        Seconds(3);
        Assert.All(victims, victim => Assert.False(victim.IsAlive()));
        Assert.Equal(MathF.Min(before + harvest, reaper.MaxHP), reaper.CurHP, 1f);
        Assert.False(reaper.inSpecial || Burning);
    }

    [Fact]
    public void Killing_the_reaper_in_time_frees_the_marked_monsters()
    {
        var (reaper, victims) = Reaping();
        reaper.InstaKill();
        Seconds(5);
        Assert.All(victims, victim => Assert.Equal((true, victim.monsterDef.aiType), (victim.IsAlive(), victim.currentAIType)));
        Assert.False(Burning);
    }

    [Fact]
    public void The_reaper_kills_nobody_while_monsters_are_not_updated()
    {
        var (_, victims) = Reaping();
        for (var i = 0; i < 600; i++)
        {
            Clock.BeginStep();
            Routines.Advance(Clock.StepLength);
            Game.UpdateGenEffects(Clock.StepLength);
        }
        Assert.All(victims, victim => Assert.True(victim.IsAlive()));
    }

    /// <summary>A dragon at the start of its breath attack, which lasts two seconds.</summary>
    static Monster BreathingDragon()
    {
        var kind = Kind(
            def =>
                (def.id, def.specialData) = (
                    MonsterDefs.ID_CRUEL_DRAGON,
                    new()
                    {
                        specialChance = 100,
                        specialHpThreshhold = 100,
                        cycleTime = 2,
                        cooldown = 30,
                    }
                ),
            MonsterAnimations.SPECIAL_START,
            MonsterAnimations.SPECIAL_CYCLE,
            MonsterAnimations.SPECIAL_END,
            "death"
        );
        kind.cachedAnims!.specialCycle!.loop = true;
        var dragon = ActorFactory.CreateMonster(kind, 1, -1, Game.player.Transform.Position.ModY(4))!;
        for (var i = 0; i < 3000 && dragon.orvAnimator.CurrentAnimationKey != MonsterAnimations.SPECIAL_CYCLE; i++)
            Steps();
        Assert.True(dragon.inSpecial);
        return dragon;
    }

    [Fact]
    public void A_dragon_breathes_for_its_time_and_then_fights_on()
    {
        var dragon = BreathingDragon();
        Seconds(1.8f);
        Assert.Equal(MonsterAnimations.SPECIAL_CYCLE, dragon.orvAnimator.CurrentAnimationKey);
        Seconds(0.4f);
        Assert.Equal(MonsterAnimations.SPECIAL_END, dragon.orvAnimator.CurrentAnimationKey);
        Seconds(0.5f);
        Assert.False(dragon.inSpecial || dragon.DoingAction);
    }

    [Fact]
    public void A_dragon_slain_in_its_breath_does_not_get_up_to_finish_it()
    {
        var dragon = BreathingDragon();
        Seconds(1.8f);
        dragon.InstaKill();
        for (var i = 0; i < 40; i++)
        {
            Steps();
            Assert.NotEqual(MonsterAnimations.SPECIAL_END, dragon.orvAnimator.CurrentAnimationKey);
        }
        Assert.False(dragon.inSpecial);
    }

    static Monster[] Callers() => [Bring(Gravecaller, 0, 4), Bring(Gravecaller, -1, 4, 8), Bring(Gravecaller, 1, 4, 6)];

    [Fact]
    public void Three_gravecallers_together_call_a_reaper()
    {
        var callers = Callers();
        Steps(10);
        Assert.All(callers, caller => Assert.True(caller.inSummonCycle));
        Seconds(8);
        Assert.Equal(8, Assert.Single(ActorFactory.activeMonsterList, IsReaper).level);
        Assert.All(callers, caller => Assert.True(!caller.inSummonCycle && caller.summonCooldown > 0));
        Assert.False(Burning);
    }

    [Fact]
    public void Killing_one_gravecaller_prevents_the_reaper()
    {
        var callers = Callers();
        Seconds(1);
        callers[2].InstaKill();
        Seconds(8);
        Assert.DoesNotContain(ActorFactory.activeMonsterList, IsReaper);
        Assert.All(callers[..2], caller => Assert.True(!caller.inSummonCycle && caller.summonCooldown > 0));
        Assert.False(Burning);
    }
}
