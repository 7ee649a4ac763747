/*
 * Drives a boss whose fight turns on one opening for a counter-attack. Moves maps state names to
 * actions: the short attacks play a clip and change state, while jumps and storm attacks run as
 * coroutines that glide, swing and laugh in turn. useBigProjectile tells BossProjectile which
 * storm to create, so it must be set before the swing. canBeStunned opens with the laugh after the
 * chain and closes on a ranged hit or when the state ends.
 */
namespace Emberway;

/// <summary>
/// The raider collects the toll on the old road: attacks with an axe at short range, jumps around the arena and sends out storms. After the third and
/// largest storm the raider laughs for so long that the reflected storm can stun.
/// </summary>
public sealed class RaiderBoss : BossHandler<RaiderBossData>
{
    /// <summary>
    /// State numbers for SetStateToSpecific, not indexes into Moves: STUNNED_ID is 1, but the
    /// second entry there is IDLESPOT.
    /// </summary>
    public const int IDLE_ID = 0;
    public const int STUNNED_ID = 1;
    public const int LAUGH_ID = 35;
    public const int IDLESPOT_ID = 66;

    public const string IDLE = "birandi_idle2";
    public const string WALK = "birandi_run";
    public const string AXE_SWIPE = "birandi_axe_swipe";
    public const string BEAST_SWING = "birandi_beast_swing";
    public const string DEATH = "birandi_death";
    public const string JUMP = "birandi_jump";
    public const string OVERHEAD_SMASH = "birandi_overhead_smash";
    public const string STUNNED = "birandi_stunned";
    public const string LAUGH = "birandi_laugh_loop";
    public const string BEAST_SWING_SHORT = "birandi_beast_swing_short";

    /// <summary>The clip names, in the order of the boss's clips.</summary>
    public static readonly string[] CLIP_NAMES = [IDLE, WALK, AXE_SWIPE, BEAST_SWING, DEATH, JUMP, OVERHEAD_SMASH, STUNNED, LAUGH, BEAST_SWING_SHORT];

    const float BurstRadius = 1;

    /// <summary>True only during the long laugh.</summary>
    public bool canBeStunned;

    /// <summary>Whether the next swing sends the large storm.</summary>
    bool useBigProjectile;

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, AXE_SWIPE, IDLE, OVERHEAD_SMASH, LAUGH, IDLE, BEAST_SWING]);

    protected override void OnInit()
    {
        base.OnInit();
        canBeStunned = useBigProjectile = false;
    }

    protected override IEnumerator IntroCR()
    {
        PlayAnimationFromStart(LAUGH);
        yield return Seconds(0.4f);
        Game.playerCanUseInput = true;
    }

    /// <summary>
    /// Feeds the busy sums: at jumpSpeed 10, going from (0, 0) to (3, 4) takes 5 / 10 = 0.5
    /// seconds.
    /// </summary>
    float JumpTime(Vector2 from, Vector2 to) => Vector2.Distance(from, to) / data.jumpSpeed;

    /// <summary>
    /// The busy sums measure the first jump from the home position, as Vector2.Zero, while JumpCR
    /// measures from where he stands; starting elsewhere makes the real time differ.
    /// </summary>
    protected override BossMove[] Moves =>
        [
            new("IDLE", busy: 0, _ => GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE))),
            new("IDLESPOT", busy: 0, _ => PlayAnimationFromStart(IDLE)),
            new("LAUGH", busy: 0, _ => PlayAnimationFromStart(LAUGH)),
            new("STUNNED", busy: 0, _ => StunBoss(STUNNED, null)),
            new("DEATH", busy: 0, _ => DeathSequence()),
            new("AXE_SWIPE", busy: ClipTime(AXE_SWIPE), _ => GoToPlayer(() => PlayAnim(AXE_SWIPE, GoToIdleState))),
            new("OVERHEAD_SMASH", busy: ClipTime(OVERHEAD_SMASH), _ => GoToPlayer(() => PlayAnim(OVERHEAD_SMASH, GoToIdleState))),
            new("OVERHEAD_TAUNT", busy: ClipTime(OVERHEAD_SMASH), _ => GoToPlayer(() => PlayAnim(OVERHEAD_SMASH, GoToLaughState))),
            new("BEAST_SWING", busy: ClipTime(BEAST_SWING), _ =>
            {
                // The flag stays true after a finished chain, so it is reset before this swing.
                useBigProjectile = false;
                GoToHomePos(() => PlayAnim(BEAST_SWING, GoToIdleState));
            }),
            new("JUMP", busy: ClipTime(JUMP), _ =>
            {
                // Clip and glide run side by side; StandIdleState follows the end of the clip, not
                // the landing.
                PlayAnim(JUMP, StandIdleState);
                StartCR(JumpCR(GetRandomHomePos()));
            }),
            new("JUMP_TL", busy: JumpTime(Vector2.Zero, data.topLeftPosOffset) + ClipTime(BEAST_SWING) + data.laughTimeShort, _ => TopLeftProjectile()),
            new("JUMP_TR", busy: JumpTime(Vector2.Zero, data.topRightPosOffset) + ClipTime(BEAST_SWING) + data.laughTimeShort, _ => TopRightProjectile()),
            new(
                "PROJECTILESEQUENCE",
                busy: JumpTime(Vector2.Zero, data.topLeftPosOffset)
                    + JumpTime(data.topLeftPosOffset, data.topRightPosOffset)
                    + JumpTime(data.topRightPosOffset, data.topMiddlePosOffset)
                    + 2 * ClipTime(BEAST_SWING_SHORT)
                    + ClipTime(BEAST_SWING)
                    + data.laughTimeLong,
                _ =>
                {
                    // Has to come first, because the chain started next is a routine as well.
                    StopRoutines();
                    ProjectileChain();
                }
            ),
        ];

    /// <summary>
    /// Closes the opening however the laugh ends, so it cannot leak into the next state.
    /// </summary>
    protected override void EndedState(BossState state) => canBeStunned = false;

    public void GoToLaughState() => SetStateToSpecific(LAUGH_ID);

    public void StandIdleState() => SetStateToSpecific(IDLESPOT_ID);

    protected override string? WalkClip => WALK;

    protected override void OnTakeDamage(DamageData damageData)
    {
        base.OnTakeDamage(damageData);
        // Other attack types leave the opening as it is.
        if (!canBeStunned || damageData.attackType != AttackType.Ranged)
            return;
        // Cleared before the change of state, so one laugh gives one stun at most.
        canBeStunned = false;
        SetStateToSpecific(STUNNED_ID);
    }

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        PlayAnimationFromStart(LAUGH);
    }

    protected override void OnPlayerRevive()
    {
        SetStateToSpecific(IDLE_ID);
    }

    [Message]
    public void BossProjectile() => Game.CreateEnemyProjectile(monster.BodyPos.Vec2(), monster, useBigProjectile ? data.largeProjectile : data.smallProjectile);

    /// <summary>A longer jump takes more time; the screen shakes at the landing.</summary>
    IEnumerator JumpCR(Vector2 to)
    {
        yield return GlideCR(to, Vector2.Distance(monster.Position.Vec2(), to) / data.jumpSpeed);
        CameraController.TinyScreenShake();
    }

    IEnumerator JumpFromHomeCR(Vector2 offset)
    {
        PlayAnimationFromStart(JUMP);
        // The offset counts from home, not from the present place, so jumps in a row do not add
        // up.
        yield return JumpCR(homePosition.Vec2() + offset);
    }

    public void TopLeftProjectile() => StartCR(ProjectileCR(currentState, data.topLeftPosOffset));

    public void TopRightProjectile() => StartCR(ProjectileCR(currentState, data.topRightPosOffset));

    public void ProjectileChain() => StartCR(ProjectileChainCR(currentState));

    IEnumerator ProjectileCR(BossState? state, Vector2 offset)
    {
        useBigProjectile = false;
        yield return JumpFromHomeCR(offset);
        yield return PlayAnimationCR(BEAST_SWING);
        PlayAnimationFromStart(LAUGH);
        yield return Seconds(data.laughTimeShort);
        // The captured state is passed on, so EndState can tell which state this routine belongs
        // to.
        EndState(state);
    }

    IEnumerator ProjectileChainCR(BossState? state)
    {
        useBigProjectile = false;
        yield return JumpFromHomeCR(data.topLeftPosOffset);
        yield return PlayAnimationCR(BEAST_SWING_SHORT);
        yield return JumpFromHomeCR(data.topRightPosOffset);
        yield return PlayAnimationCR(BEAST_SWING_SHORT);
        yield return JumpFromHomeCR(data.topMiddlePosOffset);
        // Set after the two short swings and before the last one, so the large storm comes third
        // alone.
        useBigProjectile = true;
        yield return PlayAnimationCR(BEAST_SWING);
        // If another state has taken over, EndedState has already run for this one, and a plain
        // true would leave the opening stuck in the new state.
        canBeStunned = currentState == state;
        PlayAnimationFromStart(LAUGH);
        // This wait is how long the opening lasts when no ranged hit comes.
        yield return Seconds(data.laughTimeLong);
        EndState(state);
    }

    public void DeathSequence()
    {
        HoldClicksBack();
        StartCR(DeathSequenceCR());
    }

    IEnumerator DeathSequenceCR()
    {
        // The whole death clip plays before StopEverybody, the cheer and the burst.
        yield return PlayAnimationCR(DEATH);
        StopEverybody();
        CheerForKill();
        CryOut();
        yield return BurstAwayCR(BurstRadius);
    }
}
