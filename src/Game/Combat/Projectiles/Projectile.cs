using System.Numerics;
using Emberway.Engine;

namespace Emberway;

/// <summary>Something the hero has thrown or shot.</summary>
public sealed partial class Projectile : Component
{
    readonly HashSet<object> struck = new(ReferenceEqualityComparer.Instance);

    public DamageData damageData = new();
    public Monster? targetMonster;

    /// <summary>True the first time it meets that thing.</summary>
    public bool ObjectCollisionCheck(object thing, Vector2 position) => struck.Add(thing);

    public void SetFromWeaponSpecial(AnimPaletteType palette) => damageData.isWeaponSpecial = true;

    public void PierceIncreaseAmount(int amount) { }

    public void FindRandomTarget(Monster? current) => targetMonster = ActorFactory.RandomActiveMonsterOnScreen(monster => monster != current && monster.IsAlive());
}
