/*
 * Launches the same projectile again and again on the road of the base class. The prefix "enemy_"
 * in the name decides twice: in Show, where the goblins stand, and in Launch, whether a goblin or
 * the hero shoots.
 */
namespace Emberway;

/// <summary>All projectiles, on a meadow road: the hero's fly up at two goblins, and the monsters' come down from one.</summary>
public sealed class ProjectileExhibit : DuelExhibit
{
    const float Round = 1.2f;

    /// <summary>
    /// Starts at zero, so the first tick launches at once.
    /// </summary>
    float left;
    string shown = "";

    public override string Kind => "projectile";

    public override float Moment => 0.1f;

    public override IEnumerable<string> Names =>
        Game
            .Def.projectileDefs.projectileDefs.Keys.Select(type => type.ToString())
            .Concat(Game.Def.enemyProjectileDefs.enemyProjectileData.Keys.Select(type => "enemy_" + type));

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        shown = name;
        // The goblin placed first is the one that shoots in Launch, so for an enemy projectile it
        // stands straight above the hero, at x = 0.
        if (name.StartsWith("enemy_", StringComparison.Ordinal))
            Place(new Vector2(0, 5));
        else
            Place(new Vector2(-1, 3.5f));
        Place(new Vector2(1, 4.5f));
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        left -= dt;
        if (left > 0)
            return;
        left = Round;
        Launch();
    }

    void Launch()
    {
        var hero = Game.player;
        if (shown.StartsWith("enemy_", StringComparison.Ordinal))
        {
            var goblin = ActorFactory.activeMonsterList[0];
            // The first six characters are the prefix; the rest has to be the type's name.
            Game.CreateEnemyProjectile(goblin.Position.Vec2(), goblin, Enum.Parse<EnemyProjectileType>(shown[6..]));
            return;
        }
        ProjectileManager.CreateProjectile(Enum.Parse<ProjectileType>(shown), 1, new Vector3(hero.HeadPos, 0), hero, Vector2.UnitY);
    }
}
