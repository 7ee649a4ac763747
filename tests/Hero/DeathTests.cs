namespace Emberway.Tests.Hero;

public sealed class DeathTests : RoadTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void He_stumbles_on_falls_and_rises_again(bool hasClip)
    {
        var (deaths, revives) = (0, 0);
        hero.OnDeath += () => deaths++;
        hero.OnRevive += () => revives++;
        if (!hasClip)
            hero.Body_OrvAnimator.RemoveClip("death");
        Seconds(2);
        var place = hero.Position.Y;
        hero.SetCurrentHP(0);
        Step();
        Assert.Equal(PlayerState.Dying, hero.state);
        Until(() => deaths == 1, 6);
        Assert.InRange(hero.Position.Y - place, 0.2f, 1.5f);
        Assert.Equal(0, hero.finalVelocity);
        Game.StartRunCR(hero.AngleicReviveCR(Game.ReviveHPAmount(hero)));
        Until(() => revives == 1);
        Assert.Equal((PlayerState.Alive, true), (hero.state, hero.HasStatusEffect(StatusEffectType.Invulnverable)));
        Until(() => !hero.inRefillLife, 2);
        Assert.Equal(hero.GetMaxHP() * Game.Def.reviveHealthPercent / 100, hero.GetCurrentHP(), 0.01f);
        Seconds(1);
        Assert.Equal("Run", hero.CurrentAnimation);
    }

    [Fact]
    public void Healing_while_health_fills_up_raises_the_mark()
    {
        hero.PostRevive(50);
        Seconds(0.3f);
        hero.HealHP(20, false);
        Until(() => !hero.inRefillLife, 4);
        Assert.InRange(hero.GetCurrentHP(), 70, 75);
    }
}
