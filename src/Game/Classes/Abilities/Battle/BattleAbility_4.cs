/*
 * Runs a hammer blow as a series of timed strikes. Use sets up the timers, the damage and the
 * carried hammer. Tick then waits for the strike delay and calls Strike at even intervals, each
 * time further ahead, until the time is over and the ability ends.
 */
namespace Emberway;

/// <summary>Mega Hammer: strikes the ground, which then breaks open further and further ahead.</summary>
public sealed class BattleAbility_4 : BattleAbility
{
    const float StrikeDelay = 0.45f;
    const float ImpactDelay = 0.52f;
    const int Pebbles = 5;

    AbilityAdjustments config = null!;
    DamageData damage = null!;
    /// <summary>
    /// A fraction of the blow: 0.5 turns 10 damage into 15 against a stunned monster.
    /// </summary>
    float stunnedDamageBonus;
    float timeLeft;
    float fireRate;
    float curFireTime;
    float currentYOffset;
    float strikeDelay;
    float impactDelay;
    int hitsLeft;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        config = Game.Def.abilityAdjustments;
        hitsLeft = GetCount(1);
        stunnedDamageBonus = GetValue(3);
        timeLeft = config.megaHammerTotalTime;
        // Spreads the strikes evenly: a total time of 1 and 4 hits give one strike every 0.25.
        fireRate = timeLeft / hitsLeft;
        curFireTime = currentYOffset = 0;
        (strikeDelay, impactDelay) = (StrikeDelay, ImpactDelay);
        damage = CreateDamage(
            GetDamageAmount(player.GetATK(), Attrib.Enchant_MegaHammerScaling, hitsLeft),
            DamageElement.Physical,
            GetValue(2),
            config.megaHammer_knockbackY
        );
        player.PlayAnimation(nameof(PlayerAnimations.tool_hammer), false, config.megaHammer_animSpeed);
        player.Carry(GenEffectType.MegaHammerBG, player.HeadPos, config.megaHammer_animSpeed);
        player.Carry(GenEffectType.MegaHammerFG, player.HeadPos, config.megaHammer_animSpeed);
        Audio.PlaySound(SoundFXType.BattleToolHammerUse);
    }

    public override void Tick(float deltaTime)
    {
        // Both delays count from Use, so their timers must run before the early return below.
        if (Game.DecrementTimer(ref impactDelay, deltaTime))
            Game.CreateGenEffect(player.Position, GenEffectType.MegaHammerHit);
        if (Game.DecrementTimer(ref strikeDelay, deltaTime))
            CameraController.CameraShake(0.25f, 0.5f);
        // The total time does not run during the wind-up, so the strikes keep all of it.
        if (strikeDelay > 0)
            return;
        if (timeLeft < 0)
        {
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        // One tick makes at most one strike, however long it was.
        if (curFireTime <= 0 && hitsLeft > 0)
            Strike();
        curFireTime -= deltaTime;
    }

    void Strike()
    {
        // The point is taken from the hero's current place, so the strikes move along with the
        // hero.
        var point = player.CenterPos + config.megaHammerSpawnOffset.AddY(currentYOffset);
        Game.CreateRandomPebble(new Vector3(point, 0), Pebbles);
        Game.CreateGenEffect(point.AddX(config.megaHammerSideEffectX), GenEffectType.AdventurerSuperTrail);
        Game.CreateGenEffect(point.AddX(-config.megaHammerSideEffectX), GenEffectType.AdventurerSuperTrail, flipOnX: true);
        Game.DamageMonstersInRadius(point, damage, finalDamageDealt: (monster, blow) =>
        {
            if (monster.HasStatusEffect(StatusEffectType.Stun))
                blow.amount *= 1 + stunnedDamageBonus;
        });
        hitsLeft--;
        curFireTime = fireRate;
        // Strikes land at offsets of 0, one step, two steps and so on.
        currentYOffset += config.megaHammerYStepAmount;
    }
}
