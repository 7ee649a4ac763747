namespace Emberway;

/// <summary>A spiked disc that the hero carries. It hits all nearby enemies at regular intervals.</summary>
public sealed class SpikedShield : BattleEffect
{
    readonly SpikedShieldData data = Defs.spikedShieldData;
    Living<GenEffect> effect;
    float curDmgDealingTime;
    float lifeTime;

    public SpikedShield(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        effect = playerSource.Carry(GenEffectType.SpikedShield, playerSource.CenterPos + data.spawnPosOffset);
        finalDamageData = GetGrownDamage(data.damageData);
        lifeTime = data.lifeTimeBase + data.lifeTimeGrowth * (level - 1);
    }

    public override void Tick(float dt)
    {
        curDmgDealingTime -= dt;
        if (curDmgDealingTime <= 0 && effect.Value is { } disc)
        {
            curDmgDealingTime = data.dmgDealingTime;
            Game.DamageMonstersInRadius(disc.Transform.Position.Vec2() + data.damageOffset, finalDamageData!);
            disc.orvSpriteMain.Highlight(data.onDamageHighlight);
            Utils.TweenRoutines.Pop(disc.Transform, data.popTime, data.popAmount);
        }
        lifeTime -= dt;
        dead = lifeTime <= 0 || !playerSource.IsAlive() || !effect.Exists;
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref effect);
}
