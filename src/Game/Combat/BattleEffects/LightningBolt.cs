namespace Emberway;

/// <summary>A bolt that strikes in front of the hero's current position.</summary>
public sealed class LightningBolt : BattleEffect
{
    const int Pebbles = 5;

    /// <summary>The palette row of the explosion.</summary>
    const int OfLightning = 5;

    /// <summary>The palette row of a bolt that the player has aimed.</summary>
    const int Aimed = 1;

    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    readonly Vector2? place;
    float lightningDelay = Config.lightningSpawnDelay;
    float damageDelay = Config.lightningDamageDelay;
    bool spawnedLightning;

    /// <param name="place">Null strikes in front of the hero and plays the weapon's clip.</param>
    public LightningBolt(Player playerSource, int level, bool fromWeaponSpecial, Vector2? place = null)
        : base(playerSource, level, fromWeaponSpecial)
    {
        this.place = place;
        Audio.PlaySound(SoundFXType.AbilityAdventurerVirtueStrike);
        // A swing that has caused the bolt still hits.
        if (place is not null || playerSource.IsAttacking)
            return;
        playerSource.PlayAnimation(nameof(PlayerAnimations.chain_overheadattack), false, Config.lightning_playerAnimSpeed);
        playerSource.PlayWeaponPaletteAnim(Game.Def.animPaletteDefs.shockAnim);
    }

    public override void Tick(float dt)
    {
        var place = this.place ?? playerSource.Position + Config.lightningRodSpawnOffset;
        lightningDelay -= dt;
        if (lightningDelay <= 0 && !spawnedLightning)
        {
            spawnedLightning = true;
            Lightning.Show(place, this.place is null ? -1 : Aimed);
        }
        damageDelay -= dt;
        if (damageDelay > 0)
            return;
        Strike(place);
        dead = true;
    }

    void Strike(Vector2 place)
    {
        var data = Defs.lightningBoltData;
        Game.DamageMonstersInRadius(place, finalDamageData ?? GetDamageData(data.damageData, data.damageBase, data.damageGrowth), Lightning.Twitch);
        Game.CreateRandomPebble(new Vector3(place, 0), Pebbles);
        Game.CreateGenEffect(place, GenEffectType.StaticShock, speedMultiplier: 2);
        Game.CreateGenEffect(place, GenEffectType.LightningScorch);
        Game.CreateGenEffect(place, GenEffectType.MagicBombExplosion, OfLightning);
        Lightning.Shake();
        Audio.PlaySound(SoundFXType.AbilityMageLightning);
    }
}
