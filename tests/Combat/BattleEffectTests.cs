/*
 * Runs battle effects of the hero and of monsters in a simulated world and checks their damage,
 * timing, targets and clean-up. The two Call methods start an effect, by type at a place relative
 * to the hero's feet or by name at a monster; Fly and FlySeconds then let game time pass, and Lost
 * tells what a monster has suffered. Effects live in Game.battleEffects and their visuals in
 * Game.currentGenEffects, so tests look there for what is running or left over. Many tests write
 * to Game.Def before the effect starts, so that their numbers are known.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class BattleEffectTests : ShotTest
{
    /// <summary>
    /// The place is an offset from the hero's feet, so (0, 2) lies two units up the road. Without
    /// damage data the effect falls back on its own definition.
    /// </summary>
    void Call(BattleEffectType type, Vector2 place = default, int level = 1, DamageData? damage = null) =>
        Game.SpawnBattleEffect(type, hero, level, new Vector3(Feet + place, 0), overrideDamage: damage);

    /// <summary>Starts a battle effect by its name, aimed at a monster.</summary>
    void Call(string kind, Monster victim)
    {
        // Effects with a spawn method of their own have a case here. Other names go to the default
        // and must match a BattleEffectType member, or Enum.Parse throws.
        switch (kind)
        {
            case "EarthSpikes":
                Game.SpawnEarthSpikes(hero, 1, 4, false);
                break;
            case "ChainLightning":
                Game.SpawnChainLightning(hero, 1, Feet, victim.BodyPos.Vec2(), victim, false);
                break;
            case "LunarBeam":
                Game.SpawnLunarBeam(hero, 1, victim.BodyPos, victim, false);
                break;
            case "SolarFlare":
                Game.SpawnSolarFlare(hero, victim, 1, false);
                break;
            case "Azure":
                Game.SpawnAzure(hero, 1, false);
                break;
            case "NightmaresEmbrace":
                Game.SpawnNightmaresEmbrace(hero, 1, false);
                break;
            case "GrandFinaleWeaponSpecial":
                Game.SpawnGrandFinaleWeaponSpecial(hero, 1, true);
                break;
            case "WildGrowth":
                Game.SpawnWildGrowthWeaponSpecial(hero, 1, true);
                break;
            case "Artillery":
                Game.SpawnArtillery(1, false, new DamageData { amount = 5, ignoresDefense = true });
                break;
            case "RavenClaw":
                Game.SpawnRavenClaw(1, false, null);
                break;
            // The curse bites above the position at which it is started.
            case "NagaCurse":
                Call(BattleEffectType.NagaCurse, new Vector2(0, 2));
                break;
            case "BlackHole":
                Game.SpawnBlackHole(hero, 1, false, null);
                break;
            // The effect may strike any lane, so its radius is increased until every lane is in reach.
            case "Quake" or "Tombstone":
                Game.Def.battleEffectDefs.earthRuptureData.damageData.maximumRadius = Game.Def.battleEffectDefs.tombstoneData.damageData.maximumRadius = 2;
                if (kind == "Quake")
                    Game.SpawnQuake(hero, 1, 4, false);
                else
                    Game.SpawnTombstone(hero, 1, 4, false);
                break;
            case "StaticShock":
                Game.SpawnStaticShock(hero, 1, false);
                break;
            case "SpikedShield":
                Game.SpawnSpikeShield(hero, 1, false);
                break;
            case "EndlessStrike":
                Game.SpawnEndlessStrikes(hero, victim, 1, false);
                break;
            case "FinalBough":
                Game.SpawnFinalBough(1);
                break;
            case "ShadowSoldier":
                Game.SpawnBattleEffect(BattleEffectType.ShadowSoldier, hero, 1, victim.BodyPos, target: victim);
                break;
            default:
                Game.SpawnBattleEffect(Enum.Parse<BattleEffectType>(kind), hero, 1, victim.BodyPos);
                break;
        }
    }

    [Theory]
    [InlineData("Dark")]
    [InlineData("Explode")]
    [InlineData("Ice")]
    [InlineData("Meteor")]
    [InlineData("EarthRupture")]
    [InlineData("Shock")]
    [InlineData("LavaGeyser")]
    [InlineData("Excalibur")]
    [InlineData("EdgeOfDawn")]
    [InlineData("Sandstorm")]
    [InlineData("LightningBolt")]
    [InlineData("AttackChain_DaggerThrow")]
    [InlineData("AttackChain_StaffMultishot")]
    [InlineData("AttackChain_SwordChargedShot")]
    [InlineData("EarthSpikes")]
    [InlineData("ChainLightning")]
    [InlineData("LunarBeam")]
    [InlineData("SolarFlare")]
    [InlineData("Azure")]
    [InlineData("NightmaresEmbrace")]
    [InlineData("GrandFinaleWeaponSpecial")]
    [InlineData("WildGrowth")]
    [InlineData("Artillery")]
    [InlineData("RavenClaw")]
    [InlineData("BlackHole")]
    [InlineData("Quake")]
    [InlineData("Tombstone")]
    [InlineData("StaticShock")]
    [InlineData("SpikedShield")]
    [InlineData("EndlessStrike")]
    [InlineData("FinalBough")]
    [InlineData("ShadowSoldier")]
    [InlineData("RisingSerpents")]
    [InlineData("NagaCurse")]
    public void Every_battle_effect_deals_damage_and_ends(string kind)
    {
        // The victim stands within reach of the effect: 0.9 away for the two that need it close,
        // 1.5 for the lightning bolt and 3.5 for the rest.
        var victim = Put(
            0,
            kind is "StaticShock" or "SpikedShield" ? 0.9f
                : kind == "LightningBolt" ? 1.5f
                : 3.5f
        );
        Fly(1);
        Call(kind, victim);
        // Runs in half seconds, at least one and at most 24, until no effect or visual is left.
        // One that doesn't end within twelve seconds stops the loop and fails the checks below.
        for (var half = 0; half < 24 && (half == 0 || Game.battleEffects.Count + Game.currentGenEffects.Count > 0); half++)
            FlySeconds(0.5f);
        Assert.True(Lost(victim) > 0);
        Assert.Empty(Game.battleEffects);
        // Selecting the types makes a failure name the visuals that were left behind.
        Assert.Empty(Game.currentGenEffects.Select(effect => effect.currentDef?.type));
        // These marks are set on the monster itself, so an effect has to take them back when it
        // ends.
        Assert.False(victim.positionContrained || victim.inSolarFlare || victim.inShadowSoldierTarget);
        Assert.Empty(complaints);
    }

    [Theory]
    [InlineData("ChainLightning")]
    [InlineData("LunarBeam")]
    [InlineData("SolarFlare")]
    [InlineData("GrandFinaleWeaponSpecial")]
    [InlineData("WildGrowth")]
    [InlineData("Artillery")]
    [InlineData("Dark")]
    [InlineData("EndlessStrike")]
    [InlineData("FinalBough")]
    [InlineData("ShadowSoldier")]
    public void A_battle_effect_ignores_a_new_monster_that_reuses_the_object_of_its_target(string kind)
    {
        var victim = Put(0, 3.5f);
        Fly(1);
        Call(kind, victim);
        ActorFactory.DespawnMonster(victim, 0);
        // The new monster must be the very same object, or the test would prove nothing. The
        // running effect may still hold a reference to it and has to notice that its target is
        // gone.
        Assert.Same(victim, Put(0, 3.5f));
        FlySeconds(3);
        Assert.Equal((0, false, false), (Lost(victim), victim.positionContrained, victim.inSolarFlare));
        Assert.Empty(Game.battleEffects);
    }

    [Theory]
    [InlineData("Excalibur")]
    [InlineData("Ice")]
    [InlineData("EarthSpikes")]
    [InlineData("Meteor")]
    [InlineData("Quake")]
    [InlineData("RisingSerpents")]
    public void A_delayed_battle_effect_ends_with_the_run(string kind)
    {
        // No time passes between the start of the effect and the clean-up, so its blow is still
        // pending when the run ends.
        Call(kind, Put(0, 3.5f));
        Game.SceneCleanup();
        Start();
        hero.StopWalking(0);
        // Stands where the old effect was aimed, so a leftover blow would hit it.
        var next = Put(0, 3.5f);
        FlySeconds(2);
        Assert.Equal(0, Lost(next));
    }

    [Fact]
    public void A_delayed_battle_effect_waits_while_paused()
    {
        var victim = Put(0, 3.5f);
        Call("Excalibur", victim);
        // The routines are advanced for a full second while paused. The same time in play is
        // enough for the blow, as the end of the test shows.
        Game.state = GameState.Paused;
        for (var i = 0; i < 60; i++)
            Routines.Advance(Clock.StepLength);
        Assert.Equal(0, Lost(victim));
        Game.state = GameState.Playing;
        FlySeconds(1);
        Assert.True(Lost(victim) > 0);
    }

    /// <summary>
    /// The cases are the first and last roll of each range: 0 to 32, 33 to 65 and 66 to 98, so each
    /// effect gets 33 of 99 rolls.
    /// </summary>
    [Theory]
    [InlineData(0, BattleEffectType.Meteor)]
    [InlineData(32, BattleEffectType.Meteor)]
    [InlineData(33, BattleEffectType.LightningBolt)]
    [InlineData(65, BattleEffectType.LightningBolt)]
    [InlineData(66, BattleEffectType.Ice)]
    [InlineData(98, BattleEffectType.Ice)]
    public void An_arcane_storm_draws_one_of_three_effects(int roll, BattleEffectType expected) => Assert.Equal(expected, Game.DrawStorm(roll));

    [Fact]
    public void A_meteor_falls_from_the_upper_right_with_its_damage_bonus()
    {
        var victim = Put(0, 3);
        Have(Attrib.MeteorDamageMult, 50);
        Game.Def.battleEffectDefs.meteorData.damageData.ignoresDefense = true;
        (Game.Def.battleEffectDefs.meteorData.damageBase, Game.Def.battleEffectDefs.meteorData.damageGrowth) = (100, 10);
        Call(BattleEffectType.Meteor, new Vector2(0, 3), level: 3);
        Fly(15);
        var rock = Game.currentGenEffects.Single(effect => effect.currentDef!.type == GenEffectType.MeteorMeteorite);
        // The rock is still falling here: four to the right of its target at (0, 3) and four above
        // it. The damage comes only in the next 15 steps.
        Assert.True(Vector2.Distance(rock.Transform.Position.Vec2(), Feet + new Vector2(4, 7)) < 0.01f);
        Assert.Equal(0, Lost(victim));
        Fly(15);
        // Level 3 adds the growth twice: (100 + 10 * 2) * 1.5 = 180. Without the bonus it would be
        // 120, which lies outside the tolerance of 40.
        Assert.Equal(180, Lost(victim), 40f);
    }

    [Fact]
    public void A_battle_effect_uses_the_damage_data_that_it_is_given()
    {
        var victim = Put(0, 1.5f);
        Call(
            BattleEffectType.LightningBolt,
            damage: new DamageData
            {
                amount = 7,
                ignoresDefense = true,
                maximumRadius = 2,
            }
        );
        FlySeconds(1);
        // Exactly 7 shows that the given data replaces the damage of the definition.
        Assert.Equal(7, Lost(victim));
    }

    [Fact]
    public void Earth_spikes_appear_one_by_one_up_the_lane()
    {
        Game.SpawnEarthSpikes(hero, 1, 3, false);
        float[] heights() =>
            [
                .. Game
                    .currentGenEffects.Where(effect => effect.currentDef!.type == GenEffectType.EarthSpike)
                    .Select(effect => effect.Transform.Position.Y - Feet.Y),
            ];
        // The first spike stands at once; the other two follow within the next quarter second.
        Assert.Single(heights());
        FlySeconds(0.25f);
        var grown = heights();
        // Rounds to the nearest half, so a height of 1.6 becomes 3.2, then 3, then 1.5. Small
        // offsets of the visuals don't matter.
        Assert.Equal([1.5f, 2.5f, 3.5f], grown.Select(height => MathF.Round(height * 2) / 2));
    }

    [Fact]
    public void A_sandstorm_pulls_in_monsters_but_no_bosses()
    {
        var victim = Put(1.5f, 4);
        var boss = Put(-1.5f, 4);
        boss.monsterDef.subtype = MonsterSubType.Boss;
        var before = boss.Transform.Position;
        Call(BattleEffectType.Sandstorm);
        FlySeconds(3);
        // The pull brings the middle of the collider, not the transform, to the centre of the
        // storm four units up the road.
        Assert.True(Vector2.Distance(victim.ColliderCirclePosition.Vec2(), Feet.AddY(4)) < 0.1f);
        Assert.Equal(before, boss.Transform.Position);
    }

    [Fact]
    public void A_black_hole_pulls_only_frightened_monsters_and_only_with_its_enchantment()
    {
        Monster[] monsters = [Put(1.5f, 2), Put(-1.5f, 2)];
        // Only the first monster is afraid, so the second shows what the black hole does without
        // fear.
        monsters[0].AddStatusEffect(new StatusEffect(StatusEffectType.Fear, hero, 1));
        Fly(1);
        Game.SpawnBlackHole(hero, 1, false, new DamageData());
        FlySeconds(1);
        Assert.DoesNotContain(monsters, monster => monster.positionContrained);
        // Removes the first black hole, so that what follows is the work of the second, cast with
        // the enchantment.
        Game.ClearBattleEffects();
        Have(Attrib.Enchant_EventHorizon, 1);
        Game.SpawnBlackHole(hero, 1, false, new DamageData());
        FlySeconds(1);
        Assert.Equal([true, false], monsters.Select(monster => monster.positionContrained));
        // Clearing stops the effect early, and the monster must be let go then as well.
        Game.ClearBattleEffects();
        Assert.False(monsters[0].positionContrained);
    }

    [Fact]
    public void Final_Bough_spreads_its_damage_over_ticks_and_releases_its_target()
    {
        var victim = Put(0, 3);
        // Three ticks over 1.5 seconds give 10 damage every half second, the first near the start.
        var data = Game.Def.battleEffectDefs.finalBoughData;
        (data.damageTicks, data.holdTime, data.bonusApDamageRate) = (3, 1.5f, 0);
        data.damageData = new DamageData
        {
            amount = 30,
            ignoresDefense = true,
            canBeDodged = false,
        };
        Fly(1);
        Game.SpawnFinalBough(1);
        var lost = new List<float>();
        // Looks at 0.25, 0.75, 1.25 and 1.75 seconds, between the ticks, so a step more or less
        // changes nothing. The last look comes after the hold time and finds no further damage and
        // a free monster.
        foreach (var seconds in (float[])[0.25f, 0.5f, 0.5f, 0.5f])
        {
            FlySeconds(seconds);
            lost.Add(Lost(victim));
        }
        Assert.Equal([10, 20, 30, 30], lost);
        Assert.False(victim.positionContrained);
    }

    [Fact]
    public void Nightmares_Embrace_takes_five_common_monsters_and_no_rare_one()
    {
        var ordinary = Enumerable.Range(0, 7).Select(i => Put(0.3f * i - 1, 4)).ToArray();
        var rare = Put(0, 3);
        // The rare monster is the nearest one, so it's passed over for its rarity and not for its
        // distance.
        rare.monsterDef.rarity = MonsterRarity.Rare;
        Fly(1);
        Game.SpawnNightmaresEmbrace(hero, 1, false);
        FlySeconds(3);
        // Five of the seven common monsters die, which leaves two.
        Assert.Equal((2, true), (ordinary.Count(monster => monster.IsAlive()), rare.IsAlive()));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(21, 2)]
    [InlineData(400, 3)]
    public void Grand_Finale_hits_more_monsters_at_higher_levels(int level, int expected)
    {
        Monster[] monsters = [Put(-1, 4), Put(0, 4), Put(1, 4)];
        // Fresh data, so the number of targets comes from the defaults of the class and the level
        // alone.
        Game.Def.battleEffectDefs.grandFinaleWeaponSpecialData = new GrandFinaleWeaponSpecialData();
        Fly(1);
        Game.SpawnGrandFinaleWeaponSpecial(hero, level, true);
        FlySeconds(1);
        Assert.Equal(expected, monsters.Count(monster => Lost(monster) > 0));
    }

    [Fact]
    public void Raven_Claw_without_a_target_flies_up_the_road()
    {
        Game.SpawnRavenClaw(1, false, new DamageData { amount = 3 });
        // There is no monster to aim at, so artillery starts nothing, while the raven flies all
        // the same.
        Game.SpawnArtillery(1, false, null);
        Assert.Empty(Game.battleEffects);
        var raven = Assert.Single(ProjectileManager.activeProjectiles);
        Assert.Equal((ProjectileType.RavenClaw, 3), (raven.type, raven.damageData.amount));
    }

    [Fact]
    public void Projectiles_of_attack_chains_start_at_the_hero()
    {
        var data = Game.Def.battleEffectDefs;
        (data.attackChain_DaggerThrowData.projectileCount, data.attackChain_DaggerThrowData.projectileAngle) = (3, 30);
        Call(BattleEffectType.AttackChain_DaggerThrow);
        var fan = ProjectileManager.activeProjectiles.ToArray();
        Fly(3);
        // The fan runs from right to left with the middle dagger straight ahead. Rounding to two
        // decimals first turns a tiny sideways error into 0 before the sign is taken.
        Assert.Equal([1, 0, -1], fan.Select(dagger => MathF.Sign(MathF.Round(dagger.Transform.Position.X - Feet.X, 2))));
        Assert.All(fan, dagger => Assert.True(dagger.Transform.Position.Y > Feet.Y + 1));
        // The daggers must be gone first, since the next part reads entry 0 of the projectile list
        // and counts its entries.
        FlyOut();

        Call(BattleEffectType.AttackChain_SwordChargedShot);
        var first = ProjectileManager.activeProjectiles[0].Transform.Position.Y;
        // The hero walks on between the two shots. The second must start from where the hero is
        // then, so it appears more than 0.3 further up than the first did.
        hero.ContinueWalking();
        FlySeconds(0.27f);
        Assert.Equal(2, ProjectileManager.activeProjectiles.Count);
        Assert.True(ProjectileManager.activeProjectiles[1].Transform.Position.Y > first + 0.3f);
        hero.StopWalking(0);
        FlyOut();

        (data.attackChain_StaffMultishotData.projectileCount, data.attackChain_StaffMultishotData.duration) = (3, 0.3f);
        Call(BattleEffectType.AttackChain_StaffMultishot);
        // Three shots in 0.3 seconds are 0.1 seconds or six steps apart. One step ahead of the
        // loop puts each count just after a shot is due: 0, 1, 2, 3, and then no more.
        Fly(1);
        var counts = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            counts.Add(ProjectileManager.activeProjectiles.Count);
            Fly(6);
        }
        Assert.Equal([0, 1, 2, 3, 3], counts);
        Assert.Empty(Game.battleEffects);
    }

    [Fact]
    public void Edge_of_Dawn_lands_on_its_target()
    {
        Call(BattleEffectType.EdgeOfDawn, new Vector2(0, 3));
        FlySeconds(0.35f);
        var impact = Game.currentGenEffects.Single(effect => effect.currentDef!.type == GenEffectType.EdgeOfDawnImpactBurst);
        Assert.True(Vector2.Distance(impact.Transform.Position.Vec2(), Feet + new Vector2(0, 3)) < 0.5f);
    }

    [Fact]
    public void A_block_of_ice_throws_three_shards_for_each_hit()
    {
        Call(BattleEffectType.MegaCool, new Vector2(0, 2), damage: new DamageData { amount = 12 });
        Fly(1);
        var block = Assert.Single(Game.currentObstacles);
        block.TakeDamage();
        block.TakeDamage();
        // Two hits with three shards each make six, and each carries the damage given to the
        // block.
        Assert.Equal(6, ProjectileManager.activeProjectiles.Count(shard => shard.type == ProjectileType.MegaCoolShard && shard.damageData.amount == 12));
        // The effect lasts as long as its block, so marking the block dead has to end it.
        block.dead = true;
        Fly(2);
        Assert.Empty(Game.battleEffects);
    }

    [Fact]
    public void Lightning_and_lunar_beams_of_monsters_hit_the_hero()
    {
        var caster = Put(0, 5);
        var spell = new DamageData
        {
            amount = 4,
            growth = 1,
            maximumRadius = 1,
            ignoresDefense = true,
            useAbsoluteDamage = true,
            canBeDodged = false,
        };
        Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLightning, 3, caster, spell, Feet);
        FlySeconds(1);
        // At level 3 the growth of 1 counts twice: 4 + 2 = 6.
        Assert.Equal(6, hero.GetMaxHP() - hero.GetCurrentHP());
        Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLunarBeam, 1, caster, spell, Feet);
        // This beam lands two units beside the hero, outside its radius of 1. Only the other one
        // adds its 4 to the 6 lost before; both together would make 14.
        Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLunarBeam, 1, caster, spell, Feet.AddX(2));
        FlySeconds(2);
        Assert.Equal(10, hero.GetMaxHP() - hero.GetCurrentHP());
    }

    [Fact]
    public void A_sine_follower_stays_within_its_caps_for_speed_and_width()
    {
        var follower = new SinFollower(new Vector2(0, 1), new SinWaveArgs { speedCap = 6, magnitudeCap = 0.5f });
        var widest = 0f;
        var (before, now) = (Vector2.Zero, Vector2.Zero);
        // 240 steps are four seconds, so the speed is read from the last step, when it has reached
        // its cap.
        for (var i = 0; i < 240; i++)
        {
            (before, now) = (now, follower.Tick(Clock.StepLength));
            widest = MathF.Max(widest, MathF.Abs(now.X - Feet.X));
        }
        // A speed of 6 at 60 steps per second is 0.1 per step. The width must come near its cap of
        // 0.5 without passing it, apart from rounding.
        Assert.Equal(0.1f, now.Y - before.Y, 0.001f);
        Assert.InRange(widest, 0.4f, 0.501f);
        var particle = new SinWaveParticle
        {
            particle = Game.CreateGenEffect(Feet, GenEffectType.AcidCloud),
            pathing = follower,
            lifeTime = 0.1f,
        };
        Game.tickables.Add(particle);
        // A lifetime of 0.1 seconds is six steps; the seventh takes it past the end whatever the
        // rounding.
        for (var i = 0; i < 7; i++)
            particle.Tick(Clock.StepLength);
        Assert.True(particle.IsDead());
    }
}
