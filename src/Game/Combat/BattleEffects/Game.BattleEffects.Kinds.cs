/*
 * Turns requests for particular battle effects into calls to the shared SpawnBattleEffect, so
 * callers name an effect and needn't know its type value or where it belongs. Effects that start
 * at a character go through Around, which reads that character's position; the others pass a
 * monster's body position or a point from the caller. The raven is the exception: it is a
 * projectile, made by ProjectileManager, and goes past the effect maker altogether.
 */
using System.Numerics;

namespace Emberway;

/// <summary>Battle effects that want more than a place. Until they have bodies of their own, all are made where the others are.</summary>
public sealed partial class Game
{
    public static void SpawnStaticShock(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.StaticShock, playerSource, level);

    public static void SpawnQuake(Player playerSource, int level, int numRuptures, bool fromWeaponSpecial) => Around(BattleEffectType.Quake, playerSource, level);

    /// <summary>
    /// The monster's body position is read once, at the call, so the target must not be null and
    /// the point passed on doesn't follow it afterwards.
    /// </summary>
    public static void SpawnSolarFlare(Player playerSource, Monster targetMonster, int level, bool fromWeaponSpecial) =>
        SpawnBattleEffect(BattleEffectType.SolarFlare, playerSource, level, targetMonster.BodyPos);

    public static void SpawnLunarBeam(Player playerSource, int level, Vector3 pos, Monster monster, bool isWeaponSpecial) =>
        SpawnBattleEffect(BattleEffectType.LunarBeam, playerSource, level, pos);

    /// <summary>
    /// Takes no source, so the game's current player is both the source and the centre.
    /// </summary>
    public static void SpawnArtillery(int level, bool fromWeaponSpecial, DamageData? overrideDamage) => Around(BattleEffectType.Explode, player, level);

    public static void SpawnEarthSpikes(Player playerSource, int level, int spikeCount, bool fromWeaponSpecial) => Around(BattleEffectType.EarthSpike, playerSource, level);

    public static void SpawnGrandFinaleWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.GrandFinaleWeaponSpecial, playerSource, level);

    public static void SpawnWildGrowthWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.WildGrowth, playerSource, level);

    public static void SpawnVigilanteBattleEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial) =>
        SpawnBattleEffect(BattleEffectType.Vigilante, playerSource, level, targetMonster.BodyPos);

    public static void SpawnNightmaresEmbrace(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.NightmaresEmbrace, playerSource, level);

    public static void SpawnAzure(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.Azure, playerSource, level);

    public static void SpawnBrillianceMantle(Player playerSource, int level, bool fromWeaponSpecial) => Around(BattleEffectType.BrillianceMantle, playerSource, level);

    /// <summary>A raven flies from the hero to somebody on the screen.</summary>
    public static void SpawnRavenClaw(int level, bool fromWeaponSpecial, DamageData? overrideDamage)
    {
        // Creation can yield no projectile; then there is nothing to arm or aim, and the call ends
        // quietly.
        if (ProjectileManager.CreateProjectile(ProjectileType.RavenClaw, level, player.Transform.Position, player, Vector2.UnitY) is not { } raven)
            return;
        // A null override keeps the damage that the projectile was created with.
        raven.damageData = overrideDamage ?? raven.damageData;
        raven.FindRandomTarget(null);
    }

    /// <summary>
    /// Copies the source's position at the moment of the call, so the source must not be null here,
    /// though SpawnBattleEffect itself accepts null.
    /// </summary>
    static void Around(BattleEffectType type, Player source, int level) => SpawnBattleEffect(type, source, level, source.Transform.Position);
}
