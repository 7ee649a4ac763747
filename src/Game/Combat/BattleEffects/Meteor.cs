/*
 * Moves a meteorite towards a fixed target for half a second, then shows the impact and damages
 * monsters around the target. The moving picture and the hit are independent: the clock decides
 * when to strike, and the stored target decides where. Cleanup removes the meteorite.
 */
namespace Emberway;

/// <summary>Comes down from the upper right.</summary>
public sealed class Meteor : BattleEffect
{
    const float TRAVEL_TIME = 0.5f;
    const int Dust = 5;
    static readonly Vector2 VELOCITY = new(-16, -16);

    readonly Vector2 _targetPosition;
    Living<GenEffect> _meteorEffect;
    float _currentTime;

    public Meteor(Player playerSource, int level, Vector2 targetPosition, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        _targetPosition = targetPosition;
        // Starts the flight backwards from the target: -(-16) * 0.5 puts it 8 to the right and 8
        // above, so half a second of travel ends on the target.
        _meteorEffect = Game.CreateGenEffect(targetPosition - VELOCITY * TRAVEL_TIME, GenEffectType.MeteorMeteorite);
        Audio.PlaySequence(Defs.meteorData.soundSequence);
    }

    public override void Tick(float dt)
    {
        _currentTime += dt;
        // If the picture is already gone the move is skipped, but the clock runs on and the strike
        // still comes.
        _meteorEffect.Value?.Transform.Position += new Vector3(VELOCITY * dt, 0);
        if (_currentTime < TRAVEL_TIME)
            return;
        ShowImpact();
        Game.DamageMonstersInRadius(_targetPosition, Damage());
        dead = true;
    }

    void ShowImpact()
    {
        Audio.PlaySound(SoundFXType.AbilityMageMeteor);
        Game.CreateGenEffect(_targetPosition, GenEffectType.MeteorExplosion);
        Game.CreateGenEffect(_targetPosition.AddY(-0.01f), GenEffectType.MeteorScorch);
        for (var i = 0; i < Dust; i++)
            Game.CreateGenEffect(_targetPosition.RandomXYOffset(1, 1), GenEffectType.MeteorDust);
        CameraController.CameraShake(0.25f, 0.5f);
    }

    DamageData Damage()
    {
        var data = Defs.meteorData;
        var damage = GetDamageData(data.damageData, data.damageBase, data.damageGrowth);
        // The attribute is a percentage bonus: 25 multiplies the amount by 1.25. Negative values
        // count as zero, so they can't weaken the hit.
        damage.amount *= 1 + MathF.Max(0, playerSource.GetAttributeValue(Attrib.MeteorDamageMult)) / 100;
        return damage;
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref _meteorEffect);
}
