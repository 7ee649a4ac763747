namespace Emberway.Tests.Hero;

public sealed class GuardTests : FightTest
{
    [Fact]
    public void A_guard_ends_after_its_time_and_has_a_cooldown()
    {
        hero.Block();
        Assert.Equal((true, "guard"), (hero.isBlocking, hero.CurrentAnimation));
        Assert.InRange(Until(() => !hero.isBlocking, 2), 0.3f, 0.6f);
        hero.Block();
        Assert.False(hero.isBlocking);
        hero.Block(ignoreBlockRules: true);
        Assert.True(hero.isBlocking);
        Until(() => !hero.isBlocking, 2);
        Seconds(0.26f);
        hero.Block();
        Assert.True(hero.isBlocking);
    }

    [Fact]
    public void A_guard_ends_even_if_its_visual_effect_is_removed()
    {
        hero.Block();
        Game.ClearGenEffects();
        Until(() => !hero.isBlocking, 2);
    }

    [Fact]
    public void A_guard_breaking_hit_does_half_damage_and_prevents_guarding()
    {
        var monster = Put(0, 1);
        Have(Attrib.Defense, 0);
        var health = hero.GetCurrentHP();
        hero.Block();
        Assert.True(
            hero.TakeDamage(
                new DamageData
                {
                    amount = 20,
                    willBreakBlock = true,
                    source = monster,
                },
                null
            )
        );
        Assert.Equal((10f, false, true), (health - hero.GetCurrentHP(), hero.isBlocking, hero.HasStatusEffect(StatusEffectType.Broken)));
        hero.Block(ignoreBlockRules: true);
        Assert.False(hero.isBlocking);
    }

    [Theory]
    [InlineData("chain_pierce", false)]
    [InlineData("Attack", true)]
    [InlineData("weapon_special", false)]
    public void Some_actions_prevent_guarding_until_they_end(string clip, bool allowed)
    {
        hero.PlayAnimation(clip);
        hero.Block();
        Assert.Equal(allowed, hero.isBlocking);
    }
}
