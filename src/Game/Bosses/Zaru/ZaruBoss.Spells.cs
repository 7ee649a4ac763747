/*
 * Carries out the dragon's spells. The coroutines play the clips of a move in order, wait between
 * them and then leave the state, while the message methods create the shots and obstacles.
 * Projectiles go through Spit, which sends them straight down from MouthAhead or MouthAside. The
 * inferno and charge effects are kept in fields so that ClearShow can remove them when a state
 * begins or the hero dies. Loops that move or burn by hand check for a pause themselves.
 */
namespace Emberway;

/// <summary>The dragon's spells: fire, bones and imps.</summary>
public sealed partial class ZaruBoss
{
    /// <summary>
    /// Clip indices of two different effects: the INFERNO_FX ones belong to the charge effect at
    /// the dragon, the INFERNO_MIDDLE ones to the columns below it.
    /// </summary>
    const int INFERNO_FX_CHARGE = 0;
    const int INFERNO_FX_START = 1;
    const int INFERNO_FX_LOOP = 2;
    const int INFERNO_FX_END = 3;
    const int INFERNO_MIDDLE_START = 0;
    const int INFERNO_MIDDLE_LOOP = 1;
    const int INFERNO_MIDDLE_END = 2;

    const float ColumnOverlap = 0.84375f;
    const float FireballScatter = 0.2f;
    const int FireballColours = 10;

    Living<GenEffect> chargeInfernoFX;
    Living<GenEffect> middleInferno1;
    Living<GenEffect> middleInferno2;

    /// <summary>
    /// Returns null when no projectile was created, so callers must allow for that, as CondemnFrom
    /// does.
    /// </summary>
    EnemyProjectile? Spit(EnemyProjectileType type, Vector2 place, DamageData damage)
    {
        var shot = Game.CreateEnemyProjectile(place, type, monster, damage, requireTarget: true);
        shot?.SetDirection(-Vector2.UnitY);
        return shot;
    }

    DamageData Fire => data.fireballDamageData.GetGrowthClone(monster.level);

    [Message]
    public void Fireball() => StartCR(FireballCR());

    /// <summary>
    /// Spits one fireball, or a volley when the dragon is mad: by default 3 shots with 0.2 seconds
    /// after each, 0.6 seconds in all. The mouth's place is read again for each shot, with new
    /// scatter.
    /// </summary>
    IEnumerator FireballCR()
    {
        for (var left = IsMad ? data.fireballCount : 1; left > 0; left--)
        {
            var place = MouthAhead.RandomXYOffset(new Vector2(FireballScatter));
            Game.CreateGenEffect(place, GenEffectType.FireballHitLarge, FireballColours);
            CameraController.TinyScreenShake();
            Spit(EnemyProjectileType.SmallFireball, place, GetDamageData(false));
            yield return Seconds(data.fireballFireTime);
        }
    }

    /// <summary>
    /// CondemnCR uses the FIREBALL clip for its second and third shots, so in the CONDEMN state
    /// this message sends condemning fire instead of a fireball.
    /// </summary>
    [Message]
    public void FireballRight()
    {
        if (currentState is { stateId: CONDEMN_ID })
            CondemnRight();
        else
            Spit(EnemyProjectileType.ZaruFireball, MouthAside, Fire);
    }

    [Message]
    public void FlameWave() => Spit(EnemyProjectileType.ZaruFlameWave, MouthAhead, Fire);

    [Message]
    public void FlameWaveRight() => Spit(EnemyProjectileType.ZaruFlameWave, MouthAside, Fire);

    [Message]
    public void Condemn() => CondemnFrom(MouthAhead);

    [Message]
    public void CondemnRight() => CondemnFrom(MouthAside);

    /// <summary>The fire goes out at the hero's height.</summary>
    void CondemnFrom(Vector2 place) => Spit(EnemyProjectileType.ZaruCondemn, place, Fire)?.SetDeathDistance(MathF.Abs(place.Y - Game.player.Position.Y));

    /// <summary>
    /// The old vortex is removed first because the field can hold only one; otherwise ClearShow
    /// could no longer reach it. CONDEMN has a variant of its own.
    /// </summary>
    [Message]
    public void ChargeEffect()
    {
        GenEffect.IfNotNullKill(ref chargeEffect);
        chargeEffect = Game.CreateGenEffect(
            monster.Position.Vec2() + data.flameWaveFxOffset,
            GenEffectType.ZaruChargeUpVortex,
            currentState is { stateId: CONDEMN_ID } ? 1 : 0
        );
    }

    /// <summary>Sends one wave ahead and one to a side.</summary>
    IEnumerator FlameWavesCR()
    {
        yield return PlayAnimationCR(CHARGE_FLAME_WAVE);
        // The random flip decides the side: MouthAside mirrors its offset when the animator is
        // flipped.
        yield return PlayAnimationCR(CHARGE_FLAME_WAVE_RIGHT, flipOnX: Utils.Random.Bool());
        GoToIdleState();
    }

    /// <summary>Hits each lane once, in random order.</summary>
    IEnumerator CondemnCR()
    {
        List<LanePosition> order = [LanePosition.CenterLane, LanePosition.RightLane, LanePosition.LeftLane];
        order.Shuffle();
        yield return PlayAnimationCR(order[0] == LanePosition.CenterLane ? CHARGE_CONDEMN : CHARGE_CONDEMN_RIGHT, flipOnX: order[0] == LanePosition.LeftLane);
        foreach (var lane in order[1..])
        {
            yield return Seconds(data.condemnShootWait);
            yield return PlayAnimationCR(FIREBALL, flipOnX: lane == LanePosition.LeftLane);
        }
        yield return Seconds(data.condemnEndWait);
        GoToIdleState();
    }

    [Message]
    public void BonePillar()
    {
        CameraController.MediumScreenShake();
        Game.CreateObstacle(ObstacleType.ZaruSpike, Game.player.RandomPlayerLanePos().Vec2().AddY(data.bonePillarSpawnYOffset));
    }

    /// <summary>
    /// The state is taken now, so that after the long run of bones EndState is given the state that
    /// began the tunnel.
    /// </summary>
    [Message]
    public void BoneTunnel() => StartCR(BoneTunnelCR(currentState));

    /// <summary>Bones break out of the ground along the road, and turn into one of the lanes.</summary>
    IEnumerator BoneTunnelCR(BossState? state)
    {
        var head = monster.Position.Vec2() + data.boneTunnelStartPos;
        var (last, direction, target, total) = (head, -Vector2.UnitY, Game.player.RandomPlayerLanePos().Vec2(), 0f);
        // Runs until the head passes the lower edge of the world, which needs a speed above zero;
        // Faults demands one.
        while (head.Y > CameraController.worldBounds.Min.Y)
        {
            if (Game.NotPaused())
            {
                head += direction * Game.dt * data.boneTunnelSpawnSpeed;
                var gap = Vector2.Distance(head, last);
                total += gap;
                // Only the sideways part follows the target, and the downward part stays -1, so
                // the head keeps falling and the loop ends. From (0, 5) towards (3, 1) the unit
                // vector is (0.6, -0.8), and the bones move along (0.6, -1). The sideways part is
                // worked out anew each frame and fades as the lane comes near.
                if (total > data.boneTunnelTurnDist)
                    direction = new Vector2(head.DirectionTo(target).X, -1);
                if (gap > data.boneTunnelSpawnDist)
                {
                    Game.CreateObstacle(ObstacleType.ZaruBoneTunnel, head.RandomXYOffset(data.boneTunnelSpacing));
                    // Stores the point on the path without the scatter, so the random offsets
                    // don't add up from bone to bone.
                    last = head;
                }
            }
            yield return null;
        }
        yield return Seconds(data.boneTunnelFinishedCastWait);
        EndState(state);
    }

    IEnumerator SpawnDudesCR(BossState state)
    {
        yield return PlayAnimationCR(SHOW_HEART);
        PlayAnimationFromStart(IDLE);
        // An id without a definition, such as -1, calls nobody, but the wait at the end still runs
        // and the state still ends.
        if (Game.Def.MonsterDefs.GetDefOfId(data.spawnId) is { } def)
        {
            var nest = Bounds.FromSize(new Vector3(monster.Position.Vec2() + data.monsterSpawnOffset, 0), new Vector3(data.monsterSpawnSize, 0));
            for (var left = data.spawnCount; left > 0; left--)
            {
                Audio.PlaySound(SoundFXType.BossNecroBookSummon);
                var place = new Vector3(nest.RandomPointWithinBounds(), 0);
                // The imps take the dragon's level, give no rewards and can't be elite. Without a
                // hero their area is -1.
                var imp = ActorFactory.CreateMonster(def, monster.level, Hero?.currentArea?.id ?? -1, place, disableRewards: true, canBeElite: false);
                imp?.orvSprite.Highlight(data.spawnFlash);
                yield return Seconds(data.spawnDelay);
            }
        }
        yield return Seconds(data.spawnWaitTime);
        EndState(state);
    }

    /// <summary>The inferno can't be blocked, but it can't kill a hero at full health.</summary>
    IEnumerator DarkInfernoCR()
    {
        var place = monster.Position.Vec2();
        var charge = Game.CreateGenEffect(place, GenEffectType.ZaruInfernoCharge);
        chargeInfernoFX = charge;
        charge.AddRandomClips();
        charge.PlayClipIndex(INFERNO_FX_CHARGE);
        yield return PlayAnimationCR(INFERNO_CHARGE);

        charge.PlayClipIndex(INFERNO_FX_START);
        middleInferno1 = Column(place, 1);
        middleInferno2 = Column(place, 2);
        CameraController.MediumScreenShake();
        yield return PlayAnimationCR(INFERNO_START);

        charge.PlayClipIndex(INFERNO_FX_LOOP);
        PlayColumns(INFERNO_MIDDLE_LOOP);
        // Not waited for: BurnCR decides how long this phase lasts, and the loop clip plays
        // meanwhile.
        PlayAnimationFromStart(INFERNO_LOOP);
        yield return BurnCR();

        charge.PlayClipIndex(INFERNO_FX_END);
        PlayColumns(INFERNO_MIDDLE_END);
        yield return PlayAnimationCR(INFERNO_END);
        GoToIdleState();
    }

    /// <summary>Creates one of the column effects that are stacked below the dragon.</summary>
    static Living<GenEffect> Column(Vector2 place, int number)
    {
        var column = Game.CreateGenEffect(place, GenEffectType.ZaruInfernoMiddle);
        column.AddRandomClips();
        column.PlayClipIndex(INFERNO_MIDDLE_START);
        // The sprite's height sets the stacking. At a height of 4, the first column sits 3.15625
        // below the dragon and the second 7.15625, so they are one full height apart and the stack
        // is raised by the overlap.
        column.Transform.Position = new Vector3(place.AddY(ColumnOverlap - number * column.SpriteRenderer.Bounds.Size.Y), 0);
        return column;
    }

    void PlayColumns(int clip)
    {
        middleInferno1.Value?.PlayClipIndex(clip);
        middleInferno2.Value?.PlayClipIndex(clip);
    }

    IEnumerator BurnCR()
    {
        // Splits the total damage over the ticks. With the defaults and 1000 maximum health, 10
        // percent is 100, and each tick deals 100 * 0.3 / 3 = 10, about ten times. The amount is
        // fixed at the start of the burn.
        var amount = data.infernoPercentHPDmg / 100 * Game.player.GetMaxHP() * data.infernoDmgTickTime / data.infernoShootTime;
        // Since next starts at 0, the first unpaused frame already burns. The loop ends early when
        // the hero dies or is gone.
        for (float left = data.infernoShootTime, next = 0; left > 0 && Hero?.IsAlive() == true; )
        {
            if (Game.NotPaused())
            {
                left -= Game.dt;
                next -= Game.dt;
                if (next <= 0)
                {
                    CameraController.MediumScreenShake();
                    next = data.infernoDmgTickTime;
                    Hero.TakeDamage(
                        new DamageData
                        {
                            damageElement = DamageElement.Darkness,
                            amount = amount,
                            willBreakBlock = true,
                        },
                        null
                    );
                }
            }
            yield return null;
        }
    }
}
