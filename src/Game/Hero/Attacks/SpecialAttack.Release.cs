/*
 * Sets off what the reached phase carries when the hold ends. EndHoldingSpecial starts the visual
 * release, works out a level from the share of phases filled, and passes the phase's projectile,
 * status effect, battle effect and hero effect on to be launched. Two def ids get extras: one
 * sends out the collected souls over time in a coroutine, the other turns its stacks into healing.
 */
using System.Collections;
using System.Numerics;
using Emberway.Engine;

namespace Emberway;

/// <summary>What the phase that he has reached lets loose.</summary>
public sealed partial class SpecialAttack
{
    public void EndHoldingSpecial()
    {
        if (currentSpecialAttackPhase is not { } phase)
            return;
        var reached = currentPhaseIndex;
        // Must precede ShowRelease, which clears this flag again at once if there is no burst; set
        // afterwards, it would block the next charge.
        stoppedSpecial = true;
        inAction = false;
        ShowRelease();
        if (_player.OnSpecialNode)
            return;
        var level = ReleaseLevel(reached);
        Launch(phase, level, reached);
        if (phase.statusEffect != StatusEffectType.None)
            _player.AddStatusEffect(new StatusEffect(phase.statusEffect, null, level, true));
        WeaponSpecials.LaunchBattleEffect(_player, phase.battleEffect, level, reached + 1);
        WeaponSpecials.ShowOnHero(_player, phase.genEffect);
        if (phase.genEffect != GenEffectType.None && currentDef!.id == SOULKEEPER_DEF_ID)
            Game.CreateGenEffect(_player.Position, GenEffectType.SoulKeeperBg, followTransform: _player.Transform);
        if (phase.playWeaponSpecialAnimation)
            _player.PlayAnimation(Player.ANIM_WEAPON_SPECIAL);
        if (currentDef!.id == HARVESTOR_DEF_ID && reached + 1 == PhaseCount)
            Harvest(level);
        onChargeEnded?.Invoke();
    }

    /// <summary>The part of the weapon's level that he has gathered for.</summary>
    int ReleaseLevel(int reached)
    {
        // With 2 of 4 phases filled and weapon level 30 this gives 15, and a levelModifier of 1.5
        // then makes 22. Both steps stop at 1, and a missing weapon counts as level 1.
        var level = MathF.Max(1, MathF.Truncate((reached + 1f) / PhaseCount * (_player.WeaponInst?.level ?? 1)));
        return Math.Max(1, (int)MathF.Floor(currentDef!.levelModifier * level));
    }

    void Launch(SpecialAttackPhase phase, int level, int reached)
    {
        if (phase.projectile == ProjectileType.None)
            return;
        if (phase.projectile == ProjectileType.MagicOrbs)
            WeaponSpecials.LaunchOrbs(_player, phase.projectile, phase.paletteType, level, reached);
        else
            WeaponSpecials.LaunchVolley(_player, phase.projectile, phase.paletteType, level, phase.projectileCount, currentDef!.projectileSpread);
        if (currentDef!.id == SOULKEEPER_DEF_ID)
            Game.StartRunCR(ReleaseSoulsCR(phase.projectile, level));
    }

    /// <summary>One for every soul that he has gathered.</summary>
    IEnumerator ReleaseSoulsCR(ProjectileType type, int level)
    {
        _player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.iceAnim, 1);
        while (_player.SoulStacks > 0)
        {
            var soul = ProjectileManager.CreateProjectile(type, level, _player.Transform.Position, _player, Vector2.UnitY);
            if (ActorFactory.currentOnScreenMonsters.RandElement() is { } victim)
            {
                soul?.targetMonster = victim;
                ActorFactory.currentOnScreenMonsters.Remove(victim);
            }
            // A stack goes on each pass, even if no projectile or target was found, so the loop
            // ends.
            _player.RemoveStatusEffectType(StatusEffectType.Souls, 1);
            yield return Wait.SecondsWhile(Rng.Range(0.1f, 0.2f), Game.NotPaused);
        }
    }

    void Harvest(int level)
    {
        if (_player.HarvesterStacks is not (> 0 and var stacks))
            return;
        // level / 100 is whole-number division: level 150 with value1 2, value2 3 and 4 stacks
        // heals (2 + 3 * 2) * 4 = 32.
        _player.HealHP((currentDef!.value1 + currentDef.value2 * (level / 100 + 1)) * stacks, true);
        _player.RemoveStatusEffectType(StatusEffectType.Harvester);
    }
}
