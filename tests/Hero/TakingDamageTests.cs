using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Hero;

public sealed class TakingDamageTests : FightTest
{
    readonly Monster monster;

    public TakingDamageTests()
    {
        monster = Put(0, 1);
        Have(Attrib.Health, 200);
        Have(Attrib.AbilityPoints, 50);
        foreach (var attribute in (Attrib[])[Attrib.Defense, Attrib.MagicDefense, Attrib.DodgeChance, Attrib.Evasion, Attrib.BlockProjectileChance])
            Have(attribute, 0);
        hero.ResetHPAndAP();
    }

    [Theory]
    [InlineData(0, 20, 20)]
    [InlineData(50, 20, 30)]
    [InlineData(9999, 0, 50)]
    public void The_dodge_chance_from_agility_has_a_limit(float agility, float promised, int chance)
    {
        Have(Attrib.Agility, agility);
        Have(Attrib.DodgeChance, promised + monster.GetAttributeValue(Attrib.Accuracy));
        Assert.Equal(chance, hero.GetDodgeChance(monster));
    }

    DamageData Blow(float amount) =>
        new()
        {
            amount = amount,
            source = monster,
            canBeDodged = false,
        };

    float Lost => 200 - hero.GetCurrentHP();

    [Theory]
    [InlineData(7.9f, 0, 7)]
    [InlineData(0.4f, 0, 1)]
    [InlineData(100, 100, 50)]
    public void Damage_after_defence_is_a_whole_number_and_at_least_1(float amount, float defence, float lost)
    {
        Have(Attrib.Defense, defence);
        Assert.True(hero.TakeDamage(Blow(amount), null));
        Assert.Equal(lost, Lost);
    }

    [Theory]
    [InlineData(20, 10, 1, false)]
    [InlineData(50, -20, 20, true)]
    public void A_shield_absorbs_damage_before_health(float amount, float shieldLeft, float lost, bool hurts)
    {
        hero.currentShield = 30;
        Assert.Equal(hurts, hero.TakeDamage(Blow(amount), null));
        Assert.Equal((shieldLeft, lost), (hero.currentShield, Lost));
    }

    [Fact]
    public void Extra_health_is_lost_first_and_ends_when_it_is_used_up()
    {
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.Overheal, hero, 1));
        hero.ResetHP();
        var extra = hero.GetCurrentHP() - 200;
        hero.TakeDamage(Blow(5), null);
        Assert.Equal((195 + extra, true), (hero.GetCurrentHP(), hero.HasStatusEffect(StatusEffectType.Overheal)));
        hero.TakeDamage(Blow(extra), null);
        Assert.Equal((195f, 200f, false), (hero.GetCurrentHP(), hero.GetMaxHP(), hero.HasStatusEffect(StatusEffectType.Overheal)));
    }

    [Fact]
    public void A_mana_shield_uses_ability_points_and_ends_without_them()
    {
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.ManaShield, hero, 1));
        Assert.True(hero.TakeDamage(Blow(50), null));
        Assert.Equal((0f, 30f), (Lost, hero.GetCurrentAP()));
        hero.TakeDamage(Blow(150), null);
        Assert.Equal((0f, 0f), (Lost, hero.GetCurrentAP()));
        Step();
        Assert.False(hero.HasStatusEffect(StatusEffectType.ManaShield));
    }

    [Fact]
    public void A_hit_on_the_hero_shows_a_number_a_flash_and_a_knockback()
    {
        var numbers = new List<string>();
        Game.DamageLabelCreated += (_, text, font) => numbers.Add($"{font} {text}");
        hero.ContinueWalking();
        Seconds(3);
        var place = hero.distanceOnSection;
        var blow = Blow(80);
        blow.knockBack = true;
        hero.TakeDamage(blow, null);
        Assert.Equal(["PlayerTakeDamage 80"], numbers);
        Assert.Equal(0.5f, hero.Body_SpriteRenderer.Look.Added.R);
        Assert.True(hero.distanceOnSection < place);
        hero.StopWalking(0);
        Seconds(0.2f);
        Assert.Equal(0, hero.Body_SpriteRenderer.Look.Added.R);
    }

    [Fact]
    public void Only_the_first_available_survival_effect_saves_the_hero()
    {
        Have(Attrib.LastDitchEffort, 1);
        Have(Attrib.EndureChance, 100);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(1, hero.GetCurrentHP());
        Assert.False(hero.TakeDamage(Blow(500), null));
        Seconds(1.6f);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(1, hero.GetCurrentHP());
        hero.ClearStatusEffects();
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(0, hero.GetCurrentHP());
        Assert.Equal(monster.monsterDef, Game.currentStats!.killedBy);
    }

    [Fact]
    public void Last_Stand_does_not_save_the_hero_twice_in_a_row()
    {
        Have(Attrib.LastStand, 1);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(1, hero.GetCurrentHP());
        Seconds(1.1f);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(0, hero.GetCurrentHP());
    }

    [Fact]
    public void Ability_points_for_lost_health_are_given()
    {
        Have(Attrib.GainAPEvery25HPLoss, 2);
        hero.SetCurrentAP(0);
        hero.TakeDamage(Blow(60), null);
        hero.TakeDamage(Blow(15), null);
        Assert.Equal(6, hero.GetCurrentAP());
    }

    public enum Way
    {
        Guard,
        Dodge,
        Invulnerable,
        Beginner,
        Projectile,
        Crown,
        Paused,
    }

    [Theory]
    [InlineData(Way.Guard)]
    [InlineData(Way.Dodge)]
    [InlineData(Way.Invulnerable)]
    [InlineData(Way.Beginner)]
    [InlineData(Way.Projectile)]
    [InlineData(Way.Crown)]
    [InlineData(Way.Paused)]
    public void Every_way_to_avoid_damage_prevents_all_of_it(Way way)
    {
        var blow = Blow(300);
        var blocked = 0;
        switch (way)
        {
            case Way.Guard:
                hero.Block();
                break;
            case Way.Dodge:
                blow.canBeDodged = true;
                Game.Def.maxDodgeChance = 100;
                Have(Attrib.DodgeChance, 100);
                break;
            case Way.Invulnerable:
                hero.AddStatusEffect(new StatusEffect(StatusEffectType.Invulnverable, hero, 1));
                break;
            case Way.Beginner:
                PlayerManager.CurrentClassInst!.level = 2;
                break;
            case Way.Projectile:
                blow.attackType = AttackType.Ranged;
                Game.Def.maxBlockProjectileChance = 100;
                Have(Attrib.BlockProjectileChance, 100);
                break;
            case Way.Crown:
                blow.damageElement = DamageElement.Magical;
                Have(Attrib.NobleCrown, 1);
                break;
            case Way.Paused:
                Game.state = GameState.Paused;
                break;
        }
        Assert.False(hero.TakeDamage(blow, () => blocked++));
        Assert.Equal((0f, way == Way.Guard ? 1 : 0), (Lost, blocked));
    }

    [Fact]
    public void A_parasite_moves_with_the_hero_hurts_and_falls_off()
    {
        var hurts = 0;
        var leech = new SceneObject("Leech").Transform;
        hero.parasites.Add(new Parasite(new ParasiteData { deathTime = 3.5f }, null, () => hurts++, leech, hero.Body_T, new Vector2(0, 0.5f)));
        Until(
            () =>
            {
                hero.parasites.FirstOrDefault()?.Tick(Clock.StepLength);
                return hero.parasites.Count == 0;
            },
            4
        );
        Assert.Equal((3, hero.Body_T.Position + new Vector3(0, 0.5f, 0)), (hurts, leech.Position));
    }
}
