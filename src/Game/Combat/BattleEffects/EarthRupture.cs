namespace Emberway;

public sealed class EarthRupture(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
    : GroundStrike(
        playerSource,
        level,
        position,
        fromWeaponSpecial,
        GenEffectType.EarthSpike,
        SoundFXType.BattleEffectEarthRupture,
        Defs.earthRuptureData.soundSequence
    )
{
    protected override Vector2 StrikeOffset => Defs.earthRuptureData.damagePositionOffset;

    protected override DamageData GetDamage()
    {
        var data = Defs.earthRuptureData;
        if (finalDamageData?.Clone() is { } given)
        {
            Widen(given, data.radiusGrowth);
            return given;
        }
        return GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.radiusGrowth);
    }

    protected override void ShowStrike(Vector2 place)
    {
        CameraController.MediumScreenShake();
        Game.CreateRandomPebble(new Vector3(place, 0), 6);
    }
}
