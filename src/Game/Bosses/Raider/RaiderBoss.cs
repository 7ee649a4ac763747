namespace Emberway;

/// <summary>
/// The raider collects the toll on the old road: attacks with an axe at short range, jumps around the arena and sends out storms. After the third and
/// largest storm the raider laughs for so long that the reflected storm can stun.
/// </summary>
public sealed class RaiderBoss : BossHandler
{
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

    RaiderBossData data = new();

    public override Type DataType => typeof(RaiderBossData);

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, AXE_SWIPE, IDLE, OVERHEAD_SMASH, LAUGH, IDLE, BEAST_SWING]);

    public override string[] StateNames =>
        [
            "IDLE",
            "IDLESPOT",
            "LAUGH",
            "STUNNED",
            "DEATH",
            "AXE_SWIPE",
            "OVERHEAD_SMASH",
            "OVERHEAD_TAUNT",
            "BEAST_SWING",
            "JUMP",
            "JUMP_TL",
            "JUMP_TR",
            "PROJECTILESEQUENCE",
        ];

    protected override void OnInit()
    {
        base.OnInit();
        data = bossDef.additionalBossData as RaiderBossData ?? new RaiderBossData();
        canBeStunned = useBigProjectile = false;
    }

    protected override IEnumerator IntroCR()
    {
        PlayAnimationFromStart(LAUGH);
        yield return Seconds(0.4f);
        Game.playerCanUseInput = true;
    }

    protected override void EnteredState(BossState state)
    {
        base.EnteredState(state);
        switch (state.name)
        {
            case "IDLE":
                GoToRandomHomePosition(() => PlayAnimationFromStart(IDLE));
                break;
            case "IDLESPOT":
                PlayAnimationFromStart(IDLE);
                break;
            case "LAUGH":
                PlayAnimationFromStart(LAUGH);
                break;
            case "STUNNED":
                StunBoss(STUNNED, null);
                break;
            case "AXE_SWIPE":
                GoToPlayer(() => PlayAnim(AXE_SWIPE, GoToIdleState));
                break;
            case "OVERHEAD_SMASH":
                GoToPlayer(() => PlayAnim(OVERHEAD_SMASH, GoToIdleState));
                break;
            case "OVERHEAD_TAUNT":
                GoToPlayer(() => PlayAnim(OVERHEAD_SMASH, GoToLaughState));
                break;
            case "BEAST_SWING":
                useBigProjectile = false;
                GoToHomePos(() => PlayAnim(BEAST_SWING, GoToIdleState));
                break;
            case "JUMP":
                PlayAnim(JUMP, StandIdleState);
                StartCR(JumpCR(GetRandomHomePos()));
                break;
            case "JUMP_TL":
                TopLeftProjectile();
                break;
            case "JUMP_TR":
                TopRightProjectile();
                break;
            case "PROJECTILESEQUENCE":
                StopRoutines();
                ProjectileChain();
                break;
            case "DEATH":
                DeathSequence();
                break;
        }
    }

    protected override void EndedState(BossState state) => canBeStunned = false;

    public void GoToLaughState() => SetStateToSpecific(LAUGH_ID);

    public void StandIdleState() => SetStateToSpecific(IDLESPOT_ID);

    protected override string? WalkClip => WALK;

    protected override void OnTakeDamage(DamageData damageData)
    {
        base.OnTakeDamage(damageData);
        if (!canBeStunned || damageData.attackType != AttackType.Ranged)
            return;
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
        base.OnPlayerRevive();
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
        useBigProjectile = true;
        yield return PlayAnimationCR(BEAST_SWING);
        canBeStunned = currentState == state;
        PlayAnimationFromStart(LAUGH);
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
        yield return PlayAnimationCR(DEATH);
        StopEverybody();
        CheerForKill();
        CryOut();
        yield return BurstAwayCR(BurstRadius);
    }
}
