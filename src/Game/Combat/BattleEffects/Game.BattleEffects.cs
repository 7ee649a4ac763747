/*
 * Hands requests for battle effects to a replaceable delegate, which keeps callers apart from the
 * code that builds them.
 */
namespace Emberway;

public sealed partial class Game
{
    /// <summary>Makes a battle effect; whoever keeps them says how.</summary>
    public static Action<BattleEffectType, Player?, int, Vector3>? BattleEffectMaker { get; set; }

    /// <summary>
    /// While no maker is set, the request is dropped without an error.
    /// </summary>
    public static void SpawnBattleEffect(BattleEffectType type, Player? playerSource, int level, Vector3 targetPosition, bool fromWeaponSpecial = false, Monster? target = null, DamageData? overrideDamage = null) =>
        BattleEffectMaker?.Invoke(type, playerSource, level, targetPosition);
}
