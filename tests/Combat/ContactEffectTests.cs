using System.Numerics;

namespace Emberway.Tests.Combat;

/// <summary>Contact effects that are status effects themselves.</summary>
public sealed class ContactEffectTests : Monsters.MonsterTest
{
    const GenEffectType Cloud = GenEffectType.InvisibleDummy;

    public ContactEffectTests()
    {
        DefManager._statusEffects[StatusEffectType.Slow] = new StatusEffectDef { type = StatusEffectType.Slow, duration = 5 };
        var def = new GenEffectDef
        {
            type = Cloud,
            idleClip = Clip(true),
            statusEffect = StatusEffectType.Slow,
            colliderRadius = 1,
        };
        def.Prepare();
        Game.Def.genericEffectDefs.genEffectDefs[Cloud] = def;
    }

    [Fact]
    public void A_contact_effect_of_the_hero_gives_each_monster_in_range_its_own_status_effect()
    {
        Monster[] crowd = [Make(Kind(), 1, 3), Make(Kind(), 1, 3.5f), Make(Kind(), 1, 5)];
        Steps();
        Game.CreateGenEffect(new Vector2(0, 3), Cloud, source: hero);
        Steps();
        Assert.Equal([true, true, false], crowd.Select(monster => monster.HasStatusEffect(StatusEffectType.Slow)));
        Assert.NotSame(crowd[0].GetFirstStatusEffectOfType(StatusEffectType.Slow), crowd[1].GetFirstStatusEffectOfType(StatusEffectType.Slow));
        Steps();
        Assert.Empty(Game.currentGenEffects);
    }

    [Fact]
    public void A_contact_effect_without_an_owner_acts_when_the_hero_touches_it()
    {
        Game.CreateGenEffect(new Vector2(0, 2), Cloud);
        Steps(30);
        Assert.False(hero.HasStatusEffect(StatusEffectType.Slow));
        hero.Transform.Position = new Vector3(0, 1.5f, 0);
        Steps(2);
        Assert.True(hero.HasStatusEffect(StatusEffectType.Slow));
        Assert.Empty(Game.currentGenEffects);
    }
}
