namespace Emberway.Tests.Classes;

public sealed class HeroHealthTests : HeroTest
{
    readonly List<string> numbers = [];

    public HeroHealthTests()
    {
        Game.DamageLabelCreated += Note;
        With((Attrib.Health, 100), (Attrib.AbilityPoints, 100));
        hero.SetCurrentHP(50);
    }

    public override void Dispose()
    {
        Game.DamageLabelCreated -= Note;
        base.Dispose();
    }

    void Note(System.Numerics.Vector3 place, string text, DamageFontType font) => numbers.Add(text);

    [Theory]
    [InlineData(0.4f, 51, "+1")]
    [InlineData(2.5f, 52, "+2")]
    [InlineData(3.5f, 54, "+4")]
    [InlineData(80, 100, "+50")]
    public void Healing_is_rounded_to_whole_points(float amount, float after, string shown)
    {
        hero.HealHP(amount, true);
        Assert.Equal((after, shown), (hero.GetCurrentHP(), Assert.Single(numbers)));
    }

    [Fact]
    public void A_dead_hero_is_not_healed()
    {
        hero.SetCurrentHP(0);
        hero.HealHP(10, true);
        hero.ElixirModifyHPAP(10, 10, true);
        Assert.Equal(0, hero.GetCurrentHP());
        Assert.Empty(numbers);
        Assert.False(hero.IsAlive());
        hero.Invincible = true;
        Assert.True(hero.IsAlive());
    }

    [Fact]
    public void Ability_points_stay_between_0_and_the_maximum()
    {
        hero.ModifyAP(-97, playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
        hero.ModifyAP(-5, playGainEffect: false, showNegativeDmgNumber: true, showNumber: true);
        Assert.Equal(0, hero.GetCurrentAP());
        hero.ModifyAP(500, playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
        Assert.Equal(1, hero.GetAPRatio());
        foreach (var almostFull in (float[])[97.4f, 99.97f])
        {
            hero.SetCurrentAP(almostFull);
            hero.ModifyAP(5, playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
        }
        hero.SetCurrentAP(50);
        foreach (var fraction in (float[])[13.8f, 0.4f])
            hero.ModifyAP(fraction, playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
        hero.attributes.SetBaseValue(Attrib.CurrentAP, hero.GetMaxAP() + 5);
        hero.ModifyAP(5, playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
        Assert.Equal(["-5", "+100", "+3", "+14"], numbers);
    }

    [Theory]
    [InlineData(25, true, true, false)]
    [InlineData(35, true, false, false)]
    [InlineData(100, false, false, true)]
    public void Health_at_a_threshold_counts_as_the_lower_state(float health, bool low, bool critical, bool full)
    {
        hero.SetCurrentHP(health);
        Assert.Equal((low, critical, full), (hero.isLowHealth, hero.isCriticalHealth, hero.isFullHealth));
    }

    [Fact]
    public void Losing_a_health_bonus_only_caps_health_at_the_new_maximum()
    {
        Define(StatusEffectType.Life, (Attrib.Health, 50));
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.Life, null, 1));
        hero.SetCurrentHP(140);
        hero.RemoveAllStatusEffects();
        Assert.Equal((100f, 1f), (hero.GetCurrentHP(), hero.GetHPRatio()));
    }
}
