/*
 * Gives projectile and strike tests a common way to build, launch and follow shots. Shot makes a
 * plain definition, Shoot launches it relative to the hero's feet, and Fly or FlyOut then advances
 * the game step by step. At speed 6 a shot covers 0.1 per step of 1/60 second.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>The hero stands on a road of the meadow, for tests of projectiles and strikes.</summary>
public abstract class ShotTest : Hero.FightTest
{
    /// <summary>
    /// Read anew on each use, so it moves along with a walking hero.
    /// </summary>
    protected Vector2 Feet => hero.Transform.Position.Vec2();

    protected void Fly(int steps)
    {
        // The list of monsters on screen is renewed first in each step, and the hero's projectiles
        // move last, after obstacles, battle effects and enemy projectiles.
        for (; steps > 0; steps--)
        {
            ActorFactory.UpdateActiveMonstersOnScreen();
            Step();
            Game.UpdateObstacles(Game.dt);
            Game.UpdateBattleEffects(Game.dt);
            EnemyProjectileManager.Tick(Game.dt);
            ProjectileManager.Tick(Game.dt);
        }
    }

    /// <summary>
    /// Rounding keeps a quotient such as 5.9999 from losing a step in the cast.
    /// </summary>
    protected void FlySeconds(float seconds) => Fly((int)MathF.Round(seconds / Clock.StepLength));

    /// <summary>Runs until the hero's projectiles are gone.</summary>
    protected void FlyOut()
    {
        for (var steps = 0; ProjectileManager.activeProjectiles.Count > 0; steps++)
        {
            // Ten seconds of flight are the limit, so a stuck projectile fails the test instead of
            // hanging it.
            Assert.True(steps < 600, "It flies and flies");
            Fly(1);
        }
    }

    /// <summary>A projectile with ten damage that nothing reduces, and a single hit.</summary>
    protected static ProjectileDef Shot(ProjectileAI way = ProjectileAI.StraightForward, int pierce = 0) =>
        new()
        {
            aiType = way,
            speed = 6,
            collisionRadius = 0.1f,
            wallCollisionRadius = 0.1f,
            pierceAmount = pierce,
            damageBase = 10,
            damageData = new DamageData { ignoresDefense = true, canBeBlocked = false },
        };

    protected Projectile Shoot(
        ProjectileDef def,
        ProjectileType type = ProjectileType.None,
        float x = 0,
        float y = 1,
        int level = 1,
        Vector2? direction = null
    ) => ProjectileManager.CreateProjectile(type, level, new Vector3(Feet.AddXY(x, y), 0), hero, direction ?? Vector2.UnitY, onTheFlyDef: def)!;

    /// <summary>
    /// Counts from full health, so hits of earlier shots are included.
    /// </summary>
    protected static float Lost(Monster monster) => monster.MaxHP - monster.CurHP;

    protected static float[] Lost(params Monster[] monsters) => [.. monsters.Select(Lost)];
}
