/*
 * Runs a ring of pieces from a coroutine instead of Tick. Init clears the previous ring, creates
 * the pieces, loads the damage for the armour type and starts MainCR, which widens the ring for a
 * second and then calls Turn until no piece is left. Monster attacks arrive separately through the
 * hero's event and lower the pieces' hp; Turn removes the spent ones. Cleanup undoes all of this
 * and serves both restarting and ending.
 */
namespace Emberway;

/// <summary>Pieces that circle the hero, block shots and hits, and damage or freeze enemies on contact. <see cref="Init"/> restarts it.</summary>
public sealed class OrbitingArmor(Player playerSource, int level, bool fromWeaponSpecial) : BattleEffect(playerSource, level, fromWeaponSpecial)
{
    const float IntroTime = 1;
    const float Height = 0.5f;
    const float TurnSpeed = 32;
    const float BladeTurnSpeed = 56;

    readonly List<OrbitingArmorPiece> pieces = [];

    /// <summary>One position per piece. Positions of lost pieces stay empty.</summary>
    readonly List<Vector3> armorPositions = [];

    OrbitingArmorType armorType;
    int armorLevel;
    int revolutions;
    float startRadius = 0.25f;
    float finalRadius = 1;
    float currentRotation;
    float currentDuration;
    float pulseTimer;
    DamageData damageData = new();
    Routine? mainCR;

    /// <param name="revolutions">The number of full turns before the armour ends; -1 means it never does.</param>
    public void Init(
        OrbitingArmorType armorType,
        GenEffectType genEffectType,
        float totalHPArmor,
        int totalArmorCount,
        int revolutions,
        float startRadius,
        float finalRadius,
        int level,
        bool fromSpecialWeapon
    )
    {
        // Stops the old coroutine and drops the old handler first; otherwise two loops would drive
        // the ring and hits would be counted twice.
        Cleanup();
        (this.armorType, this.revolutions, this.startRadius, this.finalRadius, armorLevel) = (armorType, revolutions, startRadius, finalRadius, level);
        (currentRotation, currentDuration, dead) = (0, 0, false);
        for (var i = 0; i < totalArmorCount; i++)
        {
            // Adds one slot per piece, so the index i given to the piece below matches its slot.
            armorPositions.Add(default);
            pieces.Add(new OrbitingArmorPiece(Game.CreateGenEffect(playerSource.Position, genEffectType), totalHPArmor, i));
        }
        Charge(fromSpecialWeapon);
        // Blades only deal damage: they block no hits.
        if (armorType != OrbitingArmorType.BladeArmor)
            playerSource.OnMonsterAttackAttempt += OnEnemyAttackPlayer;
        mainCR = Game.StartRunCR(MainCR());
    }

    void Charge(bool fromSpecialWeapon)
    {
        // Frost armour has no case, as it applies a status and doesn't use the damage amount.
        switch (armorType)
        {
            case OrbitingArmorType.FireArmor:
                damageData = Defs.fireArmorData.damageData.GetGrowthClone(armorLevel);
                Audio.PlaySound(SoundFXType.BattleEffectFireArmor);
                break;
            case OrbitingArmorType.BladeArmor:
                var blades = Defs.bladeArmorData;
                damageData = AtLevel(blades.damageData, blades.damageBase, blades.damageGrowth);
                Audio.PlaySound(SoundFXType.BattleEffectBladeArmor);
                break;
            case OrbitingArmorType.RadianceArmor:
                var aura = Defs.divinerAuraData;
                damageData = AtLevel(aura.damageData, aura.damageBase, aura.damageGrowth);
                // Starts with a full interval, so the first pulse doesn't come at once.
                pulseTimer = aura.damageRateSeconds;
                Audio.PlaySound(SoundFXType.BattleEffectDivinerAura);
                break;
        }
        (damageData.source, damageData.isWeaponSpecial) = (playerSource, fromSpecialWeapon);
    }

    /// <summary>
    /// Growth is worked out here from the level given to Init, so zero is passed on as growth. Base
    /// 10 and growth 2 at level 3 give 14.
    /// </summary>
    DamageData AtLevel(DamageData template, float damageBase, float damageGrowth) => GetDamageData(template, damageBase + damageGrowth * (armorLevel - 1), 0);

    IEnumerator MainCR()
    {
        // During the intro the pieces only move. They can already take monster attacks, but even a
        // spent piece stays until Turn first runs.
        for (var elapsed = 0f; elapsed < IntroTime; )
        {
            elapsed += Game.dt;
            var grown = Math.Clamp(elapsed / IntroTime, 0, 1);
            // Without a usable curve the growth is linear: from 0.25 to 1, the radius is 0.625 at
            // half time.
            Place(float.Lerp(startRadius, finalRadius, Game.Def.curves.transIn is { Length: > 0 } curve ? curve.Evaluate(grown) : grown));
            yield return Wait.Until(Game.NotPaused);
        }
        while (pieces.Count > 0)
        {
            Turn(Game.dt);
            yield return Wait.Until(Game.NotPaused);
        }
        // Cleared before Cleanup, so that Cleanup doesn't try to stop the coroutine it is being
        // called from.
        mainCR = null;
        Cleanup();
        dead = true;
    }

    void Turn(float dt)
    {
        currentDuration += dt;
        // Rotation is in degrees, so a full turn takes 11.25 seconds at speed 32 and about 6.4 at
        // the blades' 56.
        currentRotation += dt * (armorType == OrbitingArmorType.BladeArmor ? BladeTurnSpeed : TurnSpeed);
        Place(finalRadius);
        // Checked once per turn of the loop, so that all pieces share the same pulse.
        var pulses = Game.DecrementTimer(ref pulseTimer, dt);
        if (pulses)
            pulseTimer = Defs.divinerAuraData.damageRateSeconds;
        // Goes backwards because Lose removes entries; going forwards would skip the piece after a
        // removed one.
        for (var i = pieces.Count - 1; i >= 0; i--)
        {
            var piece = pieces[i];
            if (armorType != OrbitingArmorType.BladeArmor)
                piece.TakeShots();
            // Once the time is over or the hero is dead, this holds for every piece, so the ring
            // empties in one pass and MainCR finishes.
            if (IsOver || !playerSource.IsAlive() || piece.hp <= 0 || !piece.Exists)
                Lose(i);
            else
                Act(piece, pulses);
        }
    }

    /// <summary>
    /// With 2 revolutions the ring ends past 720 degrees; a negative number switches that limit
    /// off. Blades also end by duration, whatever their revolutions.
    /// </summary>
    bool IsOver =>
        revolutions >= 0 && currentRotation > revolutions * 360 || armorType == OrbitingArmorType.BladeArmor && currentDuration >= Defs.bladeArmorData.duration;

    void Lose(int index)
    {
        // The piece's slot in armorPositions is kept, so the others hold their places and a gap
        // remains.
        pieces[index].Kill();
        pieces.RemoveAt(index);
    }

    void Place(float radius)
    {
        var center = new Vector3(playerSource.Position.AddY(Height), 0);
        // Refills the list with points around the hero's current position, which makes the ring
        // follow him.
        Game.GetCirclePositions(armorPositions, center, radius, currentRotation);
        foreach (var piece in pieces)
            piece.Place(armorPositions[piece.positionIndex].Vec2(), center.Vec2(), turns: armorType == OrbitingArmorType.BladeArmor);
    }

    void Act(OrbitingArmorPiece piece, bool pulses)
    {
        switch (armorType)
        {
            case OrbitingArmorType.FrostArmor:
                // Skips monsters that already have frost, so contact doesn't apply it again on
                // each frame.
                foreach (var monster in piece.Touched().Where(monster => !monster.HasStatusEffect(StatusEffectType.Frost)))
                    monster.AddStatusEffect(new StatusEffect(StatusEffectType.Frost, playerSource, armorLevel));
                break;
            case OrbitingArmorType.RadianceArmor when pulses:
                // Gives each monster its own copy, so changes made to one hit can't carry over to
                // the next.
                foreach (var monster in piece.Touched())
                    monster.TakeDamage(damageData.Clone(), null);
                break;
            case OrbitingArmorType.BladeArmor or OrbitingArmorType.FireArmor:
                var hits = piece.Cut(damageData);
                // Fire pieces wear out by one hp per hit; blades lose none this way.
                if (armorType == OrbitingArmorType.FireArmor)
                    piece.hp -= hits;
                break;
        }
    }

    /// <summary>Every piece in the attack's range takes the hit instead of the hero.</summary>
    public bool OnEnemyAttackPlayer(Monster monster)
    {
        // Each piece within reach pays the full amount: two pieces facing a hit of 10 lose 10
        // each. Spent pieces are left for Turn to remove, which keeps the list unchanged during
        // this loop.
        var taken = false;
        foreach (var piece in pieces.Where(piece => piece.IsReachedBy(monster)))
        {
            piece.hp -= monster.GetDamage().amount;
            taken = true;
        }
        return taken;
    }

    public override void Cleanup()
    {
        // Removing a handler that isn't attached does nothing, so this also suits blades and
        // repeated calls.
        playerSource.OnMonsterAttackAttempt -= OnEnemyAttackPlayer;
        Game.StopCR(ref mainCR);
        pieces.ForEach(piece => piece.Kill());
        pieces.Clear();
        // Must be emptied along with the pieces, or the indices of a new ring would point at old
        // slots.
        armorPositions.Clear();
    }
}
