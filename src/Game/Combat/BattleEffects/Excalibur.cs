namespace Emberway;

/// <summary>A sword of light that is thrust into the ground.</summary>
public sealed class Excalibur : BattleEffect
{
    const float ThrustTime = 0.25f;
    const float StrikeTime = 0.6f;
    const float ExplosionTime = 0.3f;
    const int explosionCount = 4;
    const float Spread = 1.5f;

    readonly Vector2 _targetPos;

    public Excalibur(Player playerSource, int level, Vector2 targetPosition, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        _targetPos = targetPosition;
        playerSource.PlayAnimation(nameof(PlayerAnimations.chain_overheadattack), false, Game.Def.abilityAdjustments.ragnarok_playerAnimSpeed);
        playerSource.PlayWeaponPaletteAnim(Game.Def.animPaletteDefs.yellowAnim);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        Game.DelayedInRun(Thrust, ThrustTime);
        Game.DelayedInRun(Strike, StrikeTime);
        for (var i = 0; i < explosionCount; i++)
        {
            var place = _targetPos + Rng.InsideUnitCircle * Spread;
            Game.DelayedInRun(() => Game.CreateGenEffect(place, GenEffectType.SmallExplosion), StrikeTime + Rng.Range(0, ExplosionTime));
        }
    }

    void Thrust()
    {
        Game.CreateGenEffect(_targetPos, GenEffectType.ExcaliburDownThrust);
        Audio.PlaySound(SoundFXType.AbilityRagnarokHit);
    }

    void Strike()
    {
        var data = Defs.excaliburData;
        CameraController.CameraShake(0.25f, 0.5f);
        Game.DamageMonstersInRadius(_targetPos, finalDamageData ?? GetDamageData(data.damageData, data.damageBase, data.damageGrowth));
        Game.CreateGenEffect(_targetPos, GenEffectType.LargeExplosion);
        dead = true;
    }
}
