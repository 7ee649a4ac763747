/*
 * Plays through the super forms of several hero classes, from charging the bar to the hero's
 * return to normal. Become puts the hero into the form of a class; a test then attacks, drains the
 * bar or ends the form, and UntilHimself waits until the hero is visibly back. The constructor
 * sets the charge limits in the game's definitions, and the expected numbers rest on them.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Classes;

public sealed class SuperFormTests : PowerTest
{
    static SuperAbilityDefs Defs => Game.Def.superAbilityDefs;

    /// <summary>
    /// Read from the hero at each use, so it follows the ability that Become puts there.
    /// </summary>
    BattleSuperAbility Form => hero.superAbility!;

    public SuperFormTests() => (Defs.maxCharge, Defs.bonusChargePerLvl) = (300, 1);

    /// <summary>
    /// Replaces the hero's ability, fills its bar and waits out the transformation, so a test
    /// begins with the form fully active.
    /// </summary>
    void Become(CharacterClass ofClass)
    {
        hero.superAbility = BattleSuperAbility.Create(ofClass, hero);
        Form.ModifySuper(300);
        hero.ActivateSuper();
        Until(hero.IsSuperActive, 4);
    }

    /// <summary>
    /// The end of the form alone isn't enough: the body must be shown again and the hero must run
    /// or stand idle. Both animations belong to one pattern, so the other two conditions apply to
    /// either.
    /// </summary>
    void UntilHimself() =>
        Until(() => hero.IsSuperNotActive() && hero.Body_T.Object.ActiveInTree && hero.CurrentAnimation is Player.ANIM_RUN or Player.ANIM_IDLE, 15);

    [Fact]
    public void The_super_form_charges_during_the_run_and_is_ready_when_full()
    {
        Have(Attrib.Intelligence, 0);
        Have(Attrib.SuperChargeRate, 10);
        Have(Attrib.SuperChargeIncrease, 100);
        Wait(1);
        // A rate of 10 with an increase of 100 percent gives 20 in one second.
        Assert.Equal(20, Form.CurrentCharge, 0.1f);
        // Taking 50 from a charge of 20 stops at 0, and an empty bar can't start the form.
        Form.ModifySuper(-50);
        Assert.Equal(0, Form.CurrentCharge);
        hero.ActivateSuper();
        Assert.True(hero.IsSuperNotActive());
        // Only 0.1 is missing, which half a second at 20 per second more than fills, so the charge
        // must stop at exactly 300.
        Form.ModifySuper(299.9f);
        Wait(0.5f);
        Assert.Equal((300, true), (Form.CurrentCharge, Form.CanUse()));
    }

    [Fact]
    public void A_super_form_starts_with_a_full_bar_and_lasts_until_it_is_empty()
    {
        hero.ClassInst!.level = 10;
        Have(Attrib.SuperActivationChargeIncrease, 20);
        Have(Attrib.SuperDepleateRate, 60);
        hero.superAbility = BattleSuperAbility.Create(CharacterClass.Warrior, hero);
        Form.ModifySuper(300);
        hero.ActivateSuper();
        // The starting charge is 300, plus 1 for each of 10 levels, plus 20 from the attribute.
        Assert.Equal((330, 1), (Form.CurrentCharge, Form.ChargeRatio));
        // The hero is still transforming here. Dodging is ruled out, so it's the transformation
        // that refuses the damage.
        Assert.False(hero.TakeDamage(new DamageData { amount = 50, canBeDodged = false }, null));
        Until(hero.IsSuperActive, 4);
        // Draining 330 at 60 per second takes 5.5 seconds, counted from the moment the form is
        // active.
        Assert.Equal(5.5f, Until(hero.IsSuperNotActive), 0.1f);
        UntilHimself();
        Assert.InRange(Form.CurrentCharge, 0, 5);
    }

    /// <summary>The hero never gets stuck because a clip is missing.</summary>
    [Theory]
    [InlineData(CharacterClass.Adventurer)]
    [InlineData(CharacterClass.Rogue)]
    public void Missing_super_form_animations_do_not_freeze_the_hero(CharacterClass ofClass)
    {
        (Defs.adventureSuperData.animations, Defs.rogueSuperData.animations) = (new SuperAnimationRefs(), new SuperAnimationRefs());
        // Effects are missing as well as clips, and the touch below starts an attack before the
        // bar is drained. Both the attack and the return must finish without them.
        Game.Def.genericEffectDefs.genEffectDefs.Clear();
        Become(ofClass);
        hero.SuperHandleTouch(default);
        Form.UseSuperCharge(1000);
        UntilHimself();
    }

    [Fact]
    public void Super_form_bonuses_survive_an_attribute_refresh_and_end_with_the_form()
    {
        var before = hero.GetAttributeValue(Attrib.Defense);
        Become(CharacterClass.Warrior);
        // The refresh must leave the bonus in place exactly once, neither dropped nor added again.
        hero.RefreshAttributes();
        Assert.Equal(Defs.warriorDefenseBaseBonus + Defs.warriorDefenseGrowthBonus * 9, hero.GetAttributeValue(Attrib.Defense) - before, 0.1f);
        // Starting again with charge left must also end the form and take its bonus away.
        Start();
        Assert.True(hero.IsSuperNotActive());
        Assert.Equal(before, hero.GetAttributeValue(Attrib.Defense), 0.1f);
    }

    /// <summary>The last attack uses up the charge, and whoever it hit may still stand there, as a boss does.</summary>
    [Fact]
    public void The_first_swing_after_the_warrior_form_hits_and_the_form_itself_no_longer_does()
    {
        // The huge health keeps the monster alive through the attacks of the form, so it can be
        // hit again afterwards.
        var monster = Put(0, 1.2f, 1e7f);
        var place = monster.Position;
        Become(CharacterClass.Warrior);
        hero.SuperHandleTouch(default);
        Until(() => !Form.IsAttacking(), 2);
        // Leaves a charge of 1, which the next attack uses up, so the form ends with that very
        // attack.
        Form.UseSuperCharge(Form.CurrentCharge - 1);
        hero.SuperHandleTouch(default);
        Assert.True(hero.IsSuperNotActive());
        UntilHimself();
        Assert.False(hero.IsAttacking);
        // Back in its old place the monster is within reach again, so the two seconds without
        // damage can't be due to distance.
        monster.Transform.Position = place;
        var before = Lost(monster);
        Wait(2);
        Assert.Equal(before, Lost(monster));
        hero.UseWeapon();
        Wait(1);
        Assert.True(Lost(monster) > before);
    }

    [Fact]
    public void The_adventurer_can_only_end_between_two_lunges()
    {
        Become(CharacterClass.Adventurer);
        var form = (AdventurerSuperAbility)Form;
        hero.SuperHandleTouch(default);
        Assert.Equal((false, false), (form.IsIdle, hero.CanTakeDamageWhileInSuper()));
        // This takes more than the whole bar, yet the form stays active until the lunge under way
        // is over.
        form.UseSuperCharge(1000);
        Assert.True(hero.IsSuperActive());
        Wait(0.3f);
        Assert.Single(ProjectileManager.activeProjectiles);
        // At most 300 steps of 0.02 seconds, so a lunge that doesn't end fails the test after six
        // seconds instead of hanging it.
        for (var steps = 0; !form.IsIdle; steps++)
        {
            Assert.True(steps < 300);
            Wait(0.02f);
        }
        Assert.True(hero.IsSuperNotActive());
        UntilHimself();
        Assert.Equal(1, hero.Super_SpriteRenderer.Color.A);
    }

    [Fact]
    public void Pages_of_the_mage_form_wait_for_its_end_and_find_a_target_each()
    {
        var monsters = Enumerable.Range(-1, 3).Select(x => Put(x, 2.5f, 100000)).ToArray();
        Become(CharacterClass.Mage);
        // Without depletion only the test moves the bar: using 65 percent leaves 35, at which the
        // pages appear, and the later gain of 20 percent of the full size brings it to 55. Charge
        // divided by ratio is that full size.
        Have(Attrib.SuperDepleateRate, 0);
        Wait(0.5f);
        Assert.Empty(ProjectileManager.activeProjectiles);
        Form.UseSuperCharge(0.65f * Form.CurrentCharge);
        Wait(2);
        var pages = ProjectileManager.activeProjectiles.ToArray();
        Assert.Equal((10, true), (pages.Length, pages.All(page => page.pauseAI)));
        // A large droplet fills the bar a little. The pages go on circling.
        Form.ModifySuper(0.2f * Form.CurrentCharge / Form.ChargeRatio);
        var places = pages.Select(page => page.ProjectileTransform.Position).ToArray();
        Wait(0.1f);
        Assert.DoesNotContain(pages.Zip(places), page => page.First.ProjectileTransform.Position == page.Second);
        Form.DeactivateSuper();
        // Three different targets for ten pages show that they spread over the monsters and don't
        // all choose the same one.
        Assert.Equal(monsters.Length, pages.Select(page => page.targetMonster).OfType<Monster>().Distinct().Count());
        Assert.DoesNotContain(pages, page => page.pauseAI);
    }

    [Theory]
    [InlineData(CharacterClass.Mage)]
    [InlineData(CharacterClass.Rogue)]
    public void The_super_form_ends_with_the_hero_s_death(CharacterClass ofClass)
    {
        // Agility is read before the form begins, so the last check shows that no bonus outlives
        // the hero.
        var (monster, agility) = (Put(0, 2.5f, 100000), hero.GetAttributeValue(Attrib.Agility));
        Become(ofClass);
        Form.UseSuperCharge(0.65f * Form.CurrentCharge);
        Wait(0.5f);
        hero.SetCurrentHP(0);
        Wait(0.2f);
        Assert.True(hero.IsSuperNotActive() && hero.Body_T.Object.ActiveInTree);
        Assert.Empty(ProjectileManager.activeProjectiles);
        Assert.False(monster.HasStatusEffect(StatusEffectType.ShadowTouch));
        Assert.Equal(agility, hero.GetAttributeValue(Attrib.Agility), 0.01f);
    }

    [Fact]
    public void The_rogue_form_throws_where_the_player_taps_and_ends_with_a_knockback()
    {
        var monster = Put(0, 1.5f, 100000);
        Become(CharacterClass.Rogue);
        hero.SuperHandleTouch(hero.Transform.Position + new Vector3(3, 0.5f, 0));
        Wait(0.1f);
        // A rotation of -90 degrees points to the right, where the tap was.
        Assert.Equal(-90, Assert.Single(ProjectileManager.activeProjectiles).ProjectileTransform.Rotation, 0.1f);
        var place = monster.Position.Y;
        Form.DeactivateSuper();
        Assert.True(monster.HasStatusEffect(StatusEffectType.ShadowTouch));
        // Monsters are updated by hand after each step, for 60 steps or one second, so that the
        // knockback can carry this one up the road.
        for (var i = 0; i < 60; i++)
        {
            Wait(Clock.StepLength);
            Game.UpdateMonsters(Clock.StepLength);
        }
        Assert.InRange(monster.Position.Y - place, 1, 4);
    }
}
