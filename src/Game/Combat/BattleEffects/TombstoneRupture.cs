namespace Emberway;

/// <summary>One tombstone that breaks out of the ground.</summary>
public sealed class TombstoneRupture(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
    : GroundStrike(
        playerSource,
        level,
        position,
        fromWeaponSpecial,
        GenEffectType.Tombstone,
        SoundFXType.None,
        Defs.quakeData.soundSequence,
        Defs.tombstoneData.damageTime
    )
{
    protected override Vector2 StrikeOffset => Defs.tombstoneData.damageOffset;

    protected override DamageData GetDamage() => GetGrownDamage(Defs.tombstoneData.damageData);

    protected override void ShowStrike(Vector2 place)
    {
        CameraController.MediumScreenShake();
        Game.CreateRandomPebble(new Vector3(place, 0), 6);
    }
}
