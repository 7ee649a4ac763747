namespace Emberway;

/// <summary>Quake: the ground breaks open in front of the hero six times, each time further ahead.</summary>
public sealed class BattleAbility_20 : BattleAbility
{
    const int Ruptures = 6;
    const float BetweenRuptures = 0.1f;

    /// <summary>The distance from the hero to the next rupture. Ruptures of an earlier quake use it too.</summary>
    float playerYOffset;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var damage = CreateDamage(
            GetDamageAmount(player.GetATK(), Attrib.Enchant_QuakeScaling),
            DamageElement.Earth,
            config.quake_radius,
            config.quake_knockbackY
        );
        playerYOffset = config.quakeSpawnOffset.Y;
        for (var i = 0; i < Ruptures; i++)
            Game.DelayedInRun(() => Rupture(damage), i * BetweenRuptures);
        Audio.PlaySequence(Game.Def.battleEffectDefs.quakeData.soundSequence);
        player.PlayAnimation(nameof(PlayerAnimations.blade_shot));
        AbilityDone();
    }

    void Rupture(DamageData damage)
    {
        if (player.GetCurrentHP() <= 0)
            return;
        var config = Game.Def.abilityAdjustments;
        var y = player.Position.Y + playerYOffset + player.finalVelocity * config.quake_velocity_mult;
        Game.SpawnEarthRupture(damage, player, new Vector2(player.GetLaneXPositionFromCurrentY(y), y));
        playerYOffset += config.quakeDistIncrement;
    }
}
