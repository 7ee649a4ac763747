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
    public void Agility_helps_to_dodge_up_to_a_limit(float agility, float promised, int chance)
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
    public void Defence_takes_its_part_and_whole_points_are_lost_but_never_none(float amount, float defence, float lost)
    {
        Have(Attrib.Defense, defence);
        Assert.True(hero.TakeDamage(Blow(amount), null));
        Assert.Equal(lost, Lost);
    }

    [Theory]
    [InlineData(20, 10, 1, false)]
    [InlineData(50, -20, 20, true)]
    public void A_shield_comes_before_health(float amount, float shieldLeft, float lost, bool hurts)
    {
        hero.currentShield = 30;
        Assert.Equal(hurts, hero.TakeDamage(Blow(amount), null));
        Assert.Equal((shieldLeft, lost), (hero.currentShield, Lost));
    }

    [Fact]
    public void Extra_health_goes_first_and_ends_when_it_is_used_up()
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
    public void A_mana_shield_is_paid_with_points_and_ends_with_them()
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
    public void A_blow_is_felt()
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
    public void Only_the_first_available_last_chance_is_tried()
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
    public void A_last_stand_saves_the_hero_once_in_its_time()
    {
        Have(Attrib.LastStand, 1);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(1, hero.GetCurrentHP());
        Seconds(1.1f);
        hero.TakeDamage(Blow(500), null);
        Assert.Equal(0, hero.GetCurrentHP());
    }

    [Fact]
    public void Lost_health_brings_points()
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
    public void There_are_ways_to_lose_nothing(Way way)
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
    public void What_has_stuck_to_the_hero_moves_along_hurts_and_falls_off()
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
