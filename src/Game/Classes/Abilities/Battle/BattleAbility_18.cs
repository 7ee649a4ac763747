/*
 * Prepares two separate damages, then strikes after a delay. Use computes both when cast and calls
 * AbilityDone without waiting; Blast later deals the first around the hero and gives the second to
 * the MegaCool effect.
 */
namespace Emberway;

/// <summary>Mega Cool: a blast of frost, and a block of ice that throws out shards when it is hit.</summary>
public sealed class BattleAbility_18 : BattleAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var strength = MathF.Max(player.GetATK(), LeastStrength);
        var blast = CreateDamage(GetDamageAmount(strength, Attrib.Enchant_MegaCoolScaling), DamageElement.Ice, GetValue(2), config.megaCool_knockbackY);
        var shards = new DamageData
        {
            amount = strength * (player.GetAttributeValue(Attrib.BonusAbilityPowerIncrease) / config.megaCool_projCount + GetValue(1)),
        };
        player.PlayAnimation(nameof(PlayerAnimations.chain_overheadattack), true, config.lightning_playerAnimSpeed);
        Audio.PlaySound(SoundFXType.AbilityAdventurerVirtueStrike);
        // The place is read when the delay ends, so the blast appears where the hero is then.
        Game.DelayedInRun(() => Blast(player.CenterPos.AddY(config.megaCool_obstacleYOffset), blast, shards), config.megaCool_SpawnDelay);
        AbilityDone();
    }

    void Blast(Vector2 place, DamageData blast, DamageData shards)
    {
        CameraController.CameraShake(0.25f, 0.5f);
        Audio.PlaySound(SoundFXType.AbilityMegaCool);
        Game.DamageMonstersInRadius(place, blast);
        Game.SpawnBattleEffect(BattleEffectType.MegaCool, player, BattleEffectLevel, new Vector3(place, 0), overrideDamage: shards);
    }
}
