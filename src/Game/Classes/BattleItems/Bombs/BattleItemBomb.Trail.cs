namespace Emberway;

/// <summary>What it leaves behind in the air.</summary>
public sealed partial class BattleItemBomb
{
    float curTrailEmitTime;
    float curTrailEmitDelayTime;

    void LeaveTrail(float dt)
    {
        var trail = def.trail;
        if (!trail.useTrail || trail.particleTypes.Count == 0)
            return;
        if (curTrailEmitDelayTime > 0)
        {
            curTrailEmitDelayTime -= dt;
            return;
        }
        curTrailEmitTime -= dt;
        if (curTrailEmitTime > 0)
            return;
        var place = trail.emitPosition.AddX(trail.emitWidth * Rng.Range(-1f, 1f));
        Game.CreateGenEffect(Sprite_T.TransformPoint(new Vector3(place, 0)).Vec2(), trail.particleTypes.RandElement());
        curTrailEmitTime = trail.emitRate;
    }
}
