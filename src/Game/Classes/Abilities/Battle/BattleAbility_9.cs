namespace Emberway;

/// <summary>Poison Flow: a cloud that spreads before the hero, and turns poison into something worse.</summary>
public sealed class BattleAbility_9 : BattleAbility
{
    AbilityAdjustments config = null!;
    DamageData damage = null!;
    float timeLeft;
    float colliderGrowthTimeLeft;
    float curDamageTime;
    float damageTickTime;
    float curVisualTime;
    float venomConversionChance;

    public BattleAbility_9() => canBlockDuring = true;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        config = Game.Def.abilityAdjustments;
        var count = GetCount(1);
        timeLeft = GetValue(2);
        damageTickTime = timeLeft / (count + 1);
        colliderGrowthTimeLeft = config.poisonFlowColliderGrowthTime;
        curVisualTime = curDamageTime = 0;
        venomConversionChance = GetValue(3) + player.GetAttributeValue(Attrib.Enchant_VenomConvert) + player.GetAttributeValue(Attrib.Ability_VenomChance);
        damage = CreateDamage(
            GetDamageAmount(player.GetMATK(), Attrib.Enchant_PoisonFlowScaling, count),
            DamageElement.Poison,
            0,
            config.poisonFlow_knockbackY
        );
        player.PlayAnimation(nameof(PlayerAnimations.ability_hellfire));
        Audio.PlaySound(SoundFXType.AbilityPoisonFlow);
        Blow();
        Tick(0);
    }

    public override void Tick(float deltaTime)
    {
        if (timeLeft < 0)
        {
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        colliderGrowthTimeLeft -= deltaTime;
        curVisualTime -= deltaTime;
        if (curVisualTime <= 0 && timeLeft > config.poisonFlowParticleGenerationTime)
        {
            Blow();
            curVisualTime = config.poisonFlowParticleTime;
        }
        if (curDamageTime > 0)
        {
            curDamageTime -= deltaTime;
            return;
        }
        curDamageTime = damageTickTime;
        Game.DamageMonstersInBounds(Reach(), damage, TurnToVenom);
    }

    /// <summary>How far the cloud has spread.</summary>
    Bounds Reach()
    {
        var (start, end) = (config.poisonFlowStartDmg, config.poisonFlowEndDmg);
        var spread = config.poisonFlowColliderGrowthTime > 0 ? 1 - Math.Clamp(colliderGrowthTimeLeft / config.poisonFlowColliderGrowthTime, 0, 1) : 1;
        return new Bounds(new Vector3(player.CenterPos, 0) + Vector3.Lerp(start.Center, end.Center, spread), Vector3.Lerp(start.Extents, end.Extents, spread));
    }

    void TurnToVenom(Monster monster)
    {
        if (!monster.IsAlive() || !monster.HasStatusEffect(StatusEffectType.Poison) || !Utils.Random.PassesRandomRoll(venomConversionChance * 100))
            return;
        monster.RemoveStatusEffectType(StatusEffectType.Poison);
        monster.AddStatusEffect(new StatusEffect(StatusEffectType.Venom, player, StatusEffectLevel));
    }

    void Blow()
    {
        for (var i = 0; i < config.poisonFlowInitialParticles; i++)
        {
            var from = config.poisonFlowSpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * config.poisonFlowSpawnWidth);
            Game.tickables.Add(
                new SinWaveParticle
                {
                    particle = Game.CreateGenEffect(player.Position + from, config.poisonFlowVisual),
                    pathing = new SinFollower(from, config.poisonFlowSinArgs),
                    lifeTime = config.poisonFlowParticleLifeTime,
                }
            );
        }
    }
}
