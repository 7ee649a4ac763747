namespace Emberway;

/// <summary>A raven that also hits monsters around its target.</summary>
public sealed class RavenClaw(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
    : FlyingStrike(playerSource, level, targetMonster, fromWeaponSpecial, Defs.zephyrData, true, GenEffectType.Zephyr)
{
    protected override void Strike(Monster target, Vector2 place) =>
        Game.DamageMonstersInRadius(place + Defs.zephyrData.damageOffset, finalDamageData ?? OwnDamage());

    DamageData OwnDamage()
    {
        var damage = Defs.zephyrData.damageData.GetGrowthClone(level);
        damage.source = playerSource;
        return damage;
    }
}
