namespace Emberway;

/// <summary>Strikes one monster again and again with the damage of the hero's weapon.</summary>
public sealed class EndlessStrike : BattleEffect
{
    readonly Living<Monster> _targetMonster;
    float _damageTimer = Defs.endlessStrikeData.damageInterval;
    int _damageCount = (int)(Defs.endlessStrikeData.duration / Defs.endlessStrikeData.damageInterval);

    public EndlessStrike(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = Defs.endlessStrikeData;
        _targetMonster = targetMonster;
        finalDamageData = GetDamageData(data.damageData, Player.GetDamage(playerSource.attributes, playerSource.WeaponInst, playerSource), 0);
        finalDamageData.hitEffect = GenEffectType.MeleeHitEffect;
        Audio.PlaySequence(data.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (_targetMonster.Value is not { } target || !target.IsAlive() || _damageCount <= 0)
        {
            dead = true;
            return;
        }
        _damageTimer -= dt;
        if (_damageTimer > 0)
            return;
        _damageTimer = Defs.endlessStrikeData.damageInterval;
        _damageCount--;
        target.TakeDamage(finalDamageData!.Clone(), null);
    }
}
