/*
 * Schedules the whole attack from the constructor: sprays at 0, 0.1 and 0.2 seconds, then the
 * damage at 0.3. Place is fixed at creation, so the delayed steps all work around the same point
 * even if the hero moves on.
 */
namespace Emberway;

/// <summary>Three sprays of ice one after another, then the hit.</summary>
public sealed class Ice : BattleEffect
{
    const float Pause = 0.1f;

    readonly Vector2 place;

    public Ice(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectIce)
    {
        place = position;
        Spray(new Vector2(0, -1), GenEffectDirection.Top);
        Game.DelayedInRun(() => Spray(new Vector2(-0.5f, -0.9f), GenEffectDirection.Left), Pause);
        Game.DelayedInRun(() => Spray(new Vector2(0.5f, -0.9f), GenEffectDirection.Right), 2 * Pause);
        Game.DelayedInRun(Freeze, 3 * Pause);
        Audio.PlaySequence(Defs.iceData.soundSequence);
    }

    void Spray(Vector2 offset, GenEffectDirection direction) =>
        Game.CreateGenEffect(place + offset, GenEffectType.IceNovaLarge, speedMultiplier: 2).SetDirection(direction);

    /// <summary>
    /// Runs last and marks the effect dead, so it stays alive until the damage is dealt.
    /// </summary>
    void Freeze()
    {
        var data = Defs.iceData;
        var damage = GetDamageData(data.damageData, data.damageBase, data.damageGrowth);
        // Must be set before the call below, which receives the radius inside the damage data.
        damage.minimumRadius = data.largeRadius;
        Game.DamageMonstersInRadius(place, damage);
        dead = true;
    }
}
