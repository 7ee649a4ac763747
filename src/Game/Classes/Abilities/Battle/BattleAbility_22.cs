namespace Emberway;

/// <summary>Ancient Vine: it bursts out of the ground under the farthest one in reach. A relic calls it.</summary>
public static class BattleAbility_22
{
    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    public static void Cast(Player player, float damageAmount)
    {
        var place = FindPlace(player);
        var damage = new DamageData
        {
            attackType = AttackType.Other,
            damageElement = DamageElement.Earth,
            amount = damageAmount,
            source = player,
            minimumRadius = Config.ancientVineHitRadius,
            maximumRadius = Config.ancientVineHitRadius,
        };
        Audio.PlaySound(SoundFXType.AbilityAncientVine);
        Game.CreateGenEffect(place, GenEffectType.AncientVine);
        Game.DelayedInRun(() => Game.DamageMonstersInRadius(place + Config.ancientVineHitOffset, damage), Config.ancientVineHitTime);
    }

    /// <summary>With nobody in reach it strikes the road ahead.</summary>
    static Vector2 FindPlace(Player player)
    {
        if (ActorFactory.currentOnScreenMonsters.Where(monster => Distance(monster) < Config.ancientVineReachDist).MaxBy(Distance) is { } victim)
            return victim.BodyPos.Vec2().AddY(Config.ancientVineYOffset);
        var y = player.CenterPos.Y + Config.ancientVineReachDist;
        return new Vector2(player.GetLaneXPositionFromCurrentY(y), y);

        float Distance(Monster monster) => Vector2.Distance(monster.Position.Vec2(), player.CenterPos);
    }
}
