/*
 * Sets up a FlyingStrike with the artillery data, and on arrival damages the target alone.
 */
namespace Emberway;

/// <summary>A shell that flies in a high arc.</summary>
public sealed class Artillery(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
    : FlyingStrike(
        playerSource,
        level,
        targetMonster,
        fromWeaponSpecial,
        Defs.artilleryData,
        Defs.artilleryData.useTargetDistance,
        GenEffectType.NightmaresEmbraceOrb,
        SoundFXType.BattleArtilleryFire
    )
{
    /// <summary>
    /// Damage already prepared in finalDamageData comes first; only without it is a clone for the
    /// level taken from the artillery data.
    /// </summary>
    protected override void Strike(Monster target, Vector2 place) =>
        target.TakeDamage(finalDamageData ?? Defs.artilleryData.damageData.GetGrowthClone(level), null);
}
