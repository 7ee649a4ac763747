using System.Numerics;
using Emberway.Engine;

namespace Emberway;

/// <summary>What the hero shoots and throws.</summary>
public static partial class ProjectileManager
{
    public static void Tick(float dt) { }

    /// <summary>It can be set up by who asked for it, but vanishes with the step: nothing flies yet.</summary>
    /// <param name="speed">0 is its own.</param>
    public static Projectile CreateProjectile(ProjectileType type, int level, Vector3 position, Player? source, Vector2 direction, float speed = 0, Action<Monster>? onCollision = null, ProjectileDef? onTheFlyDef = null)
    {
        var made = new SceneObject("Projectile").Add<Projectile>();
        made.Transform.Position = position;
        made.Object.Destroy();
        return made;
    }

    public static Projectile CreateFireballProjectile(int level, Vector3 position, Player? source, Action<Monster>? onCollision = null) =>
        CreateProjectile(ProjectileType.Fireball1, level, position, source, Vector2.UnitY, 0, onCollision);
}
