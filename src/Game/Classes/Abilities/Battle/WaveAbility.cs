/*
 * Damages monsters in an area before the hero that widens from Look.Start to Look.End, while
 * particles show the waves. A subclass describes the waves in Look and calls Start, which sets all
 * timers and runs the first Tick itself. Tick then counts down three independent clocks: the whole
 * duration, the growth of the area and the next particles. A fourth one, for damage, decides when
 * the monsters inside Reach are hit.
 */
namespace Emberway;

/// <summary>Waves that spread in front of the hero for some time and damage everything inside them at regular intervals.</summary>
public abstract class WaveAbility : BattleAbility
{
    DamageData damage = null!;
    float timeLeft;
    float colliderGrowthTimeLeft;
    float curDamageTime;
    float damageTickTime;
    float curVisualTime;

    protected WaveAbility() => canBlockDuring = true;

    protected static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    protected abstract WaveLook Look { get; }

    protected abstract void OnDamagedMonster(Monster monster);

    protected void Start(DamageElement element, Attrib enchantment, float knockback)
    {
        var count = GetCount(1);
        timeLeft = GetValue(2);
        // Three hits in the count and 2 seconds give an interval of 2 / 4 = 0.5 seconds.
        damageTickTime = timeLeft / (count + 1);
        colliderGrowthTimeLeft = Look.GrowthTime;
        curVisualTime = curDamageTime = 0;
        // The radius is 0 because Reach supplies the area of each hit.
        damage = CreateDamage(GetDamageAmount(player.GetMATK(), enchantment, count), element, 0, knockback);
        player.PlayAnimation(nameof(PlayerAnimations.ability_hellfire));
        PushBack();
        // Deals the first damage immediately, while the area still has its starting extent.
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
        // No new particles appear near the end, when LastParticles seconds or fewer are left.
        if (curVisualTime <= 0 && timeLeft > Look.LastParticles)
        {
            PushBack();
            curVisualTime = Look.BetweenParticles;
        }
        // The tick in which this countdown runs out still returns, and the hit follows in the next
        // one. Code added below therefore runs only on ticks that deal damage.
        if (curDamageTime > 0)
        {
            curDamageTime -= deltaTime;
            return;
        }
        curDamageTime = damageTickTime;
        Game.DamageMonstersInBounds(Reach(), damage, OnDamagedMonster);
    }

    /// <summary>The area that the waves cover by now.</summary>
    Bounds Reach()
    {
        // Goes from 0 to 1: with a GrowthTime of 2 and 0.5 seconds left it is 1 - 0.25 = 0.75. The
        // clamp holds it at 1 once the countdown is negative, and without a GrowthTime the full
        // area counts from the start.
        var spread = Look.GrowthTime > 0 ? 1 - Math.Clamp(colliderGrowthTimeLeft / Look.GrowthTime, 0, 1) : 1;
        var center = Vector3.Lerp(Look.Start.Center, Look.End.Center, spread);
        return new Bounds(new Vector3(player.CenterPos, 0) + center, Vector3.Lerp(Look.Start.Extents, Look.End.Extents, spread));
    }

    void PushBack()
    {
        for (var i = 0; i < Look.Particles; i++)
        {
            // A SpawnWidth of 4 shifts each particle by up to 2 to either side.
            var from = Look.SpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * Look.SpawnWidth);
            // Game.tickables takes the particle over, and this ability keeps no reference to it.
            Game.tickables.Add(
                new SinWaveParticle
                {
                    particle = Game.CreateGenEffect(player.Position + from, Look.Particle),
                    pathing = new SinFollower(from, Look.Path),
                    lifeTime = Look.ParticleLife,
                }
            );
        }
    }

    /// <param name="LastParticles">Seconds before the end at which the last particles appear.</param>
    /// <param name="Start">The area that the waves cover at first, relative to the hero.</param>
    protected readonly record struct WaveLook(
        GenEffectType Particle,
        int Particles,
        float BetweenParticles,
        float LastParticles,
        float ParticleLife,
        Vector2 SpawnOffset,
        float SpawnWidth,
        SinWaveArgs Path,
        float GrowthTime,
        Bounds Start,
        Bounds End
    );
}
