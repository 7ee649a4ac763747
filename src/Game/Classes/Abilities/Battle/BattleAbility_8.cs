/*
 * Keeps a ring of fire pillars, each with its own stock of hits. Use clears the last ring, creates
 * the pillars and runs a first Tick. Every Tick moves the ring ahead, lets Burn place each living
 * pillar and deal damage when the shared damage timer is due, then widens and turns the ring. It
 * ends when the time is over or no pillar has hits left, and Cleanup puts out the rest.
 */
namespace Emberway;

/// <summary>
/// Fire Pillar: a rotating, growing ring of pillars that moves up the road in front of the hero. Each pillar goes out after some hits.
/// </summary>
public sealed class BattleAbility_8 : BattleAbility
{
    readonly List<Pillar> pillars = [];
    /// <summary>
    /// Goes with the pillars by index, so both lists must keep the same length and order.
    /// </summary>
    readonly List<Vector3> pillarPositions = [];
    readonly List<Monster> monstersHit = [];

    AbilityAdjustments config = null!;
    DamageData damage = null!;
    float timeLeft;
    float curDamageTime;
    float currentRot;
    float currentRadius;
    float currentPlayerYOffset;
    bool shownStart;

    public BattleAbility_8() => canUseWeaponDuring = true;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        // Pillars left from an earlier use would otherwise stay on the road and mix with the new
        // ones.
        Cleanup();
        config = Game.Def.abilityAdjustments;
        var hits = GetCount(1);
        (timeLeft, currentRadius, currentPlayerYOffset) = (config.pillarLifeTime, config.pillarRadiusStart, config.pillarStartYOffset);
        currentRot = curDamageTime = 0;
        damage = CreateDamage(GetDamageAmount(player.GetMATK(), Attrib.Enchant_FirePillarScaling, hits), DamageElement.Fire, GetValue(2));
        (damage.hitEffect, damage.hitEffectVariation) = (GenEffectType.FirePillarHit, 0);
        Audio.PlaySound(SoundFXType.AbilityMageFireball);
        for (var i = 0; i < config.pillarCount; i++)
        {
            pillarPositions.Add(default);
            pillars.Add(new Pillar(Game.CreateGenEffect(player.Position, GenEffectType.FirePillar), hits));
        }
        // Places the pillars, shows their start effect and deals the first damage at once, without
        // any time passing.
        Tick(0);
    }

    public override void Tick(float deltaTime)
    {
        currentPlayerYOffset += config.pillarPathFollowSpeed * deltaTime;
        // Spent pillars stay in the list, so the end is judged by hits left and not by the list's
        // length.
        if (timeLeft < 0 || !pillars.Exists(pillar => pillar.lifeLeft > 0))
        {
            Cleanup();
            AbilityDone();
            return;
        }
        timeLeft -= deltaTime;
        var y = player.CenterPos.Y + currentPlayerYOffset;
        // The centre takes the lane's X at its own height, so the ring follows the bends of the
        // road and not the hero's X.
        Game.GetCirclePositions(pillarPositions, new Vector3(player.GetLaneXPositionFromCurrentY(y), y, 0), currentRadius, currentRot);
        for (var i = 0; i < pillars.Count; i++)
        {
            // A spent pillar is skipped but keeps its slot, so the others do not jump to new
            // places in the ring.
            if (pillars[i].lifeLeft > 0)
                Burn(pillars[i], pillarPositions[i].Vec2());
        }
        shownStart = true;
        // Reset only after the loop; a reset inside Burn would let the first pillar alone deal
        // damage.
        if (curDamageTime <= 0)
            curDamageTime = config.pillarAttackTime;
        curDamageTime -= deltaTime;
        currentRadius += config.pillarRadiusGrowSpeed * deltaTime;
        currentRot += config.pillarRotationSpeed * deltaTime;
    }

    void Burn(Pillar pillar, Vector2 place)
    {
        if (pillar.effect.Value is { } shown)
            shown.Transform.Position = new Vector3(place, 0);
        if (!shownStart)
            Game.CreateGenEffect(place, GenEffectType.FirePillarStart);
        if (curDamageTime > 0)
            return;
        // The list is shared by the pillars, so old entries would be charged to this one.
        monstersHit.Clear();
        Game.DamageMonstersInRadius(place, damage, hitMonsters: monstersHit, hitCap: pillar.lifeLeft);
        // Each monster hit costs one: with 5 hits left, 3 monsters leave 2, and the cap on the
        // call keeps to what is left.
        pillar.lifeLeft -= monstersHit.Count;
        if (pillar.lifeLeft < 1)
            PutOut(pillar);
    }

    static void PutOut(Pillar pillar)
    {
        if (pillar.effect.Value is not { } shown)
            return;
        Game.CreateGenEffect(shown.Transform.Position.Vec2(), GenEffectType.FirePillarDie);
        GenEffect.IfNotNullKill(shown);
    }

    public override void Cleanup()
    {
        // Pillars without hits were already put out by Burn.
        foreach (var pillar in pillars.Where(pillar => pillar.lifeLeft > 0))
            PutOut(pillar);
        pillars.Clear();
        pillarPositions.Clear();
        shownStart = false;
    }

    sealed class Pillar(GenEffect shown, int hits)
    {
        public readonly Living<GenEffect> effect = shown;

        /// <summary>The number of hits that the pillar can still deal.</summary>
        public int lifeLeft = hits;
    }
}
