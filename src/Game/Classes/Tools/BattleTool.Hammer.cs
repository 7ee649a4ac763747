/*
 * Turns one swing of the hammer into a timed chain. SwingHammer shows the effects at once and
 * schedules HammerStrikes, which deals the damage, launches debris through CreateProjectileFan,
 * sets off waiting objects through SetOff and lets Daze add status effects. Position and level are
 * read when the blow lands, not when the swing starts, so the hero may have moved in between.
 */
namespace Emberway;

/// <summary>A hammer as large as he is.</summary>
public sealed partial class BattleTool
{
    const float StrikeDelay = 0.6f;
    const float ImpactDelay = 0.7f;
    /// <summary>
    /// Counted from the blow, so a rupture comes 0.6 + 0.2 = 0.8 seconds after the swing.
    /// </summary>
    const float RuptureDelay = 0.2f;
    const int Pebbles = 5;

    void SwingHammer(MegaHammerModDef mod)
    {
        _player.Carry(mod.genEffectBG, _player.HeadPos);
        _player.Carry(mod.genEffectFG, _player.HeadPos);
        Audio.PlaySound(SoundFXType.BattleToolHammerUse);
        Game.DelayedInRun(() => HammerStrikes(mod), StrikeDelay);
        Game.DelayedInRun(() => Game.CreateGenEffect(_player.Position, GenEffectType.MegaHammerHit), ImpactDelay);
    }

    void HammerStrikes(MegaHammerModDef mod)
    {
        var (place, level) = (_player.HeadPos, Level);
        // A clone, because the amount, radius, tool and source of this one blow are written into
        // it.
        var damage = mod.damageData.Clone();
        (damage.amount, damage.maximumRadius) = (mod.GetDamage(level), mod.GetRadius(level));
        (damage.toolInst, damage.source) = (toolInst, _player);
        Game.CreateRandomPebble(new Vector3(place, 0), Pebbles);
        CreateProjectileFan(ProjectileType.MegaHammerDebrisHit, mod.GetDebrisCount(level), place, true);
        CameraController.CameraShake(0.25f, 0.5f);
        SetOff(place, damage.maximumRadius);
        Game.DamageMonstersInRadius(place, damage, monster => Daze(monster, mod, level));
        Game.DamageBreakablesInRadius(place, damage.maximumRadius, -1);
        if (Utils.Random.PassesRandomRoll(mod.GetEarthRuptureChance(level)))
            Game.DelayedInRun(() => Game.SpawnBattleEffect(BattleEffectType.EarthRupture, _player, level, new Vector3(place.AddY(1), 0)), RuptureDelay);
    }

    void SetOff(Vector2 place, float radius)
    {
        // Runs backwards, so that RemoveAt shifts only entries that were already checked.
        for (var i = additionalCollisionChecks.Count - 1; i >= 0; i--)
        {
            if (additionalCollisionChecks[i].CheckCollision(place, radius))
                additionalCollisionChecks.RemoveAt(i);
        }
    }

    /// <summary>
    /// The two rolls are separate, so one blow can give both effects, one or neither. A monster
    /// that is already dead gets none.
    /// </summary>
    void Daze(Monster monster, MegaHammerModDef mod, int level)
    {
        if (!monster.IsAlive())
            return;
        if (Utils.Random.PassesRandomRoll(mod.GetStunChance(level)))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Stun, _player, level));
        if (Utils.Random.PassesRandomRoll(mod.GetDefDownChance(level)))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Dismantle, _player, level));
    }
}
