/*
 * Runs the heart's fight from Tick: while no fireball attack is under way, Live advances lifeCycle
 * by at most one step per tick. A round calls a root and a wave of monsters, waits until both are
 * beaten, and then starts the fire attack. BeginFire parks lifeCycle at WAITING and raises
 * readyState, which stops Live; EndFire must follow on every path, because it alone moves the
 * fight on to nextCycle. The moves just play clips or start the death sequence.
 */
namespace Emberway;

/// <summary>
/// A boss that never walks. It drives a root out of the road, and cutting the root damages the heart. At each third of its health it calls other
/// plants, and in between it throws fireballs that the hero can send back; the second return burns it.
/// </summary>
public sealed class HeartBoss : BossHandler<HeartBossData>
{
    /// <summary>
    /// A phase calls its wave, its LOOP waits for the wave and the root to be beaten, and its POST
    /// tests the heart's health. Phase 3 has no POST because it repeats until the heart dies.
    /// WAITING has no case in Live; EndFire leads out of it.
    /// </summary>
    public enum LifeCycle
    {
        START = 0,
        START_LOOP = 1,
        START_POST = 2,
        PHASE_1 = 3,
        PHASE_1_LOOP = 4,
        PHASE_1_POST = 5,
        PHASE_2 = 6,
        PHASE_2_LOOP = 7,
        PHASE_2_POST = 8,
        PHASE_3 = 9,
        PHASE_3_LOOP = 10,
        WAITING = 11,
    }

    public const string IDLE = "idle";
    public const string SUMMON = "summon";
    public const string SPROUT = "sprout";
    public const string SLEEP = "sleep";
    public const string WAKE = "wake";
    public const string DEATH = "death";
    public const string DAMAGE = "damage";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES = [IDLE, SUMMON, SPROUT, SLEEP, WAKE, DEATH, DAMAGE];
    public static readonly string[] PREVIEW_SEQUENCE = [IDLE, SPROUT, IDLE, WAKE, IDLE, SUMMON];
    public static readonly string[] CAST_SEQUENCE = [SUMMON, IDLE];
    public static readonly string[] DAMAGE_SEQUENCE = [DAMAGE, IDLE];

    const int RootSpots = 4;

    /// <summary>The fraction of the heart's whole health that a fireball takes when it has been returned twice.</summary>
    const float RallyDamage = 0.05f;

    /// <summary>
    /// Holds WAITING during a fire attack, while nextCycle keeps the place to go on from.
    /// </summary>
    public LifeCycle lifeCycle;

    /// <summary>The part of the fight that follows when the fire attack has ended.</summary>
    public LifeCycle nextCycle;

    /// <summary>True while a fireball is in the air or about to be thrown.</summary>
    public bool readyState;

    Living<Obstacle> root1;
    /// <summary>
    /// The fireball whose end counts for the current attack. FireEnded ignores the others.
    /// </summary>
    EnemyProjectile? shotProjectile;
    /// <summary>
    /// How often the hero has returned a fireball in the current attack; BeginFire sets it back to
    /// 0.
    /// </summary>
    int _bounces;

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    public Obstacle? Root => root1.Value;

    /// <summary>
    /// Also true when no root has been made yet, and when the root is at zero health but not yet
    /// marked dead.
    /// </summary>
    bool RootIsGone => root1.Value is not { dead: false, curHeath: > 0 };

    protected override void OnInit()
    {
        base.OnInit();
        (lifeCycle, _bounces, readyState) = (LifeCycle.START, 0, false);
        (shotProjectile, root1) = (null, default);
        // Clears killedAll and the other progress of an earlier fight, or a LOOP step could pass
        // without a battle.
        foreach (var wave in Waves)
            wave.Init();
        PlayAnimationFromStart(SLEEP);
    }

    MonsterSpawnWave[] Waves => [data.mandorasSpawnWave, data.treantSpawnWave, data.parasitePlantSpawnWave];

    protected override IEnumerator IntroCR()
    {
        yield return PlayAnimationCR(WAKE);
        yield return PlayAnimationCR(IDLE);
        Game.playerCanUseInput = true;
    }

    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => PlayAnimationFromStart(IDLE)),
            new("SUMMON", busy: 0, _ => PlayAnimationFromStart(SUMMON)),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    protected override void OnTakeDamage(DamageData damageData)
    {
        base.OnTakeDamage(damageData);
        // The flinch is left out for a deadly hit, because it would replace the death clip.
        if (!died && monster.IsAlive())
            PlaySequence(DAMAGE_SEQUENCE);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // The fight stands still during a pause, before the end of the intro, after either side's
        // death and during a fire attack. lifeCycle keeps its value meanwhile, so it goes on where
        // it stopped.
        if (Game.NotPaused() && monster.IsAlive() && playedIntro && !died && !readyState && Hero?.IsAlive() == true)
            Live();
    }

    void Live()
    {
        switch (lifeCycle)
        {
            // The opening has a root but no wave, so cutting that root is enough to start the
            // first fire attack.
            case LifeCycle.START:
                CreateRoot();
                lifeCycle = LifeCycle.START_LOOP;
                PlaySequence(CAST_SEQUENCE);
                break;
            case LifeCycle.START_LOOP when RootIsGone:
                BeginFire(LifeCycle.PHASE_1);
                break;
            case LifeCycle.PHASE_1:
                Call(data.mandorasSpawnWave, LifeCycle.PHASE_1_LOOP);
                break;
            case LifeCycle.PHASE_1_LOOP when IsBeaten(data.mandorasSpawnWave):
                BeginFire(LifeCycle.PHASE_1_POST);
                break;
            case LifeCycle.PHASE_1_POST:
                // Repeats the phase until the health is low enough. At 70% the same wave comes
                // again; at 60% phase 2 begins. Phase 2 is not skipped even if the heart is
                // already below a third, since its own test comes after its wave.
                lifeCycle = monster.CurrentHPRatio <= TWO_THIRDS_HP_RATIO ? LifeCycle.PHASE_2 : LifeCycle.PHASE_1;
                break;
            case LifeCycle.PHASE_2:
                Call(data.treantSpawnWave, LifeCycle.PHASE_2_LOOP);
                break;
            case LifeCycle.PHASE_2_LOOP when IsBeaten(data.treantSpawnWave):
                BeginFire(LifeCycle.PHASE_2_POST);
                break;
            case LifeCycle.PHASE_2_POST:
                lifeCycle = monster.CurrentHPRatio <= ONE_THIRDS_HP_RATIO ? LifeCycle.PHASE_3 : LifeCycle.PHASE_2;
                break;
            case LifeCycle.PHASE_3:
                Call(data.parasitePlantSpawnWave, LifeCycle.PHASE_3_LOOP);
                break;
            case LifeCycle.PHASE_3_LOOP when IsBeaten(data.parasitePlantSpawnWave):
                BeginFire(LifeCycle.PHASE_3);
                break;
        }
    }

    /// <summary>
    /// The root and the wave may be beaten in either order.
    /// </summary>
    bool IsBeaten(MonsterSpawnWave wave) => wave.killedAll && RootIsGone;

    void Call(MonsterSpawnWave wave, LifeCycle next)
    {
        PlaySequence(CAST_SEQUENCE);
        lifeCycle = next;
        // Replaces root1, which is fine at this point because the steps that lead here have waited
        // for the previous root to be gone.
        CreateRoot();
        wave.Spawn(monster.level, new Vector3(CameraController.worldBounds.Center.X, CameraController.Max.Y, 0));
    }

    void CreateRoot()
    {
        Audio.PlaySound(SoundFXType.BossHeartSprout);
        Game.player.GetPlayerLanePositions(out _, out var center, out _);
        var root = Game.CreateObstacle(ObstacleType.HeartRoot, center.Vec2() + data.rootSpawnOffset);
        root1 = root;
        root.onTakeDamage = RootHit;
        var damage = GetDamageData(false);
        damage.amount *= data.rootDamageMultiplier;
        root.alternateDamageData = damage;
        // Gives the root four random places around the centre lane. Spread takes a quarter of the
        // offset in both directions: an offset of (2, 1) scatters them by up to 0.5 sideways and
        // 0.25 up or down.
        root.SetRandomAppearSpots([.. Enumerable.Range(0, RootSpots).Select(_ => center.Vec2().AddY(data.rootSpawnOffset.Y) + Spread(data.rootSpawnOffset))]);
    }

    /// <summary>A random offset that is never beyond the reach of a sword.</summary>
    static Vector2 Spread(Vector2 most) => new Vector2(Rng.Range(-most.X, most.X), Rng.Range(-most.Y, most.Y)) / 4;

    /// <summary>Damage to the root also damages the heart.</summary>
    void RootHit(Obstacle root)
    {
        // A root can still be struck after the heart has died; that hit must do nothing.
        if (!monster.IsAlive())
            return;
        // The damage is worked out from the hero's weapon against the heart, and not from what the
        // root has lost. The callback shows the number above the root, where the hero is striking.
        Game.player.WeaponDamageMonster(monster, damage =>
        {
            // Changes the label alone. Damage of 0.4 rounds to 0 and is then shown as the minimum
            // amount.
            var shown = MathF.Max(Game.Def.minimumDamageAmount, MathF.Round(damage.amount));
            Game.CreateDamageLabel(new Vector3(root.Position.AddY(0.5f), 0), shown, damage.GetInGameLabelType());
        });
    }

    void BeginFire(LifeCycle next)
    {
        (lifeCycle, nextCycle, readyState, _bounces) = (LifeCycle.WAITING, next, true, 0);
        // readyState is already true while the cast clips play, so Live cannot begin another step
        // before the fireball exists.
        PlaySequence(CAST_SEQUENCE, () => StartFightCR(ShootProjectileCR()));
    }

    /// <summary>The fight continues whichever way the fire attack has ended.</summary>
    void EndFire()
    {
        // Several paths may end the same attack, and deaths call this without one. Without the
        // check, a hero who dies in PHASE_1_LOOP after the opening fire would set lifeCycle back
        // to the old nextCycle, PHASE_1, and the wave would be called twice.
        if (!readyState)
            return;
        (readyState, lifeCycle, shotProjectile) = (false, nextCycle, null);
    }

    IEnumerator ShootProjectileCR()
    {
        Game.CreateGenEffect(monster.Position.Vec2() + data.chargeEffectOffset, GenEffectType.BossCasting);
        yield return Seconds(data.projectileChargeTime);
        // The attack may have been ended during the charge, for example by the hero's death.
        if (readyState && monster.IsAlive())
            Throw();
    }

    void Throw()
    {
        Audio.PlaySound(SoundFXType.EnemyFireballSmall);
        var from = monster.Position.Vec2() + data.projectileSpawnOffset;
        if (Game.CreateEnemyProjectile(from, EnemyProjectileType.SmallFireball, monster, GetDamageData(false), requireTarget: false) is not { } shot)
        {
            // Without a projectile no onDeath would follow, and readyState would hold the fight up
            // for good.
            EndFire();
            return;
        }
        shotProjectile = shot;
        shot.onDeath = () => FireEnded(shot);
    }

    void FireEnded(EnemyProjectile shot)
    {
        // EndFire sets shotProjectile to null, so a fireball that outlives its attack is ignored
        // here.
        if (shot != shotProjectile)
            return;
        // A reflected projectile means that the hero has sent the fireball back. The count is
        // compared before it rises: the first return gives 0 < 1 and is turned, the second gives 1
        // < 1 and burns the heart.
        if (shot.ReflectedProjectile is { } back)
            StartFightCR(ReturnCR(back, _bounces++ < 1));
        else
            EndFire();
    }

    /// <summary>The heart sends the first returned fireball back again; the second one burns it.</summary>
    IEnumerator ReturnCR(Living<Projectile> back, bool isTurned)
    {
        var hit = false;
        if (back.Value is { } flying)
        {
            // The returned fireball does no damage of its own; the burn below is dealt apart from
            // it.
            flying.damageData.amount = 0;
            flying.onMonsterCollision = (struck, _) => hit |= struck == monster;
        }
        // Also ends when the fireball disappears without touching the heart, so a miss cannot keep
        // the attack open.
        yield return Wait.Until(() => hit || back.Value is not { dead: false });
        if (!hit || !readyState || !monster.IsAlive())
        {
            EndFire();
        }
        else if (isTurned)
        {
            Game.CreateGenEffect(monster.Position.Vec2() + data.projectileSpawnOffset, GenEffectType.BossReflect);
            // The attack goes on with a new fireball, which the hero can return a second time.
            Throw();
        }
        else
        {
            // Takes 5% of the whole health, however much is left: 100 of 2000. Defence does not
            // lower it.
            var burn = new DamageData
            {
                amount = monster.MaxHP * RallyDamage,
                ignoresDefense = true,
                useAbsoluteDamage = true,
                creditedTo = Hero,
            };
            monster.TakeDamage(burn, null);
            // Follows the burn, so that the health test in the next step already includes it. If
            // the burn kills the heart, the death sequence may end the attack too, and the second
            // call does nothing.
            EndFire();
        }
    }

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        // Moves lifeCycle on to nextCycle, so a revived hero meets the next step and not a
        // fireball that was half charged.
        EndFire();
        PlayAnimationFromStart(IDLE);
    }

    IEnumerator DeathSequenceCR()
    {
        PlayAnimationFromStart(DEATH);
        EndFire();
        if (!RootIsGone)
            root1.Value?.Die();
        // Goes through the three waves, whatever phase the heart dies in, so that none of its
        // plants outlives it.
        foreach (var wave in Waves)
            wave.InstaKill();
        StopEverybody();
        Hero?.CleanupSuperAbility();
        CheerForKill();
        CryOut();
        yield return BurstAwayCR();
    }
}
