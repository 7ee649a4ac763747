namespace Emberway.Tests.Hero;

public sealed class GuardTests : FightTest
{
    [Fact]
    public void A_guard_rises_holds_closes_and_rests()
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
    public void It_closes_by_itself_when_its_picture_is_lost()
    {
        hero.Block();
        Game.ClearGenEffects();
        Until(() => !hero.isBlocking, 2);
    }

    [Fact]
    public void A_heavy_blow_breaks_it_and_lands_with_half_its_weight()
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
    public void The_present_action_may_have_to_be_finished_first(string clip, bool allowed)
    {
        hero.PlayAnimation(clip);
        hero.Block();
        Assert.Equal(allowed, hero.isBlocking);
    }
}
