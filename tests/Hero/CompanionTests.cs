namespace Emberway.Tests.Hero;

public sealed class CompanionTests : FightTest
{
    PerkCompanion Bring(bool sword)
    {
        PerkCompanion companion = sword ? new GhostSword(hero, Game.Def.ghostSwordSettings) : new Ghoul(hero, Game.Def.ghoulSettings, 1);
        hero.AddPerkBuddy(companion);
        return companion;
    }

    static GenEffect Shown => Game.currentGenEffects.Single(effect => effect.currentDef!.type is GenEffectType.GhostSword or GenEffectType.Ghoul);

    void Live(float seconds)
    {
        for (var left = (int)(seconds * 60); left > 0; left--)
        {
            ActorFactory.UpdateActiveMonstersOnScreen();
            Step();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_companion_follows_the_hero_attacks_monsters_and_disappears_with_the_hero(bool sword)
    {
        hero.ContinueWalking();
        var companion = Bring(sword);
        for (var i = 0; i < 9; i++)
        {
            Live(1);
            Assert.True(System.Numerics.Vector2.Distance(Shown.Transform.Position.Vec2(), hero.Position) < 2.5f);
        }
        hero.StopWalking(0);
        var victim = Put(0, 0.9f);
        for (var steps = 0; victim.CurHP >= victim.MaxHP; steps++)
        {
            Assert.True(steps < 120);
            Live(1 / 60f);
        }
        // The companion is interrupted in the middle of a strike, and must be able to strike again afterwards.
        companion.PlayDeath();
        companion.OnPlayerRevive();
        var health = victim.CurHP;
        Live(20);
        Assert.True(victim.CurHP < health);
        hero.SetCurrentHP(0);
        Live(4);
        Assert.Equal(0, Shown.SpriteRenderer.Color.A);
        hero.KillPerkBuddies();
        Live(1);
        Assert.DoesNotContain(Game.currentGenEffects, effect => effect.currentDef!.type is GenEffectType.GhostSword or GenEffectType.Ghoul);
    }
}
