/*
 * Adds four ground flames, a camera shake and pebbles to the timed strike of GroundStrike. The
 * base constructor shows the geyser and starts the timer before the flames are made; the base Tick
 * later calls GetDamage and then ShowStrike.
 */
namespace Emberway;

public sealed class LavaGeyser : GroundStrike
{
    /// <summary>
    /// Kept apart because the base class holds just the geyser's own effect and knows nothing of
    /// these.
    /// </summary>
    readonly Living<GenEffect>[] flames;

    public LavaGeyser(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
        : base(playerSource, level, position, fromWeaponSpecial, GenEffectType.LavaGeyser, SoundFXType.None, Defs.lavaGeyserData.soundSequence) =>
        flames = [
            Game.CreateGenEffect(position.AddY(0.3f), GenEffectType.FlameGroundFlareLeft),
            Game.CreateGenEffect(position.AddY(-0.3f), GenEffectType.FlameGroundFlareLeft),
            Game.CreateGenEffect(position.AddY(0.3f), GenEffectType.FlameGroundFlareRight),
            Game.CreateGenEffect(position.AddY(-0.3f), GenEffectType.FlameGroundFlareRight),
        ];

    protected override DamageData GetDamage()
    {
        var data = Defs.lavaGeyserData;
        return GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.radiusGrowth);
    }

    /// <summary>
    /// Gets the centre of the hit area, which here equals the creation position because
    /// StrikeOffset isn't overridden.
    /// </summary>
    protected override void ShowStrike(Vector2 place)
    {
        CameraController.MediumScreenShake();
        Game.CreateRandomPebble(new Vector3(place, 0), 6);
    }

    public override void Cleanup()
    {
        // The base call removes the geyser; without it only the flames would go.
        base.Cleanup();
        GenEffect.IfNotNullKill(flames);
    }
}
