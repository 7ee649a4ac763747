/*
 * Checks how the hero's projectiles fly, hit, pierce, turn back and end. Most tests place monsters
 * or walls relative to the hero's feet, build a definition with Shot, launch it with Shoot,
 * advance the game with Fly or FlyOut, and then compare lost health or final positions. Others use
 * the definitions the game holds for a type, through ProjectileManager. Health loss adds up within
 * a test, so a second shot is judged by the sum or by the difference from an earlier reading.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class ProjectileTests : ShotTest
{
    /// <summary>
    /// The levels sit on both sides of two thresholds: the second type begins exactly at 40 and the
    /// fourth exactly at 99.
    /// </summary>
    [Theory]
    [InlineData(39, ProjectileType.Fireball1)]
    [InlineData(40, ProjectileType.Fireball2)]
    [InlineData(98, ProjectileType.Fireball3)]
    [InlineData(99, ProjectileType.Fireball4)]
    public void A_fireball_has_the_type_for_its_level(int level, ProjectileType expected) =>
        Assert.Equal(expected, ProjectileManager.CreateFireballProjectile(level, hero.Transform.Position, hero)!.type);

    [Fact]
    public void A_piercing_projectile_hits_each_monster_once_up_to_its_limit()
    {
        // The monsters share one spot, so the pierce limit and not the distance decides who is
        // hit. A pierce of 1 means two hits, the first one and one more, which leaves the third
        // monster unhurt.
        Monster[] monsters = [Put(0, 3), Put(0, 3), Put(0, 3)];
        Shoot(Shot(pierce: 1));
        FlyOut();
        Assert.Equal([10, 10, 0], Lost(monsters));
        // With PIERCE_ALL each monster takes ten more and no monster is hit twice, although the
        // shot overlaps them for several steps: 10, 10, 0 becomes 20, 20, 10.
        Shoot(Shot(pierce: ProjectileManager.PIERCE_ALL));
        FlyOut();
        Assert.Equal([20, 20, 10], Lost(monsters));
    }

    /// <summary>Monsters that stand on one spot are drawn in rows.</summary>
    [Fact]
    public void A_projectile_hits_monsters_by_their_picture_and_their_place_and_pushes_them_straight_back()
    {
        // Twelve monsters start on the same point. Sixty rounds of StandApart move their pictures
        // into rows, so a picture can end up well above the place where its monster was put.
        Monster[] crowd = [.. Enumerable.Range(0, 12).Select(_ => Put(0, 3))];
        for (var steps = 0; steps < 60; steps++)
            Monster.StandApart(ActorFactory.activeMonsterList, Clock.StepLength);
        var last = crowd.MaxBy(monster => monster.spriteTransform.Position.Y)!;
        // The offset of the picture from the hero's feet is what Shoot expects as x and y. The
        // range check makes sure that the picture really has moved up from 3, as otherwise the
        // next shot would prove nothing about pictures.
        var drawn = last.spriteTransform.Position.Vec2() - Feet;
        Assert.InRange(drawn.Y, 3.6f, 5);
        var shot = Shot(pierce: ProjectileManager.PIERCE_ALL);
        (shot.useDirKnockback, shot.dirKnockbackAmount) = (true, 0.1f);
        // The shot starts just 0.25 below the topmost picture, so it can hit that monster by its
        // picture while the monster's place lies behind it.
        Shoot(shot, x: drawn.X, y: drawn.Y - 0.25f);
        FlyOut();
        Assert.Equal(10, Lost(last));
        // The monsters get one update before their places are read, so that a push has had a step
        // to act.
        Game.UpdateMonsters(Clock.StepLength);
        Assert.True(last.Position.Y > Feet.Y + 3);

        // The same definition is fired again from the default start, below the crowd. The push
        // must follow the flight straight up, so no monster may leave the hero's X by more than
        // 0.01.
        Shoot(shot);
        FlyOut();
        Game.UpdateMonsters(Clock.StepLength);
        Assert.All(crowd, monster => Assert.Equal(Feet.X, monster.Position.X, 0.01f));
    }

    [Fact]
    public void Projectile_damage_includes_level_hero_and_tool_bonuses()
    {
        var monster = Put(0, 2);
        var def = Shot();
        // Growth counts from the second level on: at level 5 the damage is 10 + 2 * 4 = 18.
        def.damageGrowth = 2;
        // The bonus loses its fraction: 25.7 counts as 25 percent, so 18 * 1.25 = 22.5, which
        // MathF.Round takes to the even 22. With the fraction kept it would be 22.6 and give 23.
        Have(Attrib.VirtueStrikeDamageIncrease, 25.7f);
        Shoot(def, ProjectileType.VirtueStrike, level: 5);
        FlyOut();
        Assert.Equal(MathF.Round(1.25f * 18), Lost(monster));

        // As a scaling value, 150 means 1.5 times the hero's MATK, and the tool bonus of 20
        // multiplies that by 1.2. The strike bonus from above is still set but must not count
        // here, as this shot has the type None.
        var scaled = Shot();
        (scaled.damageBase, scaled.damageData.isScalingValue, scaled.damageData.damageScalingType) = (150, true, DamageScaling.MATK);
        Have(Attrib.RangedToolDamageIncrease, 20);
        // The tool is attached after launch and before the first step, so the bonus has to be
        // worked out when the projectile hits.
        Shoot(scaled).damageData.toolInst = new ToolInst();
        // The monster still bears the damage of the first shot, so the second one is measured as a
        // difference.
        var before = Lost(monster);
        FlyOut();
        Assert.Equal(MathF.Round(hero.GetMATK() * 1.5f * 1.2f), Lost(monster) - before, 1f);
    }

    [Fact]
    public void A_homing_projectile_hits_each_monster_once_and_does_not_circle()
    {
        // A pierce of 5 would allow six hits, but there are just two monsters. The shot must not
        // come back to a monster it has hit, and FlyOut fails if it keeps circling.
        Monster[] monsters = [Put(-1, 4), Put(1, 4)];
        Shoot(Shot(ProjectileAI.Homing, 5));
        FlyOut();
        Assert.Equal([10, 10], Lost(monsters));
    }

    [Fact]
    public void A_homing_projectile_ignores_a_new_monster_that_reuses_the_object_of_its_target()
    {
        var shot = Shoot(Shot(ProjectileAI.Homing));
        var victim = Put(1, 5);
        shot.targetMonster = victim;
        ActorFactory.DespawnMonster(victim, 0);
        // This confirms that the spawn really reuses the despawned object. Without it the next
        // check would pass for the wrong reason.
        Assert.Same(victim, Put(-1, 5));
        // The reference still points to a living object, but to a new life of it, so the
        // projectile must read its target as gone.
        Assert.Null(shot.targetMonster);
    }

    [Fact]
    public void A_sine_projectile_swings_around_its_launch_line()
    {
        var def = Shot(ProjectileAI.SinWave);
        (def.speed, def.sinWaveData) = (
            4,
            new ProjectileSinWavePath
            {
                frequency = 20,
                magnitude = 0.5f,
                axis = Vector3.UnitX,
            }
        );
        var shot = Shoot(def);
        Fly(6);
        // Six steps of 1/60 second at speed 4 cover 0.4. The phase is the frequency times that
        // distance, 20 * 0.4 = 8, and the start at 1 plus 0.4 gives the height of 1.4.
        Assert.Equal(Feet.X + 0.5f * MathF.Sin(8), shot.Transform.Position.X, 1e-3f);
        Assert.Equal(Feet.Y + 1.4f, shot.Transform.Position.Y, 1e-3f);
    }

    [Fact]
    public void A_flame_wave_follows_the_lane_and_ends()
    {
        var wave = ProjectileManager.CreateProjectile(ProjectileType.FlameWave, 1, hero.Transform.Position, hero, Vector2.UnitY)!;
        var highest = 0f;
        while (!wave.dead)
        {
            Fly(1);
            highest = wave.Transform.Position.Y;
            // The lane may bend, so the expected X is looked up again for the wave's current
            // height after each step.
            Assert.Equal(hero.GetLaneXPositionFromCurrentY(highest), wave.Transform.Position.X, 0.1f);
        }
        Assert.InRange(highest - Feet.Y, 3.5f, 4.5f);
    }

    [Fact]
    public void A_boomerang_hits_on_both_ways_and_returns_to_the_running_hero()
    {
        // The two side monsters are hit once each, as the way out and the way back pass on
        // different sides. The one at the far end is hit twice.
        Monster[] rightLeftEnd = [Put(0.6f, 4), Put(-0.6f, 4), Put(0, 6)];
        // The hero walks on during the flight, so the boomerang has to aim at where he is now.
        // Feet moves with him too, which keeps the check in the loop valid.
        hero.ContinueWalking();
        var thrown = ProjectileManager.CreateProjectile(ProjectileType.Boomerang, 1, new Vector3(hero.HeadPos, 0), hero, Vector2.UnitY)!;
        var hits = new List<Monster>();
        thrown.onMonsterCollision = (monster, _) => hits.Add(monster);
        while (!thrown.dead)
        {
            Fly(1);
            Assert.True(thrown.Transform.Position.Y > Feet.Y - 0.5f, "It flew past him");
        }
        Assert.Equal([1, 1, 2], rightLeftEnd.Select(monster => hits.Count(hit => hit == monster)));
        Assert.True(Vector2.Distance(thrown.Transform.Position.Vec2(), hero.ColliderCenter) < 1);
    }

    [Fact]
    public void A_boomerang_turns_back_at_walls_and_collects_gold()
    {
        // Both droplets lie in the path, below the wall. The flight picks up the gold and leaves
        // the key item where it is.
        var coin = Game.CreateGoldDroplet(hero.Transform.Position + new Vector3(0, 3, 0), 1, 5)!;
        var key = Game.CreateDroplet(hero.Transform.Position + new Vector3(0, 3, 0), LootItemTypes.keyItemDroplet)!;
        var wall = new SceneObject("Wall").Add<EdgeCollider2D>();
        wall.Points = [Feet.AddXY(-1, 4), Feet.AddXY(1, 4)];
        var def = Shot(ProjectileAI.Boomerang, ProjectileManager.PIERCE_ALL);
        // The distance of 8 reaches far beyond the wall at 4, so a turn near 4 can come only from
        // the wall.
        def.boomerangPathData = new ProjectileBoomerangPath { baseDistance = 8 };
        var thrown = Shoot(def, ProjectileType.Boomerang, y: 1.5f);
        var highest = 0f;
        while (!thrown.dead)
        {
            highest = MathF.Max(highest, thrown.Transform.Position.Y - Feet.Y);
            Fly(1);
        }
        Assert.InRange(highest, 3.7f, 4.1f);
        Assert.Equal((false, true), (coin.state == LootDropletState.Alive, key.state == LootDropletState.Alive));
    }

    [Fact]
    public void Projectiles_end_at_walls_and_at_the_edge_of_the_screen()
    {
        // The wall crosses the path of both shots at height 3. Where collidesWithWalls is off, the
        // shot goes on to the top edge of the camera; the margin of 0.15 leaves room for one step
        // of 0.1.
        var wall = new SceneObject("Wall").Add<EdgeCollider2D>();
        wall.Points = [Feet.AddXY(-0.5f, 3), Feet.AddXY(0.5f, 3)];
        var stopped = Shoot(Shot());
        var passes = Shot();
        passes.collidesWithWalls = false;
        var free = Shoot(passes);
        FlyOut();
        Assert.InRange(stopped.Transform.Position.Y - Feet.Y, 2.8f, 3.1f);
        Assert.Equal(CameraController.Max.Y, free.Transform.Position.Y, 0.15f);
    }

    [Fact]
    public void Waiting_projectiles_spread_over_all_monsters_when_released()
    {
        Monster[] monsters = [Put(-1, 4), Put(1, 4)];
        ActorFactory.UpdateActiveMonstersOnScreen();
        var volley = Enumerable.Range(0, 5).Select(_ => Shoot(Shot(ProjectileAI.Homing))).ToList();
        // Paused projectiles hold their place but stay active, so the volley hangs in the air
        // until targets are assigned.
        volley.ForEach(shot => shot.pauseAI = true);
        var waiting = volley[0].Transform.Position;
        Fly(5);
        Assert.Equal(waiting, volley[0].Transform.Position);
        ProjectileManager.AssignRandomMonsterTargets(volley);
        // The first targets go out one per monster in list order, and the extra shots may get any
        // of them. Five shots of ten damage must add up to 50 in the end.
        Assert.Equal(monsters, volley.Take(2).Select(shot => shot.targetMonster));
        Assert.All(volley, shot => Assert.Contains(shot.targetMonster, monsters));
        FlyOut();
        Assert.Equal(50, Lost(monsters).Sum());
    }

    [Fact]
    public void A_projectile_breaks_one_object_unless_it_pierces()
    {
        var shot = Shoot(Shot());
        Component first = new SceneObject("Crate").Transform,
            second = new SceneObject("Crate").Transform;
        // The result tells whether the object breaks. A shot without pierce breaks one and refuses
        // the next, and from then on it is no longer found by ActivePlayerProjectilesHit, even
        // before a step has run.
        Assert.Equal((true, false), (shot.ObjectCollisionCheck(first, default), shot.ObjectCollisionCheck(first, default)));
        Assert.Empty(Game.ActivePlayerProjectilesHit(shot.Transform.Position, 1));
        var sharp = Shoot(Shot(pierce: 1));
        Assert.Same(sharp, Assert.Single(Game.ActivePlayerProjectilesHit(sharp.Transform.Position, 1)));
        // The tuple is evaluated from left to right, so dead is read after both checks: with a
        // pierce of 1 the second object uses the shot up.
        Assert.Equal((true, true, true), (sharp.ObjectCollisionCheck(first, default), sharp.ObjectCollisionCheck(second, default), sharp.dead));
    }

    [Fact]
    public void A_projectile_triggers_only_its_own_collision_circle()
    {
        var struck = 0;
        var shot = Shoot(Shot());
        // The circle belongs to this shot alone. Its lower edge is at 2.7 and the shot's radius is
        // 0.1, so contact starts at about 2.6, while the other shot flies through the same place
        // untouched.
        shot.AddCollisionSource(new CircleCollisionObj(0.3f, Feet.AddXY(0, 3), () => struck++, null, default));
        var other = Shoot(Shot());
        FlyOut();
        Assert.Equal(1, struck);
        Assert.InRange(shot.Transform.Position.Y - Feet.Y, 2.5f, 3);
        Assert.True(other.Transform.Position.Y - Feet.Y > 3);
    }

    [Fact]
    public void Projectiles_do_not_survive_the_end_of_a_run()
    {
        var ended = 0;
        Shoot(Shot()).destroyedCallback = () => ended++;
        Game.MiniCleanup();
        // The second shot sets no callback, so the count must stay at 1 after the second cleanup.
        // A callback left over from the first shot would raise it to 2.
        var next = Shoot(Shot());
        Game.MiniCleanup();
        Assert.Equal(1, ended);
        Assert.Empty(ProjectileManager.activeProjectiles);
        Assert.False(next.Object.ActiveInTree);
    }
}
