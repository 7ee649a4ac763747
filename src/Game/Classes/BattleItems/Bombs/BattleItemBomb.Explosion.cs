namespace Emberway;

/// <summary>Its end.</summary>
public sealed partial class BattleItemBomb
{
    void Explode()
    {
        var place = Sprite_T.Position;
        var damage = GetDamageData();
        Game.DamageMonstersInRadius(place.Vec2(), damage, _damagedMonsterCallback);
        Audio.PlaySound(def.explosionSound);
        if (def.explosionEffect != EffectType.None)
            EffectManager.PlayEffect(def.explosionEffect, place, null, true);
        var shake = Math.Clamp(damage.amount / 1000, 0.2f, 0.5f);
        CameraController.CameraShake(shake / 2, shake);
        var exploded = _explosionCallback;
        _explosionCallback = null;
        exploded?.Invoke(place);
    }

    /// <summary>With what its thrower knows about bombs.</summary>
    DamageData GetDamageData()
    {
        var strength = 1 + (_player.GetAttributeValue(Attrib.BombDamageIncrease) + _player.GetAttributeValue(Attrib.ThrowItemDamageIncrease)) / 100;
        var range = 1 + _player.GetAttributeValue(Attrib.BombRangeIncrease) / 100;
        var damage = damageData.Clone();
        damage.amount = strength * _explosionDamage;
        damage.source = _player;
        damage.minimumRadius = range * (damageData.minimumRadius + _radiusIncrease);
        damage.maximumRadius = range * (damageData.maximumRadius + _radiusIncrease);
        return damage;
    }
}
