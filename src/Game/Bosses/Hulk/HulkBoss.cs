namespace Emberway;

/// <summary>
/// A goblin mech that walks up to the hero and punches with fists on chains. It is a puppet: the timing of its actions is in the states of its rig,
/// which call the methods below by name.
/// </summary>
public sealed class HulkBoss : BossHandler<HulkData>
{
    const string IDLE = "idle";
    const string WALK = "walk";
    const string GROUND_POUND = "ground_pound";
    const string GROUND_SLAM = "ground_slam";
    const string DAMAGED = "damaged";
    const string DEATH = "death";

    const int NUM_CHAIN_LINKS = 5;
    const float PunchDelay = 0.04f;
    const float SortSteps = 25;
    const float BurstTime = 3;
    const float BurstPause = 0.2f;
    const float BurstRadius = 1.4f;

    Animator Hulk_Animator = null!;
    SortingGroup Hulk_SortingGroup = null!;
    SpriteRenderer Hulk_SpriteRenderer = null!;
    Transform Hulk_T = null!;
    CircleCollider2D goblin_mech_fist_R_CircleCollider2D = null!;
    CircleCollider2D goblin_mech_fist_L_CircleCollider2D = null!;
    Transform goblin_mech_pilot_T = null!;
    Transform goblin_mech_fist_R_T = null!;
    Transform goblin_mech_fist_L_T = null!;
    Transform ChainLink_Arm_R_T = null!;
    Transform ChainLink_Arm_L_T = null!;
    Transform ChainLink_Fist_R_T = null!;
    Transform ChainLink_Fist_L_T = null!;

    public Sprite? chainSprite;

    /// <summary>How many units the pilot sits above the ground; used for the drawing order.</summary>
    public float sortOrderOffset;

    SpriteRenderer[] parts = [];
    readonly ChainLinks chainLinksLeft = new();
    readonly ChainLinks chainLinksRight = new();

    public override void Awake()
    {
        if (Hulk_Animator is null)
            InstaFinderUtils.BindAll(this, Object);
        base.Awake();
        (animator, spriteRenderer) = (Hulk_Animator, Hulk_SpriteRenderer);
        chainLinksLeft.Init(Hulk_T, ChainLink_Arm_L_T, ChainLink_Fist_L_T, chainSprite, NUM_CHAIN_LINKS);
        chainLinksRight.Init(Hulk_T, ChainLink_Arm_R_T, ChainLink_Fist_R_T, chainSprite, NUM_CHAIN_LINKS);
        HideChains();
        parts = [.. Object.GetAllInChildren<SpriteRenderer>()];
    }

    void HideChains()
    {
        chainLinksLeft.Disable();
        chainLinksRight.Disable();
    }

    protected override void OnInit()
    {
        base.OnInit();
        SetAlpha(1);
        PlayAnimationFromStart(IDLE);
    }

    protected override IEnumerator IntroCR()
    {
        yield return PlaySequence([GROUND_POUND, GROUND_POUND, IDLE]);
    }

    protected override BossMove[] Moves =>
        [
            new(IDLE, busy: data.LengthOf(IDLE), _ => Stay()),
            Pound(GROUND_POUND),
            Pound(GROUND_SLAM),
            Punch("punch"),
            Punch("fist_shot"),
            Punch("punch_combo"),
            Punch("fist_slam"),
            Punch("double_fist_shot"),
            new(DAMAGED, busy: data.LengthOf(DAMAGED), _ => GoToHomePos(() => PlayAnim(DAMAGED, GoToIdleState))),
            new("heal", busy: data.LengthOf("heal"), _ => Heal()),
            new("DEATH", busy: 0, _ => StartCR(DeathSequenceCR())),
        ];

    void Stay()
    {
        if (Utils.Random.Bool())
            GoToRandomHomePosition(Rest);
        else
            GoToHomePos(Rest);
    }

    void Heal()
    {
        Game.CreateDamageLabel(monster.HeadPos, 1, DamageFontType.HealHP);
        GoToHomePos(() => PlayAnim("heal", EndCurrentState));
    }

    BossMove Pound(string clip) => new(clip, busy: data.LengthOf(clip), _ => GoToHomePos(() => PlaySequence([clip, IDLE], GoToIdleState)));

    BossMove Punch(string clip) => new(clip, busy: data.LengthOf(clip), _ => GoToPlayer(() => PlayAnim(clip, GoToIdleState)));

    protected override void EnteredState(BossState state)
    {
        HideChains();
        base.EnteredState(state);
    }

    void Rest() => PlayAnim(IDLE, EndCurrentState);

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence([IDLE, WALK, GROUND_POUND, "punch_combo", WALK, GROUND_SLAM]);

    protected override void OnPathStarted() => PlayAnimationFromStart(WALK);

    protected override void OnPlayerDeath()
    {
        base.OnPlayerDeath();
        HideChains();
        PlayAnimationFromStart(IDLE);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        chainLinksLeft.Tick();
        chainLinksRight.Tick();
        FlashAsOne();
        Hulk_SortingGroup.SortingOrder = -(int)MathF.Round((goblin_mech_pilot_T.Position.Y - sortOrderOffset) * SortSteps);
    }

    /// <summary>The monster's own sprite is hidden; its flashes are shown on every part.</summary>
    void FlashAsOne()
    {
        ref var seen = ref monster.spriteRenderer.Look;
        foreach (var part in parts)
        {
            (part.Look.Added, part.Look.Highlight, part.Look.HighlightAmount) = (seen.Added, seen.Highlight, seen.HighlightAmount);
            (part.Look.Cycle, part.Look.CycleRow, part.Look.CycleAmount) = (seen.Cycle, seen.CycleRow, seen.CycleAmount);
        }
    }

    protected override void OnHitInvincible()
    {
        Game.CreateDamageLabel(monster.BodyPos, 0, DamageFontType.HealHP);
        base.OnHitInvincible();
    }

    /// <summary>The damage of a fist, which is the same in every state and phase.</summary>
    public DamageData GetDamage(bool canBlock) =>
        new()
        {
            amount = Hero is { } hero ? monster.GetDamageOutput(hero) : 0,
            attackType = AttackType.Melee,
            damageElement = DamageElement.Physical,
            source = monster,
            canBeBlocked = canBlock,
        };

    public void DealDamage() => Hero?.TakeDamage(GetDamage(true), null);

    /// <summary>A fist hits everything that it touches.</summary>
    void Punch(CircleCollider2D fist) => Game.CheckCircleCollisionVsPlayer(fist, DealDamage);

    [Message]
    public void AnimEventRightHandPunch() => After(PunchDelay, () => Punch(goblin_mech_fist_R_CircleCollider2D));

    [Message]
    public void AnimEventLeftHandPunch() => After(PunchDelay, () => Punch(goblin_mech_fist_L_CircleCollider2D));

    [Message]
    public void AnimEventFistShot() => Punch(goblin_mech_fist_R_CircleCollider2D);

    [Message]
    public void AnimEventDoubleFistShot()
    {
        AnimEventRightHandPunch();
        AnimEventLeftHandPunch();
    }

    [Message]
    public void AnimEventFistSlamRight() => AnimEventRightHandPunch();

    [Message]
    public void AnimEventFistSlamLeft() => AnimEventLeftHandPunch();

    [Message]
    public void AnimEventGroundSlam()
    {
        AnimEventDoubleFistShot();
        AnimDustBothFists();
        CameraController.MediumScreenShake();
    }

    [Message]
    public void AnimDustRightFist() => Dust(goblin_mech_fist_R_T);

    [Message]
    public void AnimDustLeftFist() => Dust(goblin_mech_fist_L_T);

    [Message]
    public void AnimDustBothFists()
    {
        AnimDustRightFist();
        AnimDustLeftFist();
    }

    static void Dust(Transform fist)
    {
        var place = fist.Position.Vec2();
        Game.CreateLargeDustParticles(3, place, place + Vector2.UnitY, 0.5f);
        Game.CreateRandomPebble(fist.Position, 3);
        CameraController.TinyScreenShake();
    }

    /// <summary>
    /// The mech slams the ground at its home, which hits the hero at any distance. The hero has seen both fists go up and can block. Before the fight
    /// this is only a threat without damage.
    /// </summary>
    [Message]
    public void AnimFistAreaDamage()
    {
        if (!playedIntro || Hero is not { } hero)
            return;
        Game.CreateGenEffect(hero.CenterPos, GenEffectType.GroundShockwave);
        hero.TakeDamage(GetDamageData(false), null);
    }

    [Message]
    public void AnimEventChainLeftON() => chainLinksLeft.Enable();

    [Message]
    public void AnimEventChainLeftOFF() => chainLinksLeft.Disable();

    [Message]
    public void AnimEventChainRightON() => chainLinksRight.Enable();

    [Message]
    public void AnimEventChainRightOFF() => chainLinksRight.Disable();

    /// <summary>The mech walks home and falls apart there.</summary>
    IEnumerator DeathSequenceCR()
    {
        StopEverybody();
        CheerForKill();
        yield return GoToHomePosCR();
        CryOut();
        StartFightCR(
            Game.SpawnGeneffectsInRadiusCR(
                GenEffectType.PerkExplosion,
                monster.BodyPos.Vec2(),
                BurstRadius,
                BurstTime,
                BurstPause,
                BurstPause,
                CameraController.MediumScreenShake
            )
        );
        yield return PlayAnimationCR(DEATH);
        monster.ShowShadow(false);
        for (var left = 1f; left > 0; )
        {
            if (Game.NotPaused())
                left -= Game.dt;
            SetAlpha(Math.Clamp(left, 0, 1));
            yield return null;
        }
        Game.playerCanUseInput = true;
        EndFight();
    }

    void SetAlpha(float alpha)
    {
        foreach (var part in parts)
            part.Color = Color.White.WithAlpha(alpha);
    }
}
