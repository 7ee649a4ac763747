namespace Emberway.Tests.Content.Rules;

/// <summary>Every projectile type has a record. Without one, a throw does nothing.</summary>
public sealed class EverythingFlies : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var own = Enum.GetValues<ProjectileType>().Where(type => type is not (ProjectileType.None or ProjectileType.Count));
        foreach (var type in own.Where(type => Game.Def.projectileDefs.GetDef(type)?.loopClip is null))
            yield return $"the hero's projectile {type} has no record or no clip";
        var hostile = Enum.GetValues<EnemyProjectileType>().Where(type => type != EnemyProjectileType.None);
        foreach (var type in hostile.Where(type => Game.Def.enemyProjectileDefs.GetDef(type)?.flyingClip is null))
            yield return $"the monsters' projectile {type} has no record or no clip";
    }
}
