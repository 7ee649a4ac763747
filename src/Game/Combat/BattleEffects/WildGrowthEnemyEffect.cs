namespace Emberway;

/// <summary>Holds its target until the hit. Bosses can't be held.</summary>
public sealed class WildGrowthEnemyEffect : BattleEffect
{
    const int Pebbles = 2;

    readonly Living<Monster> target;
    readonly bool holds;
    float curDamageTime = Defs.wildGrowthData.dmgDealingTime;

    public WildGrowthEnemyEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = Defs.wildGrowthData;
        target = targetMonster;
        holds = !targetMonster.IsBoss;
        targetMonster.positionContrained |= holds;
        var place = targetMonster.Position.Vec2() + data.spawnPosOffset;
        Game.CreateGenEffect(place, GenEffectType.WildGrowth).finishedCallback = () => dead = true;
        Game.CreateRandomPebble(new Vector3(place, 0), Pebbles);
        Game.CreateLargeDustParticles(1, place, targetMonster.Position.Vec2());
        CameraController.MediumScreenShake();
        finalDamageData = data.damageData.GetGrowthClone(level);
        finalDamageData.source = playerSource;
    }

    public override void Tick(float dt)
    {
        if (!Game.DecrementTimer(ref curDamageTime, dt))
            return;
        target.Value?.TakeDamage(finalDamageData!, null);
        LetGo();
    }

    void LetGo()
    {
        if (holds)
            target.Value?.positionContrained = false;
    }

    public override void Cleanup()
    {
        if (curDamageTime > 0)
            LetGo();
    }
}
