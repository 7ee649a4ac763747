using System.Numerics;

namespace Emberway;

/// <summary>Ancient Vine: it bursts out of the ground before the hero.</summary>
public sealed class BattleAbility_22 : BattleAbility
{
    /// <param name="ability">None when a relic calls it.</param>
    /// <param name="overrideDamageAmount">Below 0 the ability's own damage counts.</param>
    public static void Cast(Player player, BattleAbility_22? ability, float overrideDamageAmount) =>
        Game.DamageMonstersInRadius(player.HeadPos + Vector2.UnitY, new DamageData { amount = overrideDamageAmount, damageElement = DamageElement.Earth, source = player, maximumRadius = 1, minimumRadius = 1 });
}
