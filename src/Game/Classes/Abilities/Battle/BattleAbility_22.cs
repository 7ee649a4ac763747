namespace Emberway;

/// <summary>Ancient Vine: bursts out of the ground under the farthest target in range. A relic can trigger it too.</summary>
public sealed class BattleAbility_22 : BattleAbility
{
    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        player.PlayAnimation(nameof(PlayerAnimations.blade_shot));
        Cast(player, this, 0);
        AbilityDone();
    }

    /// <param name="ability">Null when a relic triggers it: then it only deals damage.</param>
    /// <param name="overrideDamageAmount">Above 0, replaces the ability's own damage.</param>
    public static void Cast(Player player, BattleAbility_22? ability, float overrideDamageAmount)
    {
        var place = FindPlace(player);
        var damage = new DamageData
        {
            attackType = AttackType.Other,
            damageElement = DamageElement.Earth,
            amount = overrideDamageAmount > 0 ? overrideDamageAmount : ability?.GetDamageAmount(player.GetMATK(), Attrib.Enchant_AncientVineScaling) ?? 0,
            source = player,
            minimumRadius = Config.ancientVineHitRadius,
            maximumRadius = Config.ancientVineHitRadius,
            absoluteFinalModificationCallback = ability is null ? null : ability.Entangle,
        };
        Audio.PlaySound(SoundFXType.AbilityAncientVine);
        Game.CreateGenEffect(place, GenEffectType.AncientVine);
        Game.DelayedInRun(() => Game.DamageMonstersInRadius(place + Config.ancientVineHitOffset, damage), Config.ancientVineHitTime);
    }

    void Entangle(Monster monster, DamageData blow)
    {
        Leave(Attrib.Enchant_AncientVineRootChance, StatusEffectType.Root);
        Leave(Attrib.Enchant_AncientVineDrainChance, StatusEffectType.Drain);

        void Leave(Attrib chance, StatusEffectType ailment)
        {
            if (player.HasAttribVal(chance) && Utils.Random.PassesRandomRoll(player.GetAttributeValue(chance) * 100))
                monster.AddStatusEffect(new StatusEffect(ailment, player, StatusEffectLevel));
        }
    }

    /// <summary>The target's position; without a target, a place on the road ahead.</summary>
    static Vector2 FindPlace(Player player)
    {
        if (ActorFactory.currentOnScreenMonsters.Where(monster => Distance(monster) < Config.ancientVineReachDist).MaxBy(Distance) is { } victim)
            return victim.BodyPos.Vec2().AddY(Config.ancientVineYOffset);
        var y = player.CenterPos.Y + Config.ancientVineReachDist;
        return new Vector2(player.GetLaneXPositionFromCurrentY(y), y);

        float Distance(Monster monster) => Vector2.Distance(monster.Position.Vec2(), player.CenterPos);
    }
}
