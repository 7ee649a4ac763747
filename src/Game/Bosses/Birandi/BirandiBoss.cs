namespace Emberway;

/// <summary>
/// The elf of Lantern Wood. She fights with a long axe that returns to her, and calls a bear, a pack of wolves and the great bird. At three altars
/// she calls for the animals' shrouds, unless the player taps the altar. She can parry the hero's attacks.
/// </summary>
public sealed partial class BirandiBoss : BossHandler<BirandiData>
{
    public const int IDLE_CALM_ID = 0;
    public const int IDLE_MAD_ID = 1;
    public const int RETREAT_ID = 5;
    public const int BEAR_SHROUD_ID = 6;
    public const int WARG_SHROUD_ID = 7;
    public const int ZU_SHROUD_ID = 8;
    public const int STUNNED_LARGE_ID = 14;
    public const int STUNNED_SMALL_ID = 15;

    public const string IDLE_CALM = "birandi_idle";
    public const string IDLE_MAD = "birandi_idle2";
    public const string WALK = "birandi_run";
    public const string AXE_SWIPE = "birandi_axe_swipe";
    public const string BEAST_SWING = "birandi_beast_swing";
    public const string BLOCK = "birandi_block";
    public const string CATCH = "birandi_catch";
    public const string DEATH = "birandi_death";
    public const string JUMP = "birandi_jump";
    public const string OVERHEAD_SMASH = "birandi_overhead_smash";
    public const string SIT = "birandi_sit";
    public const string STAND = "birandi_stand";
    public const string SUMMON_START = "birandi_summon_start";
    public const string SUMMON_LOOP = "birandi_summon_loop";
    public const string THROW = "birandi_throw";
    public const string THROW_IDLE = "birandi_throw_idle";
    public const string DEATH_END = "birandi_death_end";
    public const string LAUGH_START = "birandi_laugh_start";
    public const string LAUGH_LOOP = "birandi_laugh_loop";
    public const string STUNNED = "birandi_stunned";

    /// <summary>The clip names, in the order of Birandi's clips.</summary>
    public static readonly string[] CLIP_NAMES =
    [
        IDLE_CALM,
        IDLE_MAD,
        WALK,
        AXE_SWIPE,
        BEAST_SWING,
        BLOCK,
        CATCH,
        DEATH,
        JUMP,
        OVERHEAD_SMASH,
        SIT,
        STAND,
        SUMMON_START,
        SUMMON_LOOP,
        THROW,
        THROW_IDLE,
        DEATH_END,
        LAUGH_START,
        LAUGH_LOOP,
        STUNNED,
    ];

    public static readonly string[] PREVIEW_SEQUENCE =
    [
        IDLE_CALM,
        IDLE_MAD,
        AXE_SWIPE,
        IDLE_MAD,
        OVERHEAD_SMASH,
        IDLE_CALM,
        SUMMON_START,
        SUMMON_LOOP,
        BEAST_SWING,
    ];
    public static readonly string[] TAUNT_SEQUENCE = [LAUGH_START, LAUGH_LOOP];

    const float BurstRadius = 1;

    public readonly Dictionary<AnimalAlter.Animal, AnimalAlter> animalDic = [];
    public readonly List<AnimalAlter> allAlters = [];

    public override string[] ClipNames => CLIP_NAMES;

    public override void PlayLoopingPreviewSequence() => PlayLoopingSequence(PREVIEW_SEQUENCE);

    public string IdleAnim => IsMad ? IDLE_MAD : IDLE_CALM;

    protected override void OnInit()
    {
        base.OnInit();
        (inSummonSequence, playerHaltedShroud) = (false, false);
        movingHazards.Clear();
        PlayAnimationFromStart(SIT);
    }

    protected override IEnumerator IntroCR()
    {
        yield return TalkCR(bossDef.introDialogue);
        yield return PlayAnimationCR(STAND);
        Game.playerCanUseInput = true;
    }

    /// <summary>Also called when the hero's death has interrupted the intro.</summary>
    protected override void FinishIntro()
    {
        base.FinishIntro();
        animalDic.Clear();
        allAlters.Clear();
        Raise(GenEffectType.Alter_Zu, AnimalAlter.Animal.Zu, StatusEffectType.ZuShroud);
        Raise(GenEffectType.Alter_Warg, AnimalAlter.Animal.Warg, StatusEffectType.WargShroud);
        Raise(GenEffectType.Alter_Bear, AnimalAlter.Animal.Bear, StatusEffectType.BearShroud);

        void Raise(GenEffectType prop, AnimalAlter.Animal animal, StatusEffectType shroud) =>
            AnimalAlter.Create(prop, animal, data.alterClickHp, animalDic, allAlters, shroud, monster);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (Game.IsPaused())
            return;
        MovingHazard.TickList(movingHazards, dt, monster);
        foreach (var alter in allAlters)
            alter.Tick(dt);
        speedModifier = monster.IsAlive() ? Player.GetStatusEffectValueOnActor(monster, StatusEffectType.ZuShroud, Attrib.MoveSpeedModifier) : 0;
    }

    float CallTime => ClipTime(SUMMON_START, SUMMON_LOOP);

    protected override BossMove[] Moves =>
        [
            new("IDLE_CALM", busy: 0, _ => GoToRandomHomePosition(PlayIdleAnim)),
            new("IDLE_MAD", busy: 0, _ => GoToRandomHomePosition(PlayIdleAnim)),
            new("AXE_SWIPE", busy: ClipTime(AXE_SWIPE), _ => GoToPlayer(() => PlayAnim(AXE_SWIPE, GoToIdleState))),
            new("OVERHEAD_SMASH", busy: ClipTime(OVERHEAD_SMASH), _ => GoToPlayer(() => PlayAnim(OVERHEAD_SMASH, GoToIdleState))),
            new("BEAST_SWING", busy: ClipTime(BEAST_SWING), _ => GoToPlayer(() => PlayAnim(BEAST_SWING, GoToIdleState))),
            new("PARRY", busy: ClipTime(BLOCK), _ =>
            {
                PlayAnim(BLOCK, GoToIdleState);
                CameraController.MediumScreenShake();
                StartCR(GlideCR(monster.Position.Vec2().AddY(data.parryKnockBackAmount), data.parryKnockBackTime));
            }),
            new("RETREAT", busy: ClipTime(JUMP), _ =>
            {
                PlayAnim(JUMP, GoToIdleState);
                StartCR(RetreatCR());
            }),
            new("STUNNED_SMALL", busy: 0, _ => StunBoss(STUNNED, null)),
            new("STUNNED_LARGE", busy: 0, _ => StunBoss(STUNNED, null)),
            new("BEAR_SHROUD", busy: CallTime + data.shroudSummonTime, _ => CallShroud(AnimalAlter.Animal.Bear, BearShroudSequence)),
            new("WARG_SHROUD", busy: CallTime + data.shroudSummonTime, _ => CallShroud(AnimalAlter.Animal.Warg, WargShroudSequence)),
            new("ZU_SHROUD", busy: CallTime + data.shroudSummonTime, _ => CallShroud(AnimalAlter.Animal.Zu, ZuShroudSequence)),
            new("ZU_FEATHERS", busy: CallTime + data.summoningHoldWait, _ => GoToHomePos(() => BeginSummon(ZuFeathersSequence))),
            new("WARG_SPIRIT_RUSH", busy: CallTime + data.summoningHoldWait, _ => GoToHomePos(() => BeginSummon(WargSummonSequence))),
            new("ZU_SPIRIT_RUSH", busy: CallTime + data.summoningHoldWait, _ => GoToHomePos(() => BeginSummon(ZuSummonSequence))),
            new("AXE_BOOMERANG", busy: ClipTime(THROW, CATCH), _ => GoToHomePos(() => PlayAnim(THROW, () => PlayAnimationFromStart(THROW_IDLE)))),
            new("DEATH", busy: 0, _ => DeathSequence()),
        ];

    protected override void EnteredState(BossState state)
    {
        inSummonSequence = false;
        monster.paletteRenderer.StopPaletteAnim();
        base.EnteredState(state);
    }

    IEnumerator RetreatCR()
    {
        yield return GlideCR(monster.Position.Vec2().AddY(data.jumpBackAmount), data.jumpBackTime);
        CameraController.TinyScreenShake();
    }

    protected override int IdleState => IsMad ? IDLE_MAD_ID : IDLE_CALM_ID;

    public void PlayIdleAnim() => PlayAnimationFromStart(IdleAnim);

    protected override string? WalkClip => WALK;

    /// <summary>Hits with the hammer can't be parried.</summary>
    public override bool TryParry(DamageData damageData) => !IsMadeWith(damageData, BattleToolType.MegaHammer) && base.TryParry(damageData);

    static bool IsMadeWith(DamageData damage, BattleToolType tool) => damage.toolInst is { } used && used.toolDefId == (int)tool;

    protected override void OnTakeDamage(DamageData damageData)
    {
        base.OnTakeDamage(damageData);
        if (died)
            return;
        if (IsMadeWith(damageData, BattleToolType.MegaHammer))
            SetStateToSpecific(STUNNED_LARGE_ID);
        else if (IsMadeWith(damageData, BattleToolType.Boomerang) && inSummonSequence && currentState is { stateId: BEAR_SHROUD_ID or ZU_SHROUD_ID })
            BreakShrouds();
    }

    void BreakShrouds()
    {
        playerHaltedShroud = true;
        foreach (var shroud in (StatusEffectType[])[StatusEffectType.WargShroud, StatusEffectType.ZuShroud, StatusEffectType.BearShroud])
            monster.RemoveStatusEffectType(shroud);
        SetStateToSpecific(STUNNED_SMALL_ID);
    }

    protected override void OnPlayerDeath()
    {
        MovingHazard.KillList(movingHazards);
        base.OnPlayerDeath();
        PlaySequence(TAUNT_SEQUENCE);
    }

    protected override void OnPlayerRevive()
    {
        SetStateToSpecific(RETREAT_ID);
    }

    protected override void Cleanup()
    {
        base.Cleanup();
        MovingHazard.KillList(movingHazards);
    }

    /// <summary>Throws her axe, which she catches when it returns.</summary>
    [Message]
    public void ThrowAxe()
    {
        var state = currentState;
        if (Game.CreateEnemyProjectile(monster.BodyPos.Vec2(), monster) is not { } axe)
            return;
        axe.onDeath = () =>
        {
            // The axe also ends when the player leaves the run, and then nobody catches it.
            if (currentState == state && monster.IsAlive() && Object.ActiveInTree)
                PlayAnim(CATCH, () => EndState(state));
        };
    }

    [Message]
    public void SpawnDamageBeast()
    {
        Audio.PlaySound(SoundFXType.BossElfBear);
        StartFightCR(BearCR(Game.CreateGenEffect(monster.Position.Vec2(), GenEffectType.BearBeastSwing)));
    }

    /// <summary>The bear falls onto the hero; blocking alone doesn't stop it.</summary>
    IEnumerator BearCR(Living<GenEffect> bear)
    {
        const float hit = 0.2f;
        const float way = 0.5f;
        var from = monster.Position.Vec2();
        var struck = false;
        for (var time = 0f; time < way && bear.Value is { } beast; )
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                beast.Transform.Position = new Vector3(from.AddY(-Math.Min(1, time / way)), 0);
                if (!struck && time >= hit)
                {
                    struck = true;
                    var place = beast.SpriteRenderer.Bounds.Center.Vec2().AddY(data.beastAttackPosY);
                    Game.DamagePlayersInRadius(place, data.beastAttackRadius, monster, GetDamageData(true));
                }
            }
            yield return null;
        }
    }

    /// <summary>Called when her knees hit the ground.</summary>
    [Message]
    public void Death()
    {
        ShowLanding();
        CameraController.TinyScreenShake();
    }

    public void DeathSequence() => StartCR(DeathSequenceCR());

    IEnumerator DeathSequenceCR()
    {
        MovingHazard.KillList(movingHazards);
        Hero?.CleanupSuperAbility();
        yield return PlayAnimationCR(DEATH);
        yield return TalkCR(bossDef.deathDialogue);
        yield return PlayAnimationCR(DEATH_END);
        StopEverybody();
        CheerForKill();
        CryOut();
        yield return BurstAwayCR(BurstRadius);
    }
}
