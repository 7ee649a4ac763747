/*
 * Runs the reaper's fight: Moves ties each state to an action, and the two summoning attacks are
 * coroutines that end their own state. Souls wait in the projectiles list between being raised and
 * being thrown, and whatever is still in that list when another state begins is killed. The
 * phantom wave belongs to the data object; SummonPhantoms starts it, and SummonPhantomsCR keeps
 * the reaper hidden and invincible while it lasts. FinishIntro sends the reaper to its greeting
 * spot before the usual choice of states.
 */
namespace Emberway;

/// <summary>
/// The ferryman of the lagoon. It floats around, attacks with its scythe at short and long range, throws a ring of souls one by one, and leaves the
/// hero alone with its phantoms until they are beaten or their time is over.
/// </summary>
public sealed class GrimReaperBoss : BossHandler<GrimReaperBossData>
{
    public const int IDLE_ID = 0;

    public const string IDLE = "undead_reaper_idle";
    public const string WALK = "undead_reaper_walk";
    public const string ATTACK = "undead_reaper_attack_boss";
    public const string APPEAR = "undead_reaper_appear";
    public const string DISAPPEAR = "undead_reaper_disappear_boss";
    public const string EXPEL_START = "undead_reaper_expel_start";
    public const string EXPEL_LOOP = "undead_reaper_expel_loop";
    public const string EXPEL_END = "undead_reaper_expel_end";
    public const string LANTERN = "undead_reaper_lantern";
    public const string SURPRISE = "undead_reaper_surprise";
    public const string SHOOT_PROJECTILE = "undead_reaper_boss_projectile";
    public const string DEATH = "undead_reaper_death_boss";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE,
        WALK,
        ATTACK,
        APPEAR,
        DISAPPEAR,
        EXPEL_START,
        EXPEL_LOOP,
        EXPEL_END,
        LANTERN,
        SURPRISE,
        SHOOT_PROJECTILE,
        DEATH,
    ];

    /// <summary>
    /// Passed to SetStateToSpecific as a state id. It is not a position in Moves, where IDLESPOT
    /// stands at index 1.
    /// </summary>
    const int IdleSpotId = 66;
    const int SoulColours = 2;
    const int CurvePoints = 20;
    const float BurstRadius = 0.5f;

    /// <summary>True when the reaper has greeted the hero with its lantern.</summary>
    bool greeted;
    /// <summary>
    /// Lets the first call of phantoms through, whatever killedAll says at that time.
    /// </summary>
    bool _spawnedBoisOnce;

    /// <summary>The souls that are waiting in the air.</summary>
    readonly List<Living<EnemyProjectile>> projectiles = [];

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, LANTERN, IDLE, ATTACK, IDLE, EXPEL_START, EXPEL_LOOP, EXPEL_END]);

    protected override void OnInit()
    {
        base.OnInit();
        greeted = _spawnedBoisOnce = false;
        // The wave keeps its own progress, so it is reset together with the flag that is checked
        // beside it.
        data.phantomSpawnWave.Init();
        PlayAnimationFromStart(IDLE);
    }

    /// <summary>The reaper has no intro, because it is there from the beginning. In its first state it looks at the hero.</summary>
    protected override IEnumerator IntroCR()
    {
        Audio.PlaySound(SoundFXType.BossNagaCharge);
        yield return null;
    }

    protected override void FinishIntro()
    {
        // The base comes first, so that the greeting state replaces whatever the base has set.
        base.FinishIntro();
        SetStateToSpecific(IdleSpotId);
    }

    /// <summary>
    /// The busy times add up clips and waits at their longest, without the walk home. With the
    /// default data, SUMMON_PHANTOMS gets 2.5 + 12 = 14.5 seconds on top of its four clips, and
    /// SUMMON_SOULS gets 6 * (1 + 0.5) = 9 seconds on top of its two.
    /// </summary>
    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("IDLESPOT", busy: 0, _ => Greet()),
            new("ATTACK", busy: ClipTime(ATTACK), _ => GoToPlayer(() => PlayAnim(ATTACK, GoToIdleState))),
            new("RANGED_ATTACK", busy: ClipTime(SHOOT_PROJECTILE), _ => PlayAnim(SHOOT_PROJECTILE, GoToIdleState)),
            new(
                "SUMMON_PHANTOMS",
                busy: ClipTime(EXPEL_START, EXPEL_END, DISAPPEAR, APPEAR) + data.phantomSpawnDisappearDelay + data.phantomSpawnMaxInvulnTime,
                _ => GoToHomePos(SummonPhantoms)
            ),
            new("SUMMON_SOULS", busy: ClipTime(EXPEL_START, EXPEL_END) + data.projCount * (data.spawnInRate + data.shootRate), state =>
                GoToHomePos(() => StartCR(SummonSoulsCR(state)))
            ),
            new("STUNNED", busy: 0, _ => { }),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    void Greet()
    {
        // The flag is read before it is set: the first visit plays LANTERN, and later ones play
        // IDLE.
        PlayAnimationFromStart(greeted ? IDLE : LANTERN);
        greeted = true;
    }

    protected override void EnteredState(BossState state)
    {
        // Souls that were raised but not thrown would hang in the air if their attack was cut
        // short, as nothing else would throw them. After a complete attack the list is already
        // empty.
        KillSouls();
        base.EnteredState(state);
    }

    /// <summary>
    /// Brings the shadow back if the phantom attack ends while the reaper is hidden. In other
    /// states it changes nothing.
    /// </summary>
    protected override void EndedState(BossState state) => monster.ShowShadow(true);

    protected override string? WalkClip => WALK;

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        PlayAnimationFromStart(IDLE);
    }

    protected override void OnPlayerRevive()
    {
        SetStateToSpecific(IDLE_ID);
    }

    protected override void Cleanup()
    {
        base.Cleanup();
        KillSouls();
    }

    void KillSouls()
    {
        // A soul may be gone already, in which case Value is null. If the attack stops in the
        // middle of the throwing, the souls already thrown are killed too, because the list is
        // emptied after the last throw.
        foreach (var soul in projectiles)
            soul.Value?.Kill();
        projectiles.Clear();
    }

    /// <summary>
    /// The RANGED_ATTACK move just plays its clip; the projectile is made here, from the reaper's
    /// body position at the moment of the message.
    /// </summary>
    [Message]
    public void BossProjectile() =>
        Game.CreateEnemyProjectile(monster.BodyPos.Vec2(), EnemyProjectileType.GrimReaperSlashProjectile, monster, GetDamageData(false), requireTarget: false);

    /// <summary>The phantoms of the previous call must be beaten first.</summary>
    void SummonPhantoms()
    {
        if (_spawnedBoisOnce && !data.phantomSpawnWave.killedAll)
        {
            // Gives the turn up at once, without a clip, so the next state can begin while the old
            // phantoms are still fighting.
            EndCurrentState();
            return;
        }
        _spawnedBoisOnce = true;
        StartCR(SummonPhantomsCR(currentState));
    }

    IEnumerator SummonPhantomsCR(BossState? state)
    {
        yield return PlayAnimationCR(EXPEL_START);
        Audio.PlaySound(SoundFXType.BossNagaCharge);
        PlayAnimationFromStart(EXPEL_LOOP);
        data.phantomSpawnWave.Spawn(monster.level, new Vector3(CameraController.worldBounds.Center.X, CameraController.Max.Y, 0));
        // The reaper stays visible and can be hurt during this delay and the two clips that
        // follow. It becomes invincible when it has vanished.
        yield return Seconds(data.phantomSpawnDisappearDelay);
        yield return PlayAnimationCR(EXPEL_END);
        yield return PlayAnimationCR(DISAPPEAR);
        monster.ShowShadow(false);
        _invincible = true;
        // Ends when the phantoms are beaten or the time is over, whichever comes first. Paused
        // time is not counted. If the hero beats them before the reaper has vanished, the loop
        // does not run and the reaper returns straight away.
        for (var away = 0f; !data.phantomSpawnWave.killedAll && away < data.phantomSpawnMaxInvulnTime; )
        {
            if (Game.NotPaused())
                away += Game.dt;
            // Stands outside the pause check, because a pass without a yield would freeze the game
            // during a pause.
            yield return null;
        }
        monster.ShowShadow(true);
        yield return PlayAnimationCR(APPEAR);
        // The reaper cannot be hurt until the APPEAR clip has ended.
        _invincible = false;
        EndState(state);
    }

    /// <summary>The souls rise in a half ring around the reaper, and then fly to the hero's current position.</summary>
    IEnumerator SummonSoulsCR(BossState state)
    {
        yield return PlayAnimationCR(EXPEL_START);
        Audio.PlaySound(SoundFXType.BossNagaCharge);
        PlayAnimationFromStart(EXPEL_LOOP);
        for (var i = 0; i < data.projCount; i++)
        {
            // Spreads the souls evenly over half a circle, with one at each end. Six souls give a
            // divisor of 10, so the angles are 0, 36, 72, 108, 144 and 180 degrees. One soul would
            // divide zero by zero, which is why Faults asks for two or more.
            RaiseSoul(MathF.Tau * i / (2 * data.projCount - 2));
            yield return Seconds(data.spawnInRate);
        }
        yield return PlayAnimationCR(EXPEL_END);
        PlayAnimationFromStart(IDLE);
        // Loops over a copy, because KillSouls may empty the list during a pause between throws,
        // and a List must not change while it is being enumerated.
        foreach (var soul in projectiles.ToArray())
        {
            if (soul.Value is { dead: false } waiting)
                ThrowSoul(waiting);
            // A soul that was destroyed while waiting still takes its pause, so the rhythm of the
            // others does not change.
            yield return Seconds(data.shootRate);
        }
        // The souls keep flying without the reaper.
        projectiles.Clear();
        // Must follow the Clear, or entering the next state would kill the souls in flight.
        EndState(state);
    }

    void RaiseSoul(float angle)
    {
        Audio.PlaySound(SoundFXType.EnemyFireballSmall);
        var place = monster.Position.Vec2() + data.projRadius * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        // When no projectile is made, the ring has a gap and the list is one shorter.
        if (Game.CreateEnemyProjectile(place, data.projType, monster, GetDamageData(false), requireTarget: false) is not { } soul)
            return;
        soul.SetDirection(-Vector2.UnitY);
        Game.CreateGenEffect(place, GenEffectType.MagicProjectileBreak, SoulColours);
        projectiles.Add(soul);
    }

    void ThrowSoul(EnemyProjectile soul)
    {
        Audio.PlaySound(SoundFXType.EnemyAttackSwipeSmall);
        // The target is read at the throw, so each soul aims at where the hero stands then and
        // does not follow him later. The control point is the midpoint, which makes the curve a
        // straight line: from (0, 4) to (2, 0) it is (1, 2).
        var (from, to) = (soul.Transform.Position.Vec2(), Game.player.Position + data.finalPositionOffset);
        soul.FollowBezierPath(from, (from + to) / 2, to, CurvePoints);
    }

    IEnumerator DeathSequenceCR()
    {
        HoldClicksBack();
        Hero?.CleanupSuperAbility();
        CheerForKill();
        // Other fighters are stopped before the long death clip, which the coroutine then waits
        // out, with 1.2 seconds more before the cry and the burst.
        StopEverybody();
        yield return PlayAnimationCR(DEATH);
        yield return Seconds(1.2f);
        CryOut();
        yield return BurstAwayCR(BurstRadius);
    }
}
