namespace Emberway;

public sealed class EarthSpike(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
    : GroundStrike(
        playerSource,
        level,
        position,
        fromWeaponSpecial,
        GenEffectType.EarthSpike,
        SoundFXType.BattleEffectEarthSpike,
        Defs.earthSpikeData.soundSequence
    )
{
    protected override DamageData GetDamage()
    {
        var data = Defs.earthSpikeData;
        return GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.radiusGrowth);
    }

    protected override void ShowStrike(Vector2 place)
    {
        CameraController.CameraShake(0.2f, 0.25f);
        Game.CreateLargeDustParticles(2, place, place.AddY(-1), 0.5f);
        Game.CreateRandomPebble(new Vector3(place, 0), 3);
    }
}
