namespace Emberway.Tests.Combat;

public sealed class DamageTests
{
    [Theory]
    [InlineData(DamageElement.Physical, 0.5f, false, 112.5f)]
    [InlineData(DamageElement.Physical, 0.5f, true, 150)]
    [InlineData(DamageElement.Physical, -1, true, 0)]
    [InlineData(DamageElement.Physical, -3, false, 0)]
    [InlineData(DamageElement.Fire, 0, false, 50)]
    [InlineData(DamageElement.Weapon, 0, false, 50)]
    public void Defence_reduces_damage(DamageElement element, float modifier, bool ignoresDefense, float expected)
    {
        var blow = new DamageData
        {
            amount = 100,
            damageElement = element,
            ignoresDefense = ignoresDefense,
        };
        Assert.Equal(expected, Actor.DamageCalculation(blow, 50, 100, modifier), 3);
    }

    [Theory]
    [InlineData(-50, 200)]
    [InlineData(-100, 400)]
    [InlineData(-500, 400)]
    public void Negative_defence_increases_damage_up_to_a_limit(float defence, float expected) =>
        Assert.Equal(expected, Actor.DamageCalculation(new DamageData { amount = 100, damageElement = DamageElement.Physical }, defence, 0, 0), 3);

    [Theory]
    [InlineData(DamageElement.Physical, false, DamageFontType.Normal)]
    [InlineData(DamageElement.Weapon, false, DamageFontType.Normal)]
    [InlineData(DamageElement.Poison, false, DamageFontType.Magical)]
    [InlineData(DamageElement.Bleed, true, DamageFontType.Critical)]
    [InlineData(DamageElement.Fire, true, DamageFontType.MagicalCrit)]
    public void Damage_numbers_have_the_font_of_their_element(DamageElement element, bool critical, DamageFontType font) =>
        Assert.Equal(font, new DamageData { damageElement = element, isCriticalHit = critical }.GetInGameLabelType());

    [Fact]
    public void Damage_data_copied_for_a_level_grows_and_leaves_the_original_unchanged()
    {
        var source = new object();
        var blow = new DamageData
        {
            amount = 10,
            growth = 2,
            canBeDodged = false,
            fromDot = true,
            source = source,
        };
        var copy = blow.GetGrowthClone(5);
        Assert.Equal((18f, true, false, source), (copy.amount, copy.canBeDodged, copy.fromDot, copy.source));
        Assert.Equal(10, blow.amount);
    }

    [Fact]
    public void Hit_effects_match_the_attack_unless_the_damage_names_its_own()
    {
        var blow = new DamageData
        {
            attackType = AttackType.Ranged,
            isCriticalHit = true,
            damageElement = DamageElement.Ice,
        };
        Assert.Equal((GenEffectType.ProjectileHitEffectCritical, 5), (blow.GetHitEffectType(), blow.GetHitEffectPaletteVariation()));
        blow.hitEffect = GenEffectType.DarkHitEffect;
        blow.hitEffectVariation = 2;
        Assert.Equal((GenEffectType.DarkHitEffect, 2), (blow.GetHitEffectType(), blow.GetHitEffectPaletteVariation()));
    }

    [Fact]
    public void Damage_digits_have_the_sprites_of_their_font()
    {
        var numbers = Emberway.Engine.Json.Read<DamageNumberData>("""{ "data": [ { "fontType": 7, "spacing": 5 } ] }""", "test");
        Assert.Equal(["dmg7_1", "dmg7_dot", null], "1.x".Select(digit => numbers.GetDigitSprite(DamageFontType.Critical, digit)));
        Assert.Equal(
            ("", 9f, 5f),
            (numbers.GetDigitSprite(DamageFontType.Normal, '1'), numbers.GetSpacing(DamageFontType.Normal), numbers.GetSpacing(DamageFontType.Critical))
        );
    }
}
