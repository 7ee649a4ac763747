/*
 * Moves an effect up the road a fixed distance ahead of the hero and damages monsters around it at
 * a steady interval. A subclass calls Roll, which sets the timers, the shared damage data, the
 * speed bonus and the effect. From then on Tick moves the effect, lets the subclass grow it and
 * calls Bump when a hit is due. Once the time has run out, Tick ends the rush, swaps the effect
 * for a burst and reports the ability as done.
 */
namespace Emberway;

/// <summary>A round object that rolls up the road in front of the hero and hits everybody in its way.</summary>
public abstract class RollerAbility : RushAbility
{
    Living<GenEffect> rolling;
    DamageData damage = null!;
    float timeLeft;
    float fireRate;
    float curFireTime;

    protected static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    protected abstract GenEffectType RollingEffect { get; }

    protected abstract GenEffectType BurstEffect { get; }

    /// <summary>The distance from the hero to the object's centre.</summary>
    protected abstract float Ahead { get; }

    protected abstract float Radius { get; }

    /// <summary>The height of the hit area above the object's centre.</summary>
    protected abstract float StrikeHeight { get; }

    /// <summary>Enemies with this status effect are hit harder.</summary>
    protected abstract StatusEffectType Weakness { get; }

    protected abstract Attrib WeaknessBonus { get; }

    /// <param name="amount">The damage of one hit.</param>
    protected void Roll(float amount, DamageElement element, float knockback, float speedBonus, float acceleration)
    {
        preventsOtherAbilityUse = true;
        timeLeft = GetValue(2);
        // Spreads the hits over the duration: 3 seconds with a count of 5 give one about every 0.5
        // seconds. The zero below makes the first Tick hit at once.
        fireRate = timeLeft / (GetCount(1) + 1);
        curFireTime = 0;
        damage = CreateDamage(amount, element, Radius);
        damage.knockbackY = knockback;
        SpeedUp(speedBonus + GetValue(3), acceleration);
        rolling = Game.CreateGenEffect(Place(), RollingEffect);
    }

    Vector2 Place()
    {
        var y = player.Position.Y + Ahead;
        // Takes the lane's X at the object's own Y, not the hero's, so the object follows the road
        // where it bends.
        return new Vector2(player.GetLaneXPositionFromCurrentY(y), y);
    }

    public override void Tick(float deltaTime)
    {
        if (timeLeft < 0)
        {
            SlowDown();
            Burst();
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        var place = Place();
        if (rolling.Value is { } shown)
        {
            shown.Transform.Position = new Vector3(place, 0);
            // Runs before Bump, so a Radius that depends on the size is current for the hit.
            Grow(shown, deltaTime);
        }
        if (curFireTime <= 0)
        {
            Bump(place);
            curFireTime = fireRate;
        }
        curFireTime -= deltaTime;
    }

    protected virtual void Grow(GenEffect shown, float deltaTime) { }

    protected abstract void RaiseDust(Vector2 place);

    void Bump(Vector2 place)
    {
        // Read again for each hit, because Radius may change while the object rolls.
        damage.minimumRadius = damage.maximumRadius = Radius;
        // A bonus of 0.5 turns an amount of 20 into 30.
        var bonus = player.GetAttributeValue(WeaknessBonus);
        Game.DamageMonstersInRadius(place.AddY(StrikeHeight), damage, finalDamageDealt: (monster, blow) =>
        {
            if (monster.HasStatusEffect(Weakness))
                blow.amount *= 1 + bonus;
        });
        RaiseDust(place);
    }

    /// <summary>
    /// Must read position and scale before the kill, so that the burst appears where the object was
    /// and as large.
    /// </summary>
    void Burst()
    {
        if (rolling.Value is { } shown)
            Game.CreateGenEffect(shown.Transform.Position.Vec2(), BurstEffect).Transform.LocalScale = shown.Transform.LocalScale;
        GenEffect.IfNotNullKill(ref rolling);
    }

    /// <summary>
    /// Also covers an early end, in which case no burst is shown.
    /// </summary>
    public override void Cleanup()
    {
        GenEffect.IfNotNullKill(ref rolling);
        base.Cleanup();
    }
}
