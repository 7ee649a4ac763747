namespace Emberway;

/// <summary>Flies from the hero to a monster and strikes there. Both ends of the path follow the hero and the monster.</summary>
public abstract class FlyingStrike : BattleEffect
{
    readonly ZephyrData data;
    readonly Living<Monster> targetMonster;
    readonly float flightTimerMax;
    float curFlightTimer;
    Living<GenEffect> effect;
    Vector2 lastPos;

    protected FlyingStrike(
        Player playerSource,
        int level,
        Monster targetMonster,
        bool fromWeaponSpecial,
        ZephyrData data,
        bool farTakesLonger,
        GenEffectType look,
        SoundFXType spawnSound = SoundFXType.None
    )
        : base(playerSource, level, fromWeaponSpecial, spawnSound)
    {
        (this.data, this.targetMonster) = (data, targetMonster);
        lastPos = TakeOff;
        effect = Game.CreateGenEffect(lastPos, look);
        var length = farTakesLonger ? Vector2.Distance(lastPos, targetMonster.Position.Vec2()) : 1;
        curFlightTimer = flightTimerMax = Rng.Range(data.flightTimeMin, data.flightTimeMax) * length;
    }

    Vector2 TakeOff => playerSource.CenterPos + data.spawnPosOffset;

    protected abstract void Strike(Monster target, Vector2 place);

    /// <summary>Without its target the effect vanishes.</summary>
    public override void Tick(float dt)
    {
        if (targetMonster.Value is not { } target || !target.IsAlive())
        {
            dead = true;
            return;
        }
        curFlightTimer -= dt;
        var left = flightTimerMax > 0 ? Math.Clamp(curFlightTimer / flightTimerMax, 0, 1) : 0;
        var place = Vector2.Lerp(target.originTransform.Position.Vec2(), TakeOff, data.flightMoveCurve?.Evaluate(left) ?? left);
        Show(place, float.Lerp(data.flightHeightMin, data.flightHeightMax, data.flightHeightCurve?.Evaluate(left) ?? 0));
        lastPos = place;
        if (curFlightTimer > 0)
            return;
        Strike(target, place);
        dead = true;
    }

    void Show(Vector2 place, float height)
    {
        if (effect.Value is not { } shown)
            return;
        shown.Transform.Position = new Vector3(place, 0);
        shown.SetHeight(height);
        shown.SpriteRenderer.Transform.PointUp(place - lastPos);
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref effect);
}
