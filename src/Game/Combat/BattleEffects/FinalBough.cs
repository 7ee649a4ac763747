namespace Emberway;

/// <summary>A bough that falls on a monster, holds it and deals damage over time. The hero's ability points increase the damage.</summary>
public sealed class FinalBough : BattleEffect
{
    readonly Living<Monster> targetMonster;
    readonly MonsterHold hold;
    readonly float dmgDealingTime;
    Living<GenEffect> effect;
    float curDmgDealingTime;
    float curHoldTimer;
    int ticksLeft;

    public FinalBough(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = Defs.finalBoughData;
        ticksLeft = Math.Max(1, data.damageTicks);
        this.targetMonster = targetMonster;
        effect = Game.CreateGenEffect(targetMonster.Position.Vec2(), GenEffectType.FinalBough);
        finalDamageData = GetGrownDamage(data.damageData);
        finalDamageData.amount = (finalDamageData.amount + playerSource.GetCurrentAP() * data.bonusApDamageRate) / ticksLeft;
        curHoldTimer = data.holdTime;
        dmgDealingTime = data.holdTime / ticksLeft;
        hold = new MonsterHold(targetMonster);
    }

    public override void Tick(float dt)
    {
        if (targetMonster.Value is not { } target || !target.IsAlive())
        {
            dead = true;
            return;
        }
        curHoldTimer -= dt;
        curDmgDealingTime -= dt;
        if (curDmgDealingTime <= 0 && ticksLeft-- > 0)
        {
            curDmgDealingTime += dmgDealingTime;
            target.TakeDamage(finalDamageData!.Clone(), null);
        }
        if (curHoldTimer > 0)
            return;
        CameraController.MediumScreenShake();
        dead = true;
    }

    public override void Cleanup()
    {
        hold.Release();
        GenEffect.IfNotNullKill(ref effect);
    }
}
