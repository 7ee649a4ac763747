/*
 * Shows a fang parented to the hero and, after a configured delay, damages and stuns the monsters
 * around a stored point. Tick deals the hit, but the end of the fang's animation ends the effect,
 * so the effect can outlast its hit.
 */
namespace Emberway;

/// <summary>A fang that moves along with the hero and snaps shut once on everybody around the place where it was created.</summary>
public sealed class NagaCurse : BattleEffect
{
    readonly Vector2 position;
    /// <summary>
    /// Field initialisers run before the constructor body, which already needs these settings.
    /// </summary>
    readonly NagaCurseData data = Defs.nagaCurseData;
    Living<GenEffect> effect;
    float _damageTimer;

    public NagaCurse(Player playerSource, int level, Vector2 targetPosition, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        _damageTimer = data.damageTime;
        // Fixed here once; the hit uses this point even when the hero has moved by then.
        position = targetPosition + data.effectPos;
        var fang = Game.CreateGenEffect(targetPosition, GenEffectType.NagaFangChargeAttack, flipOnX: Utils.Random.Bool());
        fang.SetParentAndOffset(playerSource.Transform, new Vector3(position, 0));
        fang.finishedCallback = () => dead = true;
        effect = fang;
        playerSource.PlayHighlight(data.highlight);
        Audio.PlaySequence(data.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (!Game.DecrementTimer(ref _damageTimer, dt))
            return;
        var damage = GetGrownDamage(data.damageData);
        // Widens the area before it is used to look for monsters.
        Widen(damage, data.radiusGrowth);
        // The callback gives the monsters that are hit a stun at this effect's level, on top of
        // the damage.
        Game.DamageMonstersInRadius(position, damage, monster =>
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Stun, this, level, fromWeaponSpecial: true))
        );
        CameraController.MediumScreenShake();
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref effect);
}
