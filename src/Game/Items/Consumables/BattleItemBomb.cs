/*
 * Moves a thrown bomb along its curves, lets it leave a trail and ends it with an area explosion.
 * SpawnBomb takes a bomb from the pool, resets its flight through SetData and adds it to
 * Game.bombs; from then on Tick drives it until it returns false. The damage is worked out only at
 * the explosion, from the hero's attributes at that moment, so a caller can still set damage and
 * radius on the bomb that SpawnBomb returned.
 */
namespace Emberway;

/// <summary>A thrown bomb. It keeps its distance to the hero at any speed, and explodes after half a second.</summary>
public sealed class BattleItemBomb : Component
{
    const string Folder = "World/Bombs/";
    const float THROW_TIME = 0.5f;

    Transform Sprite_T = null!;
    Transform Shadow_T = null!;
    SpriteRenderer Sprite_SpriteRenderer = null!;

    public BattleItemType battleItemType;
    public BombDef def = null!;

    DamageData damageData = null!;
    Player _player = null!;
    Action<Vector3>? _explosionCallback;
    Action<Monster>? _damagedMonsterCallback;
    float startX;
    float _throwDistance;
    float _throwTime;
    float _explosionDamage;
    float _radiusIncrease;
    float _randomRotationSpeed;

    protected override void OnCreate()
    {
        InstaFinderUtils.BindAll(this, Object);
        damageData = def.damageData;
        // The number of the kind serves as the item's def id. A kind without such a def starts
        // with 0 damage, so its thrower has to set the damage after spawning.
        _explosionDamage = DefManager.GetItemDef((int)battleItemType)?.value1 ?? 0;
    }

    public static BattleItemBomb? GetBattleItemTemplate(BattleItemType kind) => Game.LoadRes<BattleItemBomb>(Folder + kind);

    /// <summary>Throws a bomb straight up the road. It is returned so that the caller can set its damage.</summary>
    public static BattleItemBomb SpawnBomb(
        Player thrower,
        BattleItemType kind,
        Vector3 position,
        float throwDistance,
        Action<Vector3>? onExplosion = null,
        Action<Monster>? onDamage = null
    )
    {
        var template = GetBattleItemTemplate(kind) ?? throw new ContentException(Folder + kind + ".xml", 0, "there is no such bomb");
        var bomb = ObjectPooling.Spawn(template, position)!;
        bomb.SetData(thrower, position.X, throwDistance, onExplosion, onDamage);
        Game.bombs.Add(bomb);
        return bomb;
    }

    void SetData(Player thrower, float x, float throwDistance, Action<Vector3>? onExplosion, Action<Monster>? onDamage)
    {
        (_player, startX, _throwDistance) = (thrower, x, throwDistance);
        (_explosionCallback, _damagedMonsterCallback) = (onExplosion, onDamage);
        _randomRotationSpeed = Rng.Range(def.minRotationSpeed, def.maxRotationSpeed);
        (curTrailEmitTime, curTrailEmitDelayTime) = (def.trail.emitRate, def.trail.emitDelay);
        // A pooled bomb may have flown before. The time must be 0 again before Fly reads it to put
        // the sprite and shadow at the start.
        _throwTime = 0;
        Sprite_T.LocalRotation = 0;
        Fly(0);
    }

    /// <summary>Replaces the values of the bomb's item.</summary>
    public void SetDamageAndRadiusIncrease(float damage, float radiusIncrease) => (_explosionDamage, _radiusIncrease) = (damage, radiusIncrease);

    public void SetDamageDataAndRadiusIncrease(DamageData damage, float radiusIncrease)
    {
        // The explosion changes only a clone of this object, so the caller's values stay as they
        // are.
        damageData = damage;
        SetDamageAndRadiusIncrease(damage.amount, radiusIncrease);
    }

    /// <summary>Returns false once the bomb has exploded.</summary>
    public bool Tick(float dt)
    {
        Fly(dt);
        LeaveTrail(dt);
        // Fly has used the time before this step. With steps of 0.25 seconds the bomb is drawn at
        // 0 and 0.5 of its way, and explodes in the second step.
        _throwTime += dt;
        if (_throwTime < THROW_TIME)
            return true;
        Explode();
        return false;
    }

    void Fly(float dt)
    {
        var way = Math.Clamp(_throwTime / THROW_TIME, 0, 1);
        Sprite_T.Position = Along(def.bombCurve.Evaluate(way));
        Sprite_T.LocalRotation += dt * _randomRotationSpeed;
        Shadow_T.Position = Along(def.shadowCurve.Evaluate(way));
        Game.SetSortOrderDepending(Sprite_SpriteRenderer, Shadow_T);
    }

    /// <summary>
    /// X stays where the throw began, while Y counts from the hero's present head position: with
    /// the head at 10, a distance of 4 and half the way covered, Y is 12.
    /// </summary>
    Vector3 Along(float way) => new(startX, _player.HeadPos.Y + _throwDistance * Math.Clamp(way, 0, 1), 0);

    // Ends the bomb with its explosion.

    void Explode()
    {
        var place = Sprite_T.Position;
        var damage = GetDamageData();
        Game.DamageMonstersInRadius(place.Vec2(), damage, _damagedMonsterCallback);
        Audio.PlaySound(def.explosionSound);
        if (def.explosionEffect != EffectType.None)
            EffectManager.PlayEffect(def.explosionEffect, place, null, true);
        // Damage of 100 gives 0.2, 300 gives 0.3 and 1000 gives 0.5.
        var shake = Math.Clamp(damage.amount / 1000, 0.2f, 0.5f);
        CameraController.CameraShake(shake / 2, shake);
        // The callback is cleared before it runs, so it runs at most once per throw even if it
        // leads back here.
        var exploded = _explosionCallback;
        _explosionCallback = null;
        exploded?.Invoke(place);
    }

    /// <summary>The damage, including the hero's bonuses for bombs.</summary>
    DamageData GetDamageData()
    {
        // The two bonuses are percentages that add up before they multiply: 20 and 30 turn 200
        // damage into 300.
        var strength = 1 + (_player.GetAttributeValue(Attrib.BombDamageIncrease) + _player.GetAttributeValue(Attrib.ThrowItemDamageIncrease)) / 100;
        var range = 1 + _player.GetAttributeValue(Attrib.BombRangeIncrease) / 100;
        var damage = damageData.Clone();
        damage.amount = strength * _explosionDamage;
        damage.source = _player;
        // The fixed increase is added first, so the range bonus enlarges it too: (1 + 1) * 1.5 =
        // 3.
        damage.minimumRadius = range * (damageData.minimumRadius + _radiusIncrease);
        damage.maximumRadius = range * (damageData.maximumRadius + _radiusIncrease);
        return damage;
    }

    // Seconds until the next smoke particle of the trail.

    float curTrailEmitTime;
    float curTrailEmitDelayTime;

    void LeaveTrail(float dt)
    {
        var trail = def.trail;
        if (!trail.useTrail || trail.particleTypes.Count == 0)
            return;
        // The delay runs out before the emit interval starts to count, so the first particle comes
        // after both.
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
        // The interval starts afresh and time overrun is dropped, so a long step still emits no
        // more than one particle.
        curTrailEmitTime = trail.emitRate;
    }
}
