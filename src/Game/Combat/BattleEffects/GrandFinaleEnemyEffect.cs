/*
 * Marks one monster with a highlight that follows it, then damages it when a short timer runs out.
 * The highlight and the timer run separately: Tick deals the damage, while the end of the
 * highlight ends the effect.
 */
namespace Emberway;

public sealed class GrandFinaleEnemyEffect : BattleEffect
{
    /// <summary>
    /// The monster can be gone before the timer runs out; Value is then null and the hit is
    /// skipped.
    /// </summary>
    readonly Living<Monster> _targetMonster;
    float _timer = 0.2f;

    public GrandFinaleEnemyEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectGrandFinaleEnemy)
    {
        _targetMonster = targetMonster;
        Game.CreateGenEffect(
            targetMonster.Position.Vec2(),
            GenEffectType.GrandFinaleHighlight,
            followTransform: targetMonster.originTransform
        ).finishedCallback = () => dead = true;
        Audio.PlaySequence(Defs.grandFinaleEnemyEffectData.soundSequence);
    }

    public override void Tick(float dt)
    {
        // The effect lives on after the hit, so a single hit depends on DecrementTimer reporting
        // the end once.
        if (!Game.DecrementTimer(ref _timer, dt))
            return;
        var data = Defs.grandFinaleEnemyEffectData;
        var damage = GetDamageData(data.damageData, data.damageBase, data.damageGrowth);
        damage.hitEffect = GenEffectType.ExcaliburLightFlare;
        _targetMonster.Value?.TakeDamage(damage, null);
    }
}
