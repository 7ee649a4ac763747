/*
 * Puts the hero, monsters or single widgets into a known state and reads what the HUD makes of it:
 * fill amounts, texts, positions and names of sprites. Where the HUD follows the state directly, a
 * test sets the values and calls a refresh; where something slides, shakes or adds up, it steps
 * the game and looks again. Numbers of damage consist of one sprite for each digit, so they are
 * put together again by their common parent. Tests that look at such numbers or at neighbouring
 * health bars first wait until no monster is on screen, since a fight would add its own.
 */
using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Hero;

namespace Emberway.Tests.Hud;

public sealed class BarTests : HudTest
{
    /// <param name="health">Fractions of the full health.</param>
    [Theory]
    [InlineData(0.5f, 0, 0.5f, 0)]
    [InlineData(0.5f, 0.25f, 0.5f, 0.75f)]
    [InlineData(1, 1, 0.5f, 2)]
    public void The_hero_s_health_and_shield_share_one_bar(float health, float shield, float red, float blue)
    {
        var whole = Hero.GetMaxHP();
        Hero.SetCurrentHP(health * whole);
        // The shield is measured against full health as well. Health 0.5 and shield 0.25 give red
        // up to 0.5 and blue up to their sum, 0.75. With 1 and 1 the sum of 2 is more than the bar
        // holds, so red shrinks to 1/2 and blue fills it.
        Hero.currentShield = shield * whole;
        Hud.RefreshHealthBar(0);
        Assert.Equal(red, Part<UISprite>("HealthBarFill").FillAmount, 0.01f);
        // The blue of the last case is given as 2, but a bar can not be filled beyond 1.
        Assert.Equal(MathF.Min(blue, 1), Part<UISprite>("HealthBarShield").FillAmount, 0.01f);
        // Cutting two fractions may cost a point, hence the tolerance of just over 1.
        Assert.Equal((int)(health * whole + shield * whole), int.Parse(Text("HealthNum")), 1.01);
        // Less than one point of health still shows as 1, so a living hero is not shown with zero.
        Hero.SetCurrentHP(0.4f);
        Hero.currentShield = 0;
        Hud.RefreshHealthBar(0);
        Assert.Equal("1", Text("HealthNum"));
    }

    [Theory]
    [InlineData(9.9f, "9")]
    [InlineData(10, "10")]
    public void Health_and_ability_points_are_not_rounded_up(float points, string shown)
    {
        // Both values are cut, not rounded: 9.9 points must not look like enough for something
        // that costs 10.
        Hero.SetCurrentAP(points);
        Hero.SetCurrentHP(points);
        Hud.RefreshUI(0);
        Assert.Equal((shown, shown), (Text("HealthNum"), Text("AP")));
    }

    [Fact]
    public void Icons_of_status_effects_keep_their_order_when_others_end()
    {
        StatusEffectType[] effects = [StatusEffectType.Bloodlust, StatusEffectType.DefUp, StatusEffectType.Haste, StatusEffectType.CritUp];
        foreach (var effect in effects)
            Hero.AddStatusEffect(new StatusEffect(effect, null, 1));
        var all = Icons();
        Assert.Equal(effects.Length, all.Length);
        foreach (var ending in effects)
        {
            Hero.RemoveStatusEffectType(ending);
            Assert.Equal(effects.Length - 1, Icons().Length);
            // The icons left must be the full list without the ended one, in the same sequence.
            Assert.Equal(all.Where(icon => Icons().Contains(icon)), Icons());
            Hero.AddStatusEffect(new StatusEffect(ending, null, 1));
            // The effect was added last but returns to its old place, so the order does not depend
            // on when effects began.
            Assert.Equal(all, Icons());
        }

        // Reads the grid as the player does, row by row from the top and from left to right.
        static string[] Icons() =>
            [.. Part<UIGrid>("StatusGrid").GetChildren().OrderByDescending(icon => icon.Position.Y).ThenBy(icon => icon.Position.X).Select(icon => icon.Name)];
    }

    [Fact]
    public void Lost_health_slides_away_behind_the_health_bar()
    {
        // Either of these two protections would keep the hit from costing any health.
        Hero.Invincible = false;
        Hero.RemoveStatusEffectType(StatusEffectType.Invulnverable);
        var lost = Part<UISprite>("HealthBarDamageFill");
        var before = Hero.GetHPRatio();
        // Half of the full health, with defence, block and dodge switched off, so that the loss is
        // large enough to see.
        Hero.TakeDamage(
            new DamageData
            {
                amount = Hero.GetMaxHP() / 2,
                ignoresDefense = true,
                canBeBlocked = false,
                canBeDodged = false,
            },
            null
        );
        game.Steps(2);
        // Right after the hit the red fill has dropped while the one behind it is still near the
        // old ratio; 0.6 seconds later they must meet.
        Assert.True(Part<UISprite>("HealthBarFill").FillAmount < lost.FillAmount && lost.FillAmount > before - 0.1f);
        game.Seconds(0.6f);
        Assert.Equal(Part<UISprite>("HealthBarFill").FillAmount, lost.FillAmount, 0.01f);
    }

    [Fact]
    public void Health_bars_of_neighbouring_monsters_make_room_for_each_other_s_numbers()
    {
        game.Until(() => ActorFactory.currentOnScreenMonsters.Count == 0 && !ActorFactory.IsCrowded, 30);
        Hero.StopWalking(0);
        // Placed 0.2 to either side of the hero, close enough for the numbers to get in each
        // other's way.
        Monster[] monsters = [FightTest.PutMonster(Hero, -0.2f, 3, 1e7f), FightTest.PutMonster(Hero, 0.2f, 3, 1e7f)];
        foreach (var monster in monsters)
            monster.TakeDamage(new DamageData { amount = 1, canBeDodged = false }, null);
        game.Seconds(1);
        var numbers = monsters.Select(monster => monster.hpBar!.gameObject.Find("HpVal")!.Get<UILabel>()!).ToArray();
        Assert.All(numbers, number => Assert.Equal(1, number.Alpha));
        var (one, other) = (numbers[0].Corners, numbers[1].Corners);
        // Either the left number ends before the right one begins, or their centres are at least
        // one number's height apart.
        Assert.True(one.TopRight.X < other.BottomLeft.X || MathF.Abs(one.Center.Y - other.Center.Y) >= one.TopLeft.Y - one.BottomLeft.Y);
    }

    [Fact]
    public void A_health_bar_stays_above_its_monster_while_the_camera_shakes()
    {
        Hero.StopWalking(0);
        var monster = FightTest.PutMonster(Hero, 0.2f, 3, 1e7f);
        monster.TakeDamage(new DamageData { amount = 1, canBeDodged = false }, null);
        game.Seconds(1);
        CameraController.CameraShake(0.3f, 0.5f);
        for (var i = 0; i < 20; i++)
        {
            game.Steps();
            // Compared at every step with the place the shaken camera gives in that step, so a bar
            // following one step late would fail.
            Assert.Equal(UI.WorldToUI(monster.HPBarPosition).X, monster.hpBar!.transform.Position.X, 1e-4f);
        }
    }

    /// <summary>Nothing of the damage gets lost, and a critical hit can be seen in the sum.</summary>
    [Fact]
    public void Damage_numbers_are_added_up_from_the_third_one_on()
    {
        game.Until(() => ActorFactory.currentOnScreenMonsters.Count == 0 && !ActorFactory.IsCrowded, 30);
        for (var i = 0; i < 6; i++)
        {
            // The amounts are 10 to 15, 75 in all, with the fifth one critical. A single step
            // between them keeps the earlier numbers on screen.
            Game.CreateDamageLabel(Hero.Transform.Position + new Vector3(0, 1, 0), 10 + i, i == 4 ? DamageFontType.Critical : DamageFontType.Magical);
            game.Steps(1);
        }
        var shown = Hud
            .Object.GetAllInChildren<UISprite>(false)
            .Where(sprite => sprite.Sprite.StartsWith("dmg", StringComparison.Ordinal))
            .GroupBy(digit => digit.Transform.Parent)
            .Select(digits => (Kind: digits.First().Sprite[..4], Amount: int.Parse(string.Concat(digits.Select(digit => digit.Sprite["dmg8_".Length..])))))
            .ToList();
        // Six hits leave two numbers, and together these must still hold the whole 75.
        Assert.Equal((2, 75), (shown.Count, shown.Sum(number => number.Amount)));
        Assert.Equal(["dmg7", "dmg8"], shown.Select(number => number.Kind).Order());
    }

    /// <summary>"+6.5" and as much again is "+13", not "+135".</summary>
    [Fact]
    public void A_summed_number_shorter_than_its_parts_has_no_extra_digits()
    {
        game.Until(() => ActorFactory.currentOnScreenMonsters.Count == 0 && !ActorFactory.IsCrowded, 30);
        for (var i = 0; i < 3; i++)
        {
            Game.CreateDamageLabel(Hero.Transform.Position + new Vector3(0, 1, 0), 6.5f, DamageFontType.HealAP);
            game.Steps(1);
        }
        var lengths = Hud
            .Object.GetAllInChildren<UISprite>(false)
            .Where(sprite => sprite.Sprite.StartsWith("dmg", StringComparison.Ordinal))
            .GroupBy(digit => digit.Transform.Parent)
            .Select(digits => digits.Count());
        // The first number stays +6.5 with four characters; the second and third add up to +13
        // with three. A sprite left over from the longer text would make it four.
        Assert.Equal(["+13".Length, "+6.5".Length], lengths.Order());
    }

    [Fact]
    public void Hearts_show_health_in_quarters()
    {
        var hearts = CmpHearts.Spawn(Hud.Transform);
        hearts.Init(new CmpHearts.CmpHeartsConfig { heartAtlas = Game.Def.uiAtlas });
        foreach (
            var (amount, expected) in new[]
            {
                (0.6f, "full full quarter empty"),
                (0.5f, "full full empty empty"),
                (0.2f, "three_quarter empty empty empty"),
                (1, "full full full full"),
                (0, "empty empty empty empty"),
            }
        )
        {
            // Four hearts hold 16 quarters, and the health is cut down to whole ones: 0.6 is 9.6,
            // so 9 quarters, two full hearts and one quarter; 0.2 is 3.2, so three quarters of the
            // first.
            hearts.UpdateHeartFill(amount);
            var shown = hearts
                .gameObject.GetAllInChildren<UISprite>(true)
                .Select(heart => heart.Sprite == "icon_hp" ? "full" : heart.Sprite["icon_hp_".Length..]);
            Assert.Equal(expected, string.Join(' ', shown));
        }
    }

    [Fact]
    public void A_bar_is_marked_where_its_phases_end()
    {
        var bar = CmpSpecialAttackBar.Spawn(Hud.Transform);
        // The last phase does not count towards the length: 0.5, 0.5 and 1 make 2 seconds, so the
        // phases end at 0.25, 0.5 and 1, and the 9 seconds are left out.
        bar.Init(new SpecialAttackDef { phases = [Phase(0.5f), Phase(0.5f), Phase(1), Phase(9)] });
        var banked = bar.gameObject.GetAllInChildren<UISprite>(true).First(part => part.Object.Name == "FillAnimated");
        // The banked fill stays at the end of the last completed phase: an amount of 0.3 gives
        // 0.25, 0.6 gives 0.5, and only a full bar gives 1.
        foreach (var (phase, amount, full) in new[] { (0, 0.2f, 0), (1, 0.3f, 0.25f), (2, 0.6f, 0.5f), (2, 1, 1) })
        {
            bar.UpdateBars(phase, amount);
            Assert.Equal(full, banked.FillAmount);
        }
        // Marks stand at 0.25 and 0.5; the end of the bar needs none.
        Assert.Equal(2, Marks());
        // Without its last phase this attack has one phase filling the whole bar, so no mark is
        // needed and the two from before must go.
        bar.Init(new SpecialAttackDef { phases = [Phase(1), Phase(1)] });
        Assert.Equal(0, Marks());

        int Marks() => bar.gameObject.GetAllInChildren<UISprite>(false).Count(part => part.Object.Name == "specialAttackBar");
        static SpecialAttackPhase Phase(float seconds) => new() { phaseTime = seconds };
    }
}
